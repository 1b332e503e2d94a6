import {createSlice} from '@reduxjs/toolkit';

import type {EmployeeRecord} from '@/contract/employee';

import {operationsOf} from '../operations';

type EmployeeDataState = {
  employeeDataList: EmployeeRecord;
  employeeliveQuizes: unknown[];
  employeeliveClasses: unknown[];
  todayTimeTableArray: unknown[];
  mailbox_count: number;
  circular_count: number;
  loading: boolean;
};

const initialState: EmployeeDataState = {
  employeeDataList: {},
  employeeliveQuizes: [],
  employeeliveClasses: [],
  todayTimeTableArray: [],
  mailbox_count: 0,
  circular_count: 0,
  loading: false,
};

const {set} = operationsOf(initialState);

export const employeeData = createSlice({
  name: 'EmployeeData',
  initialState,
  reducers: {
    setEmployeeData: set('employeeDataList'),
    setEmployeeLiveQuizes: set('employeeliveQuizes'),
    setEmployeeLiveClasses: set('employeeliveClasses'),
    setEmployeeTodayTimeTableArray: set('todayTimeTableArray'),
    setEmployeeMailbox_count: set('mailbox_count'),
    setEmployeeCircular_count: set('circular_count'),
  },
});
