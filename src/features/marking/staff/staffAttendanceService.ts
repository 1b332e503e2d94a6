/*
 * Asks the server for attendance and sends clock-ins. Each function turns a route name into an
 * address and passes it on with the contract of the expected reply. The three reads go through
 * partOf, which is given a function that picks the data out of the reply; a month without its
 * attendance_array yields none.
 */
import {plainReply, type Id} from '@/contract/common';
import {
  employeeAttendanceReply,
  staffAttendanceMonthReply,
  staffAttendanceViewReply,
  type StaffPunchRecord,
} from '@/contract/staffAttendance';
import type {FileToSend} from '@/platform/formFile';
import {apiClient} from '@/services/http/apiClient';
import {partOf} from '@/services/http/partOf';
import {resolveRoute} from '@/services/http/resolveRoute';
import {uploadForm} from '@/services/http/uploadForm';

/** The employee's own month, asked for by its first day: "01-03-2026". */
export const fetchAttendanceDetails = async (date: string) =>
  partOf(
    apiClient.get(resolveRoute('staffMyAttendance.index'), staffAttendanceMonthReply, {
      date,
    }),
    ({data}) => data?.attendance_array && data,
  );

/**
 * Hands back the reply itself, not a part of it, because usePunch judges success by its success
 * and message fields. The punch travels as JSON text beside the photo, in a list of one.
 */
export const updateStaffAttendance = async (punch: StaffPunchRecord, photo: FileToSend) =>
  uploadForm(resolveRoute('staffMyAttendance.staffMarkAttendance'), plainReply, [
    ['file', photo],
    ['attendancedata', JSON.stringify({data: [punch]})],
  ]);

/** The days of all whom the employee may view. */
export const fetchAttendenceAccess = async (employeeid: Id, todate: string, fromdate: string) =>
  partOf(
    apiClient.get(resolveRoute('attendanceAccess.index'), staffAttendanceViewReply, {
      employeeid,
      fromdate,
      todate,
    }),
    ({data}) => data,
  );

/** For administrators: the whole staff on a day. */
export const staffAttendanceList = async (date: string) =>
  partOf(
    apiClient.get(
      resolveRoute('adminStaffAttendance.staffAttendanceList'),
      employeeAttendanceReply,
      {date},
    ),
    ({data}) => data,
  );
