import {schoolAttendanceReply} from '@/contract/admin';
import {apiClient} from '@/services/http/apiClient';
import {resolveRoute} from '@/services/http/resolveRoute';

/** The whole school on a day, "DD-MM-YYYY". */
export const studentCountServices = async (body: {date: string}) =>
  apiClient.ask(
    resolveRoute('adminStudentAttendance.studentAttendanceCount'),
    schoolAttendanceReply,
    body,
  );
