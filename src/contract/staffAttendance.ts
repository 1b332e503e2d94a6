import type {Id} from './common';
import {amount, id, list, map, record, reply, text, type Of} from './kinds';

/** One day of an employee. Times are "YYYY-MM-DD HH:mm:ss.S"; the text "null" stands for none as well. */
export const staffAttendanceDay = record({
  /** a weekday's name for a weekly off, '' for a day without a status */
  actual_status: text,
  in_time: text,
  out_time: text,
  /** shown in place of the weekday */
  remarks: text,
});
export interface StaffAttendanceDay extends Of<typeof staffAttendanceDay> {}

export const staffAttendanceMonth = record({
  /** one entry a day, its key the day's number */
  attendance_array: list(map(staffAttendanceDay)),
  totalpresentdays: amount,
  totalabsentdays: amount,
  total_halfdays: amount,
  total_holiday: amount,
  totalleavedays: amount,
  total_latecoming: amount,
});
export interface StaffAttendanceMonth extends Of<typeof staffAttendanceMonth> {}
export const staffAttendanceMonthReply = reply(staffAttendanceMonth);
export interface StaffAttendanceMonthReply extends Of<typeof staffAttendanceMonthReply> {}

/** One clock-in, its fields in this order. `null` stands for a place that the phone did not know. */
export type StaffPunchRecord = {
  biomatric_code?: Id;
  employeeid?: Id;
  machine_code: 'android' | 'iphone';
  /** "DD-MM-YYYY HH:mm:ss" */
  datetime: string;
  latitude: number | null;
  longitude: number | null;
  address: string | null;
  remarks: string;
};

/** An employee's day, for those who may view it. Times are "HH:mm". */
export const staffAttendanceViewRow = record({
  employeeId: id,
  employeename: text,
  designation_name: text,
  biomatric_code: id,
  departmentname: text,
  image_path: text,
  intime: text,
  outtime: text,
  status_short_name: text,
});
export interface StaffAttendanceViewRow extends Of<typeof staffAttendanceViewRow> {}
export const staffAttendanceViewReply = reply(
  record({attendanceviewaccessdetailsdata: list(staffAttendanceViewRow)}),
);
export interface StaffAttendanceViewReply extends Of<typeof staffAttendanceViewReply> {}

/** An employee's day in the list of administrators. */
export const employeeAttendanceRow = record({
  name: text,
  departmentname: text,
  intime: text,
  outtime: text,
});
export interface EmployeeAttendanceRow extends Of<typeof employeeAttendanceRow> {}
export const departmentRecord = record({department_name: text}, {id});
export const employeeAttendanceReply = reply(
  record({
    employeeAttendanceArray: list(employeeAttendanceRow),
    department_data_array: list(departmentRecord),
  }),
);
export interface EmployeeAttendanceReply extends Of<typeof employeeAttendanceReply> {}
