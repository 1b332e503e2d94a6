import {amount, id, list, map, record, reply, text, truthy, type Of} from './kinds';

/** What a day is marked with: present, absent, half day, holiday, leave, late coming. */
export type DayCode = 'P' | 'A' | 'HD' | 'H' | 'L' | 'LC';

export const attendanceSummary = record({
  current_month_present_day: amount,
  current_month_absent_day: amount,
  current_month_halfday: amount,
  current_month_latecoming: amount,
  current_month_leave_day: amount,
  current_month_holiday: amount,
  total_present_day: amount,
  total_attendance_day: amount,
  /** may carry decimals */
  annual_per: amount,
});
export interface AttendanceSummary extends Of<typeof attendanceSummary> {}

export const attendanceMonth = record({
  /** one entry a day, its key the day's number: `{"1": "P"}` */
  studentattendance: list(map(text)),
  summary_data: attendanceSummary,
});
export interface AttendanceMonth extends Of<typeof attendanceMonth> {}
export const attendanceMonthReply = reply(attendanceMonth);
export interface AttendanceMonthReply extends Of<typeof attendanceMonthReply> {}

/** One period of a day; the text "null" stands for no time. */
export const subjectAttendanceEntry = record({
  subjectname: text,
  starttime: text,
  endtime: text,
  statusname: text,
});
export interface SubjectAttendanceEntry extends Of<typeof subjectAttendanceEntry> {}
/** The periods of each day by its date, "YYYY-MM-DD". */
export const subjectAttendance = map(list(subjectAttendanceEntry));
export type SubjectAttendance = Of<typeof subjectAttendance>;
export const subjectAttendanceReply = reply(record({attendance_data: subjectAttendance}));
export interface SubjectAttendanceReply extends Of<typeof subjectAttendanceReply> {}

/** The first and the last time of a day that the student's card was read at the gate. */
export const rfidPunch = record({att_date: text, monthName: text, intime: text, outtime: text});
export interface RfidPunch extends Of<typeof rfidPunch> {}
export const rfidPunchReply = reply(record({my_rfid_attendance: list(rfidPunch)}));
export interface RfidPunchReply extends Of<typeof rfidPunchReply> {}

export const calendarEvent = record({
  eventname: text,
  /** "D-M-YYYY" */
  eventdate: text,
  type_of_activity: text,
  isholiday: truthy,
});
export interface CalendarEvent extends Of<typeof calendarEvent> {}
export const calendarEventReply = reply(record({event_calender_array: list(calendarEvent)}));

export const staffCalendarEvent = record({
  holiday: text,
  fromdate: text,
  todate: text,
  isholiday: truthy,
});
export interface StaffCalendarEvent extends Of<typeof staffCalendarEvent> {}
export const staffCalendarReply = reply(record({event_calendar_array: list(staffCalendarEvent)}));

/** Staff find the times in the name: "Period 3 (10:00-10:40)". */
export const timetablePeriod = record({name: text}, {id});
export interface TimetablePeriod extends Of<typeof timetablePeriod> {}

/** A lesson; which of the fields it has depends on who asks. */
export const timetableEntry = record({
  subjectname: text,
  teachername: text,
  employeename: text,
  period: text,
  periodname: text,
  fromtime: text,
  totime: text,
  starttime: text,
  endtime: text,
});
export interface TimetableEntry extends Of<typeof timetableEntry> {}

export const timetableData = record({
  period_array: list(timetablePeriod),
  /** Day 1 is Monday. A student's keys are "day_period", those of the staff "period_day". */
  dayperiodmap: map(list(timetableEntry)),
});
export interface TimetableData extends Of<typeof timetableData> {}
export const studentTimetableReply = reply(record({timetable_list: timetableData}));
export interface StudentTimetableReply extends Of<typeof studentTimetableReply> {}
export const staffTimetableReply = reply(timetableData);
export interface StaffTimetableReply extends Of<typeof staffTimetableReply> {}
