import type {ApiReply, Id} from './common';

type Count = number | string;

/** One day of an employee. Times are "YYYY-MM-DD HH:mm:ss.S"; the text "null" stands for none as well. */
export type StaffAttendanceDay = {
  /** a weekday's name for a weekly off, '' for a day without a status */
  actual_status?: string;
  in_time?: string;
  out_time?: string;
  /** shown in place of the weekday */
  remarks?: string;
};

export type StaffAttendanceMonth = {
  /** one entry a day, its key the day's number */
  attendance_array?: Record<string, StaffAttendanceDay | undefined>[];
  totalpresentdays?: Count;
  totalabsentdays?: Count;
  total_halfdays?: Count;
  total_holiday?: Count;
  totalleavedays?: Count;
  total_latecoming?: Count;
};
export type StaffAttendanceMonthReply = ApiReply<StaffAttendanceMonth>;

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
export type StaffAttendanceViewRow = {
  employeeId?: Id;
  employeename?: string;
  designation_name?: string;
  biomatric_code?: Id;
  departmentname?: string;
  image_path?: string;
  intime?: string;
  outtime?: string;
  status_short_name?: string;
};
export type StaffAttendanceViewReply = ApiReply<{
  attendanceviewaccessdetailsdata?: StaffAttendanceViewRow[];
}>;

/** An employee's day in the list of administrators. */
export type EmployeeAttendanceRow = {
  name?: string;
  departmentname?: string;
  intime?: string;
  outtime?: string;
};
export type DepartmentRecord = {id: Id; department_name?: string};
export type EmployeeAttendanceReply = ApiReply<{
  employeeAttendanceArray?: EmployeeAttendanceRow[];
  department_data_array?: DepartmentRecord[];
}>;
