import type {AttendanceMonth} from '@/contract/attendance';
import type {StudentLeaveReply} from '@/contract/leave';

import {data, set, slice} from '../slice';

type LeavesState = {
  leaves: StudentLeaveReply;
  isGetLeavesLoading: boolean;
  isCreateLeavesLoading: boolean;
  /** the months that were seen, each by its student and first day */
  attendance: Record<string, AttendanceMonth>;
  isAttendanceLoading: boolean;
};

const initial: LeavesState = {
  leaves: {},
  isGetLeavesLoading: false,
  isCreateLeavesLoading: false,
  attendance: {},
  isAttendanceLoading: false,
};

export const leaves = slice('leaves', initial, {
  setLeaves: data('leaves', 'isGetLeavesLoading'),
  setGetLeavesLoading: set('isGetLeavesLoading'),
  setCreateLeavesLoading: set('isCreateLeavesLoading'),
  setAttendace: data('attendance', 'isAttendanceLoading'),
  setAttendanceLoading: set('isAttendanceLoading'),
});
