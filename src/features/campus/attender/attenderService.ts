import {attendersReply} from '@/contract/campus';
import {apiClient} from '@/services/http/apiClient';
import {resolveRoute} from '@/services/http/resolveRoute';

export const fetchAttender = async () =>
  apiClient.get(resolveRoute('attender.getAttenderData'), attendersReply);
