import {createSlice} from '@reduxjs/toolkit';

import type {AttendanceMonth} from '@/contract/attendance';
import type {StudentLeaveReply} from '@/contract/leave';

import {operationsOf} from '../operations';

type LeavesState = {
  leaves: StudentLeaveReply;
  isGetLeavesLoading: boolean;
  isCreateLeavesLoading: boolean;
  /** the months that were seen, each by its student and first day */
  attendance: Record<string, AttendanceMonth>;
  isAttendanceLoading: boolean;
};

const initialState: LeavesState = {
  leaves: {},
  isGetLeavesLoading: false,
  isCreateLeavesLoading: false,
  attendance: {},
  isAttendanceLoading: false,
};

const {data, set} = operationsOf(initialState);

export const leaves = createSlice({
  name: 'leaves',
  initialState,
  reducers: {
    setLeaves: data('leaves', 'isGetLeavesLoading'),
    setGetLeavesLoading: set('isGetLeavesLoading'),
    setCreateLeavesLoading: set('isCreateLeavesLoading'),
    setAttendace: data('attendance', 'isAttendanceLoading'),
    setAttendanceLoading: set('isAttendanceLoading'),
  },
});
