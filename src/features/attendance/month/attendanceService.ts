import type {AttendanceMonthReply, SubjectAttendanceReply} from '@/contract/attendance';
import type {Id} from '@/contract/common';
import {apiClient} from '@/services/http/apiClient';
import {resolveRoute} from '@/services/http/resolveRoute';

/** A month is asked for by its first day, "01-3-2024". */
export const getAttendance = async (academicyearid: Id, date: string) =>
  apiClient.get<AttendanceMonthReply>(resolveRoute('leaves.attendance'), {
    query: {academicyearid, date},
  });

/** The same of a student whom an employee looks at. */
export const getAttendanceStudent = async (academicyearid: Id, date: string, studentid: Id) =>
  apiClient.get<AttendanceMonthReply>(resolveRoute('leaves.attendanceStudent'), {
    query: {academicyearid, date, studentid},
  });

/** The periods of all days of a month, which any of its days names: "05-03-2024". */
export const fetchStudentSubjectAttendance = async (academicyearid: Id, date: string) =>
  apiClient.get<SubjectAttendanceReply>(resolveRoute('studentAttendance.SubjectWiseAttendance'), {
    query: {academicyearid, date},
  });

export const fetchStudentSubjectAttendanceStudent = async (
  academicyearid: Id,
  date: string,
  studentid: Id,
) =>
  apiClient.get<SubjectAttendanceReply>(
    resolveRoute('studentAttendance.SubjectWiseAttendanceStudent'),
    {
      query: {academicyearid, date, studentid},
    },
  );
