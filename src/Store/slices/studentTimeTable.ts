/*
 * Keeps one timetable and a loading flag that starts raised. The first value is an empty list
 * while an answer is a record, so a reader must tell the two shapes apart before it uses a field.
 */
import {createSlice} from '@reduxjs/toolkit';

import type {TimetableData} from '@/contract/attendance';

import {operationsOf} from '../operations';

type StudentTimeTableState = {
  /** a record once the first reply is there */
  studentTimeTable: TimetableData | [];
  loading: boolean;
};

const initialState: StudentTimeTableState = {
  studentTimeTable: [],
  loading: true,
};

const {data, raise} = operationsOf(initialState);

export const studentTimeTable = createSlice({
  name: 'studentTimeTable',
  initialState,
  reducers: {
    setStudentTimeTable: data('studentTimeTable', 'loading'),
    studentTimeTableLoading: raise('loading'),
  },
});
