import {leaveRecordsReply} from '@/contract/leave';
import {apiClient} from '@/services/http/apiClient';
import {resolveRoute} from '@/services/http/resolveRoute';

/** The leaves of all staff; the phone chooses among them. */
export const allStaffLeaveRecord = async () =>
  apiClient.ask(resolveRoute('leaveRecord.adminAllStaffLeaveRecord'), leaveRecordsReply, {
    departmentId: '',
  });
