import type {ApiReply, Choice, Id} from './common';

/** Attendance is marked by day, by subject or by group. */
export type MarkingMode = 'd_wise' | 's_wise' | 'g_wise';

/**
 * One entry of a day's summary. The key `createdby` or `createdbyname`, even with `null`, says that
 * somebody has marked it; `creationdatetime` is "05-03-2026 09:12".
 */
export type AttendanceSummaryCard = {
  sectionid?: Id;
  classsection?: string | null;
  subjectname?: string | null;
  classsectionname?: string | null;
  groupname?: string | null;
  createdby?: string | null;
  createdbyname?: string | null;
  creationdatetime?: string | null;
  totalpresentdays?: Id | null;
  totalabsentdays?: Id | null;
  totalleavedays?: Id | null;
};

export type AttendanceSummaryReply = ApiReply<{
  student_attendance_detail?: AttendanceSummaryCard[];
  subject_period_array?: AttendanceSummaryCard[];
  group_period_array?: AttendanceSummaryCard[];
}>;

/** A student of a roster; `attendancestatus` is the `short_name` of the status with `statusid`. */
export type StudentAttendanceRow = {
  studentid: Id;
  studentprofileid?: Id;
  name?: string;
  enrollmentno?: Id;
  /** the roll number comes under either name */
  rollno?: Id;
  roll_no?: Id;
  statusid?: Id;
  attendancestatus?: string;
  typeid?: Id;
};

export type DayRosterReply = ApiReply & {studentattendance?: StudentAttendanceRow[]};
export type PeriodRosterReply = ApiReply<{student_array?: StudentAttendanceRow[]}>;

/** Asks for the students of one period; the fields travel in this order. */
export type PeriodAttendanceQuery = {
  date: string;
  periodid: Id;
  classid: Id;
  academicyearid: Id;
  type: 'insert';
  defaultstatusid: 1;
  subjectid: Id;
} & ({sectionid: Id} | {groupid: Id; isGroup: 1});

/** The whole roster of a class for a day; the fields travel in this order. */
export type DailyAttendanceSubmission = {
  employeeid: Id;
  sectionid?: Id;
  attendancearray: Pick<StudentAttendanceRow, 'studentid' | 'name' | 'statusid'>[];
  date: string;
  is_sms_send: boolean;
  is_response_json: '1';
};

/** The whole roster of a class or group for a period; the fields travel in this order. */
export type PeriodAttendanceSubmission = {
  classid: Id;
  academicyearid: Id;
  date: string;
  periodid: Id;
  subjectid: Id;
  defaultstatusid: '1';
  sectionid?: Id;
  attendancearray: Pick<StudentAttendanceRow, 'studentid' | 'studentprofileid' | 'statusid'>[];
  isgroup?: true;
  groupid?: Id;
};

export type HostelMasterData = {
  hostel_att_status_array?: Choice[];
  hostel_array?: Choice[];
  hostel_floor_array?: (Choice & {hostelid: Id})[];
  hostel_frequency_array?: Choice[];
};

/** The first entry of `data` holds everything. */
export type HostelMasterReply = ApiReply<HostelMasterData[]>;

/** An attendance record belongs to a hostel, a floor of it, a frequency and a day. */
export type HostelAttendanceDayRecord = {
  hostel_name?: string;
  hostel_id: Id;
  floorid: Id;
  frequencyid: Id;
};

export type HostelDayReply = ApiReply<HostelAttendanceDayRecord[]>;

/**
 * Asks for the students of a record: "view" for those of one that is kept, "insert" for those to mark
 * in a new one. The fields travel in this order.
 */
export type HostelStudentQuery = {
  date: string;
  frequencyid: Id;
  hostelid: Id;
  floorid: Id;
  type: 'view' | 'insert';
  statusid: '1';
};

/** It goes back whole with the save, with every field that the school sent, `null` ones too. */
export type HostelStudentAttendance = {
  name?: string | null;
  enrollmentno?: Id | null;
  admNo?: Id | null;
  rollNo?: Id | null;
  roomno?: Id | null;
  statusid?: Id | null;
  frequencyid?: Id;
};

export type HostelStudentReply = ApiReply<{student_array?: HostelStudentAttendance[]}[]>;

/** The whole floor; the fields travel in this order. */
export type HostelAttendanceSubmission = {
  attendancedata: {
    attendancearray: HostelStudentAttendance[];
    employeeid: Id;
    academicyearid: Id;
    floorid: Id;
    date: string;
    hostelid: Id;
    frequencyid: Id;
  };
};
