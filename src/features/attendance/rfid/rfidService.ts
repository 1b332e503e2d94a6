import type {RfidPunchReply} from '@/contract/attendance';
import type {Id} from '@/contract/common';
import {untyped} from '@/contract/untyped';
import {apiClient} from '@/services/http/apiClient';
import {resolveRoute} from '@/services/http/resolveRoute';

export const StudentRfidAttendanceList = async (
  studentid: Id,
  academicyearid: Id,
  studentprofileid: Id,
  fromdate: string,
  todate: string,
) =>
  apiClient.get(
    resolveRoute('studentRfidAttendance.studentRfidAttendanceList'),
    untyped<RfidPunchReply>(),
    {studentid, academicyearid, studentprofileid, fromdate, todate},
  );
