import {chipColours} from '@/components/text/colours';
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
