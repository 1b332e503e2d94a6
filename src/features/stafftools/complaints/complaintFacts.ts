import type {ComplaintRegister} from '@/contract/stafftools';
import {parseDay} from '@/lib/dates';
import {matchesText} from '@/lib/matchesText';

export const complaintTabs = ['Open Complaint', 'Resolve Complaint'] as const;

const searched = ['complaintno', 'complainttype', 'description', 'complaintby'] as const;

export type ComplaintView = {
  /** a place in `complaintTabs` */
  tab: number;
  /** an English name, for that month of every year; '' shows all */
  month: string;
  search: string;
};

/** The complaints of a tab and month that hold the text of the search. */
export const complaintsIn = (
  complaints: readonly ComplaintRegister[],
  {tab, month, search}: ComplaintView,
) =>
  complaints.filter(
    complaint =>
      (complaint.isresolved ?? false) === (tab === 1) &&
      (!month || parseDay(complaint.complaintdate)?.format('MMMM') === month) &&
      matchesText(complaint, searched, search),
  );
