/*
 * Holds leave records, the choices for their status and one message, each set on its own. A new
 * message leaves both lists alone, so the caller dispatches again for whatever else has to change.
 */
import {createSlice} from '@reduxjs/toolkit';

import type {Choice} from '@/contract/common';
import type {ClassLeaveRecord} from '@/contract/leave';

import {operationsOf} from '../operations';

type StudentLeaveState = {
  student_leave_array: ClassLeaveRecord[];
  status_array: Choice[];
  message: string;
};

const initialState: StudentLeaveState = {
  student_leave_array: [],
  status_array: [],
  message: '',
};

const {set} = operationsOf(initialState);

export const studentLeave = createSlice({
  name: 'studentLeave',
  initialState,
  reducers: {
    setLeaveArrayIntoDB: set('student_leave_array'),
    setStatusArrayIntoDB: set('status_array'),
    setMessageIntoDB: set('message'),
  },
});
