/*
 * Holds three leave lists that are set independently. None has a loading flag, so an empty list
 * looks the same before an answer and after one without rows.
 */
import {createSlice} from '@reduxjs/toolkit';

import type {LeaveBalance, StaffLeaveRecord} from '@/contract/leave';

import {operationsOf} from '../operations';

type MyleavesState = {
  teamLeave: StaffLeaveRecord[];
  leaveHistory: StaffLeaveRecord[];
  leaveType: LeaveBalance[];
};

const initialState: MyleavesState = {
  teamLeave: [],
  leaveHistory: [],
  leaveType: [],
};

const {set} = operationsOf(initialState);

export const myleaves = createSlice({
  name: 'myleaves',
  initialState,
  reducers: {
    setTeamLeave: set('teamLeave'),
    setleaveHistory: set('leaveHistory'),
    setleaveType: set('leaveType'),
  },
});
