import type {SmsHistoryReply} from '@/contract/messages';
import {apiClient} from '@/services/http/apiClient';
import {resolveRoute} from '@/services/http/resolveRoute';

export const fetchSmsHistory = async () =>
  apiClient.get<SmsHistoryReply>(resolveRoute('smshistory.getSmsHistory'));
