import {data, set, slice} from '../slice';

type LeavesState = {
  leaves: Record<string, unknown>;
  isGetLeavesLoading: boolean;
  isCreateLeavesLoading: boolean;
  attendance: Record<string, unknown>;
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
