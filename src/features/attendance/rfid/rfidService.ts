import {rfidPunchReply} from '@/contract/attendance';
import type {Id} from '@/contract/common';
import {apiClient} from '@/services/http/apiClient';
import {resolveRoute} from '@/services/http/resolveRoute';

export const StudentRfidAttendanceList = async (
  studentid: Id,
  academicyearid: Id,
  studentprofileid: Id,
  fromdate: string,
  todate: string,
) =>
  apiClient.get(resolveRoute('studentRfidAttendance.studentRfidAttendanceList'), rfidPunchReply, {
    studentid,
    academicyearid,
    studentprofileid,
    fromdate,
    todate,
  });
