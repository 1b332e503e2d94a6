import type {VisitorMeeting} from '@/contract/admin';
import type {Id} from '@/contract/common';
import {GetMonth, GetTime} from '@/lib/dates';
import {sameId} from '@/lib/sameId';
import {chipColours} from '@/styling/statusColours';

/** Status names with their looks; any other is plain text. */
export const meetingLooks: Record<string, (typeof chipColours)['good']> = {
  New: chipColours.waiting,
  Pending: chipColours.open,
  Approved: chipColours.good,
  Rejected: chipColours.bad,
};

export const isPending = ({statusid}: VisitorMeeting) => sameId(statusid, 1);

/** What a button decides: the status that it sends, and how the school then calls it. */
export const decisions = {
  Reject: {statusid: 3, status_name: 'Rejected'},
  Approved: {statusid: 2, status_name: 'Approved'},
};
export type Decision = keyof typeof decisions;

/** "9837041200" becomes "98XXXXXX00"; up to four characters stay. */
export const maskedNumber = (number: Id = '') =>
  String(number).replace(
    /^(..)(.+)(..)$/,
    (_, first: string, hidden: string, last: string) => first + 'X'.repeat(hidden.length) + last,
  );

export const dayOf = (moment?: string) => (moment ? GetMonth(moment, 'DDMM,YY') : 'Not Available');
export const timeOf = (moment?: string) => GetTime(moment) ?? 'Not Available';
