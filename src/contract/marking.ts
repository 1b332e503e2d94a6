import {choice, type Id} from './common';
import {amount, anything, asSent, id, list, record, reply, text, type Kind, type Of} from './kinds';

/** Attendance is marked by day, by subject or by group. */
export type MarkingMode = 'd_wise' | 's_wise' | 'g_wise';

/** Whatever it holds, only a text can be shown. */
const marker: Kind<string | null> = value => text(value) ?? null;

/**
 * One entry of a day's summary. The key `createdby` or `createdbyname`, whatever it holds, says that
 * somebody has marked it; `creationdatetime` is "05-03-2026 09:12".
 */
export const attendanceSummaryCard = record({
  sectionid: id,
  classsection: text,
  subjectname: text,
  classsectionname: text,
  groupname: text,
  createdby: marker,
  createdbyname: marker,
  creationdatetime: text,
  totalpresentdays: amount,
  totalabsentdays: amount,
  totalleavedays: amount,
});
export interface AttendanceSummaryCard extends Of<typeof attendanceSummaryCard> {}

const cards = list(attendanceSummaryCard);
export const attendanceSummaryReply = reply(
  record({
    student_attendance_detail: cards,
    subject_period_array: cards,
    group_period_array: cards,
  }),
);
export interface AttendanceSummaryReply extends Of<typeof attendanceSummaryReply> {}

/** A student of a roster; `attendancestatus` is the `short_name` of the status with `statusid`. */
export const studentAttendanceRow = record(
  {
    studentprofileid: id,
    name: text,
    enrollmentno: id,
    /** the roll number comes under either name */
    rollno: id,
    roll_no: id,
    statusid: id,
    attendancestatus: text,
    typeid: id,
  },
  {studentid: id},
);
export interface StudentAttendanceRow extends Of<typeof studentAttendanceRow> {}

export const dayRosterReply = reply(anything, {studentattendance: list(studentAttendanceRow)});
export interface DayRosterReply extends Of<typeof dayRosterReply> {}
export const periodRosterReply = reply(record({student_array: list(studentAttendanceRow)}));
export interface PeriodRosterReply extends Of<typeof periodRosterReply> {}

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

export const hostelMasterData = record({
  hostel_att_status_array: list(choice),
  hostel_array: list(choice),
  hostel_floor_array: list(record({}, {...choice.always, hostelid: id})),
  hostel_frequency_array: list(choice),
});
export interface HostelMasterData extends Of<typeof hostelMasterData> {}

/** The first entry of `data` holds everything. */
export const hostelMasterReply = reply(list(hostelMasterData));
export interface HostelMasterReply extends Of<typeof hostelMasterReply> {}

/** An attendance record belongs to a hostel, a floor of it, a frequency and a day. */
export const hostelAttendanceDayRecord = record(
  {hostel_name: text},
  {hostel_id: id, floorid: id, frequencyid: id},
);
export interface HostelAttendanceDayRecord extends Of<typeof hostelAttendanceDayRecord> {}

export const hostelDayReply = reply(list(hostelAttendanceDayRecord));
export interface HostelDayReply extends Of<typeof hostelDayReply> {}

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

const kept = asSent<string | number | null>();

/** It goes back whole with the save, with every field that the school sent, `null` ones too. */
export const hostelStudentAttendance = record({
  name: kept,
  enrollmentno: kept,
  admNo: kept,
  rollNo: kept,
  roomno: kept,
  statusid: kept,
  frequencyid: kept,
});
export interface HostelStudentAttendance extends Of<typeof hostelStudentAttendance> {}

export const hostelStudentReply = reply(
  list(record({student_array: list(hostelStudentAttendance)})),
);
export interface HostelStudentReply extends Of<typeof hostelStudentReply> {}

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
