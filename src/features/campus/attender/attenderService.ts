import type {AttendersReply} from '@/contract/campus';
import {readList} from '@/services/http/readList';
import {resolveRoute} from '@/services/http/resolveRoute';

export const fetchAttender = async () =>
  readList<AttendersReply>(resolveRoute('attender.getAttenderData'));
