import type {FileToSend} from '@/platform/formFile';
import type {ApiReply, Id} from '@/contract/common';
import type {
  EmployeeAttendanceReply,
  StaffAttendanceMonthReply,
  StaffAttendanceViewReply,
  StaffPunchRecord,
} from '@/contract/staffAttendance';
import {apiClient} from '@/services/http/apiClient';
import {RequestFailure, type Query} from '@/services/http/createClient';
import {resolveRoute, type EndpointKey} from '@/services/http/resolveRoute';
import {uploadForm} from '@/services/http/uploadForm';

/** An answer without what was asked for is none: it must not read as if nobody had come. */
const read = async <Reply extends ApiReply>(
  route: EndpointKey,
  query: Query,
  isWhole = (reply: Reply) => Boolean(reply.data),
) => {
  const path = resolveRoute(route);
  const reply = await apiClient.get<Reply>(path, {query});
  if (!isWhole(reply)) {
    throw new RequestFailure('GET', path, 200, reply);
  }
  return reply;
};

/** The employee's own month, asked for by its first day: "01-03-2026". */
export const fetchAttendanceDetails = async (date: string) =>
  read<StaffAttendanceMonthReply>('staffMyAttendance.index', {date}, ({data}) =>
    Boolean(data?.attendance_array),
  );

export const updateStaffAttendance = async (punch: StaffPunchRecord, photo: FileToSend) =>
  uploadForm(resolveRoute('staffMyAttendance.staffMarkAttendance'), [
    ['file', photo],
    ['attendancedata', JSON.stringify({data: [punch]})],
  ]);

/** The days of all whom the employee may view. */
export const fetchAttendenceAccess = async (employeeid: Id, todate: string, fromdate: string) =>
  read<StaffAttendanceViewReply>('attendanceAccess.index', {employeeid, fromdate, todate});

/** For administrators: the whole staff on a day. */
export const staffAttendanceList = async (date: string) =>
  read<EmployeeAttendanceReply>('adminStaffAttendance.staffAttendanceList', {date});
