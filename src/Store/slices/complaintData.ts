import {createSlice} from '@reduxjs/toolkit';

import type {ComplaintRegister} from '@/contract/stafftools';

import {operationsOf, type Recorded} from '../operations';

type ComplaintDataState = {
  StudentComplaintList: Recorded<ComplaintRegister[]>;
  teacherComplaintList: Recorded<ComplaintRegister[]>;
  loading: boolean;
};

const initialState: ComplaintDataState = {
  StudentComplaintList: {},
  teacherComplaintList: {},
  loading: false,
};

const {record} = operationsOf(initialState);

export const complaintData = createSlice({
  name: 'remarks',
  initialState,
  reducers: {
    setStudentComplaint: record('StudentComplaintList'),
    setTeacherComplaint: record('teacherComplaintList'),
  },
});
