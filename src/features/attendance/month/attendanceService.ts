import {attendanceMonthReply, subjectAttendanceReply} from '@/contract/attendance';
import type {Id} from '@/contract/common';
import {apiClient} from '@/services/http/apiClient';
import {resolveRoute} from '@/services/http/resolveRoute';

/** A month is asked for by its first day, "01-3-2024". */
export const getAttendance = async (academicyearid: Id, date: string) =>
  apiClient.get(resolveRoute('leaves.attendance'), attendanceMonthReply, {
    academicyearid,
    date,
  });

/** The same of a student whom an employee looks at. */
export const getAttendanceStudent = async (academicyearid: Id, date: string, studentid: Id) =>
  apiClient.get(resolveRoute('leaves.attendanceStudent'), attendanceMonthReply, {
    academicyearid,
    date,
    studentid,
  });

/** The periods of all days of a month, which any of its days names: "05-03-2024". */
export const fetchStudentSubjectAttendance = async (academicyearid: Id, date: string) =>
  apiClient.get(resolveRoute('studentAttendance.SubjectWiseAttendance'), subjectAttendanceReply, {
    academicyearid,
    date,
  });

export const fetchStudentSubjectAttendanceStudent = async (
  academicyearid: Id,
  date: string,
  studentid: Id,
) =>
  apiClient.get(
    resolveRoute('studentAttendance.SubjectWiseAttendanceStudent'),
    subjectAttendanceReply,
    {academicyearid, date, studentid},
  );
