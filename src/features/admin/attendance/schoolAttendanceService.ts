import type {SchoolAttendanceReply} from '@/contract/admin';
import {untyped} from '@/contract/untyped';
import {apiClient} from '@/services/http/apiClient';
import {resolveRoute} from '@/services/http/resolveRoute';

/** The whole school on a day, "DD-MM-YYYY". */
export const studentCountServices = async (body: {date: string}) =>
  apiClient.ask(
    resolveRoute('adminStudentAttendance.studentAttendanceCount'),
    untyped<SchoolAttendanceReply>(),
    body,
  );
