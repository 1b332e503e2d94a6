import type {Dayjs} from 'dayjs';

import {noPeriod, type Period} from '@/components/popups/period';
import {chipColours} from '@/components/text/colours';
import {serverDay} from '@/components/text/dates';
import type {StudentLeaveRecord} from '@/contract/leave';

export const leaveFilters = ['Approved', 'Pending', 'Rejected'] as const;
export type LeaveFilter = (typeof leaveFilters)[number] | '';

/** A new request waits like a pending one, but it can still be taken back. */
export const isNew = ({statusname}: StudentLeaveRecord) => statusname === 'New';

export const statusOf = ({statusname = ''}: StudentLeaveRecord) =>
  statusname === 'New' ? 'Pending' : statusname;

export const filterLeaves = (leaves: readonly StudentLeaveRecord[], filter: LeaveFilter) =>
  leaves.filter(leave => !filter || statusOf(leave) === filter);

export const coloursOf = ({statusname}: StudentLeaveRecord) =>
  statusname === 'New'
    ? chipColours.waiting
    : statusname === 'Approved'
      ? chipColours.good
      : chipColours.bad;

export const dayChoices = ['Today', 'Tomorrow', 'Custom'] as const;
export type DayChoice = (typeof dayChoices)[number];

/** The first and the last day of a leave; those of one's own count only for "Custom". */
export const daysOfLeave = (choice: DayChoice | undefined, own: Period, today: Dayjs): Period => {
  if (!choice || choice === 'Custom') {
    return choice ? own : noPeriod;
  }
  const day = serverDay(choice === 'Today' ? today : today.add(1, 'day'));
  return {from: day, to: day};
};
