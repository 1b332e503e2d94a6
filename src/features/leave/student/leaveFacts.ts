import type {StudentLeaveRecord} from '@/contract/leave';
import {chipColours} from '@/styling/statusColours';

export const leaveFilters = ['Approved', 'Pending', 'Rejected'] as const;
export type LeaveFilter = (typeof leaveFilters)[number] | '';

/** A new request waits like a pending one, but it can still be taken back. */
export const isNew = ({statusname}: StudentLeaveRecord) => statusname === 'New';

export const statusOf = ({statusname = ''}: StudentLeaveRecord) =>
  statusname === 'New' ? 'Pending' : statusname;

/** Lets "02 Feb, 2027 - 04 Feb, 2027" go on in a second line only between its two days. */
export const wholeDays = (period = '') =>
  period.replace(/ /g, '\u00a0').replace(/\u00a0(-|–|to)\u00a0/gi, '\u00a0$1 ');

export const filterLeaves = (leaves: readonly StudentLeaveRecord[], filter: LeaveFilter) =>
  leaves.filter(leave => !filter || statusOf(leave) === filter);

export const coloursOf = ({statusname}: StudentLeaveRecord) =>
  statusname === 'New'
    ? chipColours.waiting
    : statusname === 'Approved'
      ? chipColours.good
      : chipColours.bad;
