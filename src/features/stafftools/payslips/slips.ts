import type {AcademicSession, Choice, Id} from '@/contract/common';
import type {SalarySlip} from '@/contract/staffwork';
import {activeSession} from '@/lib/activeSession';
import {numberOf} from '@/lib/numberOf';
import {sameId} from '@/lib/sameId';

/** The running salary year; the last of the list where none is marked. */
export const activeYear = (years: readonly AcademicSession[] = []) =>
  activeSession(years) ?? years.at(-1);

export const monthName = (months: readonly Choice[] = [], monthid?: Id) =>
  months.find(({id}) => sameId(id, monthid))?.name ?? '';

/** The heads of one side of a slip with their amounts, however the school has grouped them. */
export const headsOf = (details: SalarySlip['earning_details']) =>
  (details ?? []).flatMap(group => Object.entries(group));

/** How much of what was earned was paid, from 0 to 1. */
export const paidShare = ({totalpaidsalary, totalearningsalarymonthly}: SalarySlip) => {
  const earned = numberOf(totalearningsalarymonthly);
  return earned ? numberOf(totalpaidsalary) / earned || 0 : 0;
};
