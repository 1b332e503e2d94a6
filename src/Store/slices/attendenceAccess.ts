import {createSlice} from '@reduxjs/toolkit';

import type {StaffAttendanceViewRow} from '@/contract/staffAttendance';

import {operationsOf} from '../operations';

type AttendenceAccessState = {
  attendenceAccessData: StaffAttendanceViewRow[];
  loading: boolean;
};

const initialState: AttendenceAccessState = {
  attendenceAccessData: [],
  loading: false,
};

const {data, raise} = operationsOf(initialState);

export const attendenceAccess = createSlice({
  name: 'attendenceAccess',
  initialState,
  reducers: {
    setattendenceAccessData: data('attendenceAccessData', 'loading'),
    setAttendenceAccessLoading: raise('loading'),
  },
});
