import {studentPtmReply} from '@/contract/meetings';
import {apiClient} from '@/services/http/apiClient';
import {resolveRoute} from '@/services/http/resolveRoute';

/** The meetings of the signed-in account: its token says whose. */
export const fetchStudentPtm = async () =>
  apiClient.get(resolveRoute('studentPtm.index'), studentPtmReply);
