import type {RfidPunchReply} from '@/contract/attendance';
import type {Id} from '@/contract/common';
import {readList} from '@/services/http/readList';
import {resolveRoute} from '@/services/http/resolveRoute';

export const StudentRfidAttendanceList = async (
  studentid: Id,
  academicyearid: Id,
  studentprofileid: Id,
  fromdate: string,
  todate: string,
) =>
  readList<RfidPunchReply>(resolveRoute('studentRfidAttendance.studentRfidAttendanceList'), {
    studentid,
    academicyearid,
    studentprofileid,
    fromdate,
    todate,
  });
