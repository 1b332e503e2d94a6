import {plainReply, type Id} from '@/contract/common';
import {
  attendanceSummaryReply,
  dayRosterReply,
  periodRosterReply,
  type DailyAttendanceSubmission,
  type MarkingMode,
  type PeriodAttendanceQuery,
  type PeriodAttendanceSubmission,
} from '@/contract/marking';
import {apiClient} from '@/services/http/apiClient';
import {resolveRoute} from '@/services/http/resolveRoute';

const summaries = {
  d_wise: 'attendance.DayWiseAttendanceCount',
  s_wise: 'attendance.SubjectWiseAttendanceCount',
  g_wise: 'attendance.GroupWiseSubjectAttendanceCount',
} as const satisfies Record<MarkingMode, string>;

/** What has been marked on a day. */
export const attendanceApi = async (employeeid: Id, attdate: string, mode: MarkingMode) =>
  apiClient.get(resolveRoute(summaries[mode]), attendanceSummaryReply, {
    employeeid,
    attdate,
  });

type DayRoster = {sectionid?: Id; date: string; subjectid: Id; groupid?: Id};

/** The students of a section for a day, each with the status that it has so far. */
export const getStudentList = async ({sectionid, date, subjectid, groupid}: DayRoster) =>
  apiClient.get(resolveRoute('attendance.StudentList'), dayRosterReply, {
    auto_status: 1,
    classsectionid: sectionid,
    date,
    subjectid,
    groupid,
  });

export const getPeriodwiseStudentList = async (query: PeriodAttendanceQuery) =>
  apiClient.get(resolveRoute('attendance.GetPeriodWiseStudent'), periodRosterReply, query);

/** The record travels as text inside the body. */
export const CreateDailyAttendance = async (submission: DailyAttendanceSubmission) =>
  apiClient.post(resolveRoute('attendance.CreateDailyAttendance'), plainReply, {
    attendancedata: JSON.stringify(submission),
    auto_status: 1,
  });

export const updateAtendanceforGroupAndSubject = async (submission: PeriodAttendanceSubmission) =>
  apiClient.post(
    resolveRoute('attendance.updateAtendanceforGroupAndSubject'),
    plainReply,
    submission,
  );
