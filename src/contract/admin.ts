import type {ApiReply, Id} from './common';

type Count = number | string;

/** One series of a report: its values stand in the order of the report's days. */
export type ReportSeries = {name?: string; data?: (number | string)[]};

/** Seven days up to `todate`, "DD-MM-YYYY". */
export type ReportQuery = {todate: string; daycount: string};

/** How often the school's people signed in, by day and by device. */
export type LoginReport = {
  categoryArray?: (string | null)[];
  /** the teachers */
  seriesArray?: ReportSeries[];
  studentseriesArray?: ReportSeries[];
};
export type LoginReportReply = ApiReply<LoginReport>;

/** What was collected today in one way of paying, or under the name "Total" in all. */
export type TodayFeeEntry = {name?: string; amount?: Count; color_code?: string};
export type TodayFeeReply = ApiReply<{payment_array?: TodayFeeEntry[]}>;

export type FeeReport = {
  category_array?: (string | null)[];
  admission_array?: ReportSeries[];
};
export type FeeReportReply = ApiReply<FeeReport>;

export type TaughtSubject = {subject_name?: string; class_section?: string};

/** An employee of the directory. Dates are shown as they come. */
export type StaffDirectoryEntry = {
  name?: string;
  employee_code?: Id;
  designation?: string;
  officialemailid?: string;
  personalemailid?: string;
  mobileno?: string;
  phonono?: string;
  joiningdate?: string;
  dob?: string;
  address?: string;
  subject_array?: TaughtSubject[];
};
export type StaffDepartment = {
  departmentname?: string;
  employee_array?: StaffDirectoryEntry[];
};
export type StaffDirectorySummary = {
  total_number_of_deparment?: Count;
  total_number_of_employee?: Count;
  departmentwise_array_list?: StaffDepartment[];
};
export type StaffDirectoryReply = ApiReply<StaffDirectorySummary[]>;

/** The key begins the names of count fields, the label is for the eye. */
export type CountCategory = {key: string; label?: string};
/** Counts stand under "girl_count" and "new_girl_count", whose words are keys of the categories. */
export type StudentCountRow = {classname?: string; student_count?: Count} & Record<
  string,
  Count | undefined
>;
export type StudentCountSummary = {
  total_student_count?: Count;
  inactive_student_count?: Count;
  gender_array?: CountCategory[];
  student_type_array?: CountCategory[];
  class_array?: StudentCountRow[];
};
export type StudentCountReply = ApiReply<StudentCountSummary[]>;

/** The whole school on a day. */
export type SchoolAttendanceSummary = {
  total_student?: Count;
  leave_type_array?: {name?: string}[];
};
export type SchoolAttendanceReply = ApiReply<SchoolAttendanceSummary>;

/** Somebody who came to the school. Times are "YYYY-MM-DD HH:mm:ss.S". */
export type VisitorEntry = {
  name?: string;
  image_url?: string;
  stafffullname?: string;
  studentfullname?: string;
  purpose?: string;
  /** a second text about the purpose */
  visitorpurpose?: string;
  mobileno?: string;
  address?: string;
  intime?: string;
  outtime?: string;
};
export type VisitorsReply = ApiReply<
  {parent_visitors?: VisitorEntry[]; visitors?: VisitorEntry[]}[]
>;

/** A visitor who asks an employee for a meeting. Times are a date, a blank and a time. */
export type VisitorMeeting = {
  id: Id;
  type?: Id;
  name?: string;
  mobileno?: string;
  intime?: string;
  outtime?: string;
  /** what the visit is about; later the remarks on it */
  purpose?: string;
  /** 1 waits for the employee's word */
  statusid?: Id;
  status_name?: string;
  address?: string;
  visitor_image?: string;
};
export type VisitorMeetingsReply = ApiReply<{visitor_array?: VisitorMeeting[]}>;
/** Done only with the code 200. */
export type MeetingSavedReply = ApiReply & {code?: Count};
