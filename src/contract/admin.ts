import {
  amount,
  anything,
  id,
  list,
  map,
  number,
  places,
  record,
  reply,
  text,
  type Of,
} from './kinds';

/** One series of a report: its values stand in the order of the report's days. */
export const reportSeries = record({name: text, data: places(amount)});
export interface ReportSeries extends Of<typeof reportSeries> {}

/** Seven days up to `todate`, "DD-MM-YYYY". */
export type ReportQuery = {todate: string; daycount: string};

/** How often the school's people signed in, by day and by device. */
export const loginReport = record({
  categoryArray: places(text),
  /** the teachers */
  seriesArray: list(reportSeries),
  studentseriesArray: list(reportSeries),
});
export const loginReportReply = reply(loginReport);

/** What was collected today in one way of paying, or under the name "Total" in all. */
export const todayFeeEntry = record({name: text, amount, color_code: text});
export interface TodayFeeEntry extends Of<typeof todayFeeEntry> {}
export const todayFeeReply = reply(record({payment_array: list(todayFeeEntry)}));

export const feeReport = record({
  category_array: places(text),
  admission_array: list(reportSeries),
});
export interface FeeReport extends Of<typeof feeReport> {}
export const feeReportReply = reply(feeReport);

export const taughtSubject = record({subject_name: text, class_section: text});
export interface TaughtSubject extends Of<typeof taughtSubject> {}

/** An employee of the directory. Dates are shown as they come. */
export const staffDirectoryEntry = record({
  name: text,
  employee_code: id,
  designation: text,
  officialemailid: text,
  personalemailid: text,
  mobileno: text,
  phonono: text,
  joiningdate: text,
  dob: text,
  address: text,
  subject_array: list(taughtSubject),
});
export interface StaffDirectoryEntry extends Of<typeof staffDirectoryEntry> {}
export const staffDepartment = record({
  departmentname: text,
  employee_array: list(staffDirectoryEntry),
});
export interface StaffDepartment extends Of<typeof staffDepartment> {}
export const staffDirectorySummary = record({
  total_number_of_deparment: amount,
  total_number_of_employee: amount,
  departmentwise_array_list: list(staffDepartment),
});
export const staffDirectoryReply = reply(list(staffDirectorySummary));

/** The key begins the names of count fields, the label is for the eye. */
export const countCategory = record({label: text}, {key: text});
/**
 * A class under "classname" with its "student_count". More counts stand under "girl_count" and
 * "new_girl_count", whose words are keys of the categories.
 */
export const studentCountRow = map(amount);
export type StudentCountRow = Of<typeof studentCountRow>;
export const studentCountSummary = record({
  total_student_count: amount,
  inactive_student_count: amount,
  gender_array: list(countCategory),
  student_type_array: list(countCategory),
  class_array: list(studentCountRow),
});
export interface StudentCountSummary extends Of<typeof studentCountSummary> {}
export const studentCountReply = reply(list(studentCountSummary));

/** The whole school on a day. */
export const schoolAttendanceSummary = record({
  total_student: amount,
  leave_type_array: list(record({name: text})),
});
export const schoolAttendanceReply = reply(schoolAttendanceSummary);

/** Somebody who came to the school. Times are "YYYY-MM-DD HH:mm:ss.S". */
export const visitorEntry = record({
  name: text,
  image_url: text,
  stafffullname: text,
  studentfullname: text,
  purpose: text,
  /** a second text about the purpose */
  visitorpurpose: text,
  mobileno: text,
  address: text,
  intime: text,
  outtime: text,
});
export interface VisitorEntry extends Of<typeof visitorEntry> {}
export const visitorsReply = reply(
  list(record({parent_visitors: list(visitorEntry), visitors: list(visitorEntry)})),
);

/** A visitor who asks an employee for a meeting. Times are a date, a blank and a time. */
export const visitorMeeting = record(
  {
    type: id,
    name: text,
    mobileno: text,
    intime: text,
    outtime: text,
    /** what the visit is about; later the remarks on it */
    purpose: text,
    /** 1 waits for the employee's word */
    statusid: id,
    status_name: text,
    address: text,
    visitor_image: text,
  },
  {id},
);
export interface VisitorMeeting extends Of<typeof visitorMeeting> {}
export const visitorMeetingsReply = reply(record({visitor_array: list(visitorMeeting)}));
/** Done only with the code 200. */
export const meetingSavedReply = reply(anything, {code: number});
export interface MeetingSavedReply extends Of<typeof meetingSavedReply> {}
