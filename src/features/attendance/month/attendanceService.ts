import type {AttendanceMonthReply, SubjectAttendanceReply} from '@/contract/attendance';
import type {Id} from '@/contract/common';
import {readList} from '@/services/http/readList';
import {resolveRoute} from '@/services/http/resolveRoute';

/** A month is asked for by its first day, "01-3-2024". */
export const getAttendance = async (academicyearid: Id, date: string) =>
  readList<AttendanceMonthReply>(resolveRoute('leaves.attendance'), {academicyearid, date});

/** The same of a student whom an employee looks at. */
export const getAttendanceStudent = async (academicyearid: Id, date: string, studentid: Id) =>
  readList<AttendanceMonthReply>(resolveRoute('leaves.attendanceStudent'), {
    academicyearid,
    date,
    studentid,
  });

/** The periods of all days of a month, which any of its days names: "05-03-2024". */
export const fetchStudentSubjectAttendance = async (academicyearid: Id, date: string) =>
  readList<SubjectAttendanceReply>(resolveRoute('studentAttendance.SubjectWiseAttendance'), {
    academicyearid,
    date,
  });

export const fetchStudentSubjectAttendanceStudent = async (
  academicyearid: Id,
  date: string,
  studentid: Id,
) =>
  readList<SubjectAttendanceReply>(resolveRoute('studentAttendance.SubjectWiseAttendanceStudent'), {
    academicyearid,
    date,
    studentid,
  });
