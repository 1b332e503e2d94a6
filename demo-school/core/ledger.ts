import type {Dayjs} from 'dayjs';

import {heads, planOf, type FeePlan} from '../data/fees';
import {now, schoolYears} from './dates';
import {kept, type Student} from './schools';

/** One fee head of a quarter. Every sum of a ledger is in paise. */
export type Part = {id: number; name: string; cost: number; paid: number};

export type Quarter = {
  name: string;
  template: string;
  templateId: number;
  reference: string;
  from: Dayjs;
  until: Dayjs;
  parts: Part[];
  lateFee: number;
};

export type Payment = {receipt: string; day: Dayjs; paise: number; by: string};

/** What one student owes and has paid for one school year. */
export type Ledger = {
  plan: FeePlan;
  year: {id: number; name: string};
  quarters: Quarter[];
  payments: Payment[];
  fines: {name: string; days: number; due: number; paid: number}[];
  /** still to be paid into the wallet, for other things, and what the school holds for the student */
  wallet: number;
  other: number;
  advance: number;
};

export const sumOf = <Item>(items: readonly Item[], paise: (item: Item) => number) =>
  items.reduce((total, item) => total + paise(item), 0);

export const openIn = ({parts}: Quarter) => sumOf(parts, ({cost, paid}) => cost - paid);
export const paidIn = ({parts}: Quarter) => sumOf(parts, ({paid}) => paid);
export const finesIn = ({fines}: Ledger) => sumOf(fines, ({due}) => due);

const ways = ['Cash', 'Online', 'Cheque'];

/** A pupil whose lists are very long. */
export const hasLongLists = ({studentprofileid}: Student) => placeOf(studentprofileid) === 9;
const placeOf = (profile: number) => (profile - 1) % 100;

const ledgerOf = (student: Student, place: number): Ledger => {
  const {from, id, name} = schoolYears()[place]!;
  const plan = planOf(placeOf(student.studentprofileid), 2 - place);
  const {templates, paid, lateFee = 0, refusal} = plan;
  const quarters = Object.entries(templates).flatMap(([template, names], at) =>
    [0, 1, 2, 3].map((turn): Quarter => {
      const start = from.add(turn * 3, 'month');
      const end = start.add(2, 'month');
      const number = student.studentprofileid * 1000 + id * 100 + at * 10 + turn;
      return {
        name: `${start.format('MMMM')} - ${end.format('MMMM')}`,
        template,
        templateId: 40 + at,
        reference: String(number),
        from: start,
        until: start.add(14, 'day'),
        lateFee: turn === paid ? lateFee : 0,
        parts: names.map((head, part) => ({
          id: number * 10 + part,
          name: heads[head][0],
          cost: heads[head][1],
          paid: turn < paid ? heads[head][1] : 0,
        })),
      };
    }),
  );
  const payment = (day: Dayjs, paise: number, at: number): Payment => ({
    ...{day, paise, by: ways[(at + student.studentprofileid) % ways.length]!},
    receipt: `${name}/${String(student.studentprofileid % 1000)}${String(at + 1).padStart(3, '0')}`,
  });
  const settled = quarters.filter(quarter => !openIn(quarter));
  const payments = settled.map((quarter, at) =>
    payment(quarter.from.add(4 + at, 'day'), paidIn(quarter), at),
  );
  const many = place === 2 && hasLongLists(student) ? 1000 : 0;
  return {
    ...{plan, year: {id, name}, quarters},
    payments: refusal
      ? []
      : many
        ? Array.from({length: many}, (_, at) =>
            payment(from.add(at % 230, 'day'), 5050 + at * 25, at),
          )
        : payments,
    fines: (plan.fines ?? []).map(([fine, days, due]) => ({name: fine, days, due, paid: 0})),
    wallet: plan.wallet ?? 0,
    other: plan.other?.[1] ?? 0,
    advance: plan.advance ?? 0,
  };
};

/** The student's ledgers, the oldest year first. */
export const ledgersOf = kept((student: Student) =>
  schoolYears().map((_, place) => ledgerOf(student, place)),
);

/** All that is still open of a year; nothing of a year without a record. */
export const openOf = ({plan, quarters}: Ledger) => (plan.refusal ? 0 : sumOf(quarters, openIn));

/** What is to be paid today: quarters that have ended, with everything that counts on top. */
export const dueToday = (ledger: Ledger) => {
  const ended = ledger.quarters.filter(({until}) => until.isBefore(now()));
  const {wallet, other, advance} = ledger;
  return Math.max(sumOf(ended, openIn) + finesIn(ledger) + wallet + other - advance, 0);
};
