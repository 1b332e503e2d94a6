import type {AttendersReply} from '@/contract/campus';
import {untyped} from '@/contract/untyped';
import {apiClient} from '@/services/http/apiClient';
import {resolveRoute} from '@/services/http/resolveRoute';

export const fetchAttender = async () =>
  apiClient.get(resolveRoute('attender.getAttenderData'), untyped<AttendersReply>());
