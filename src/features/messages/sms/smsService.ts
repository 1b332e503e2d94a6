import {smsHistoryReply} from '@/contract/messages';
import {apiClient} from '@/services/http/apiClient';
import {resolveRoute} from '@/services/http/resolveRoute';

export const fetchSmsHistory = async () =>
  apiClient.get(resolveRoute('smshistory.getSmsHistory'), smsHistoryReply);
