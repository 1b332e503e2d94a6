import type {ApiReply, Id, Switch} from './common';

/** What a day is marked with: present, absent, half day, holiday, leave, late coming. */
export type DayCode = 'P' | 'A' | 'HD' | 'H' | 'L' | 'LC';

type Count = number | string;

export type AttendanceSummary = {
  current_month_present_day?: Count;
  current_month_absent_day?: Count;
  current_month_halfday?: Count;
  current_month_latecoming?: Count;
  current_month_leave_day?: Count;
  current_month_holiday?: Count;
  total_present_day?: Count;
  total_attendance_day?: Count;
  /** may carry decimals */
  annual_per?: Count;
};

export type AttendanceMonth = {
  /** one entry a day, its key the day's number: `{"1": "P"}` */
  studentattendance?: Record<string, string>[];
  summary_data?: AttendanceSummary;
};
export type AttendanceMonthReply = ApiReply<AttendanceMonth>;

/** One period of a day; the text "null" stands for no time. */
export type SubjectAttendanceEntry = {
  subjectname?: string;
  starttime?: string;
  endtime?: string;
  statusname?: string;
};
/** The periods of each day by its date, "YYYY-MM-DD". */
export type SubjectAttendance = Record<string, SubjectAttendanceEntry[]>;
export type SubjectAttendanceReply = ApiReply<{attendance_data?: SubjectAttendance}>;

/** The first and the last time of a day that the student's card was read at the gate. */
export type RfidPunch = {att_date?: string; monthName?: string; intime?: string; outtime?: string};
export type RfidPunchReply = ApiReply<{my_rfid_attendance?: RfidPunch[]}>;

export type CalendarEvent = {
  eventname?: string;
  /** "D-M-YYYY" */
  eventdate?: string;
  type_of_activity?: string;
  isholiday?: Switch;
};
export type CalendarEventReply = ApiReply<{event_calender_array?: CalendarEvent[]}>;

export type StaffCalendarEvent = {
  holiday?: string;
  fromdate?: string;
  todate?: string;
  isholiday?: Switch;
};
export type StaffCalendarReply = ApiReply<{event_calendar_array?: StaffCalendarEvent[]}>;

/** Staff find the times in the name: "Period 3 (10:00-10:40)". */
export type TimetablePeriod = {id: Id; name?: string};

/** A lesson; which of the fields it has depends on who asks. */
export type TimetableEntry = {
  subjectname?: string;
  teachername?: string;
  employeename?: string;
  period?: string;
  periodname?: string;
  fromtime?: string;
  totime?: string;
  starttime?: string;
  endtime?: string;
};

export type TimetableData = {
  period_array?: TimetablePeriod[];
  /** Day 1 is Monday. A student's keys are "day_period", those of the staff "period_day". */
  dayperiodmap?: Record<string, TimetableEntry[]>;
};
export type StudentTimetableReply = ApiReply<{timetable_list?: TimetableData | []}>;
export type StaffTimetableReply = ApiReply<TimetableData>;
