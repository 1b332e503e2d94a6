import type {StudentPtmReply} from '@/contract/progress';
import {readList} from '@/services/http/readList';
import {resolveRoute} from '@/services/http/resolveRoute';

/** The meetings of the signed-in account: its token says whose. */
export const fetchStudentPtm = async () =>
  readList<StudentPtmReply>(resolveRoute('studentPtm.index'));
