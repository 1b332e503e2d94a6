import type {EmployeeRecord} from '@/contract/employee';

import {set, slice} from '../slice';

type EmployeeDataState = {
  employeeDataList: EmployeeRecord;
  employeeliveQuizes: unknown[];
  employeeliveClasses: unknown[];
  todayTimeTableArray: unknown[];
  mailbox_count: number;
  circular_count: number;
  loading: boolean;
};

const initial: EmployeeDataState = {
  employeeDataList: {},
  employeeliveQuizes: [],
  employeeliveClasses: [],
  todayTimeTableArray: [],
  mailbox_count: 0,
  circular_count: 0,
  loading: false,
};

export const employeeData = slice('EmployeeData', initial, {
  setEmployeeData: set('employeeDataList'),
  setEmployeeLiveQuizes: set('employeeliveQuizes'),
  setEmployeeLiveClasses: set('employeeliveClasses'),
  setEmployeeTodayTimeTableArray: set('todayTimeTableArray'),
  setEmployeeMailbox_count: set('mailbox_count'),
  setEmployeeCircular_count: set('circular_count'),
});
