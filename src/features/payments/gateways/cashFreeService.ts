import type {ApiReply} from '@/contract/common';
import {apiClient} from '@/services/http/apiClient';
import {resolveRoute} from '@/services/http/resolveRoute';

export const fetchPaymentCashFree = async (body: Record<string, unknown>) =>
  apiClient.post<ApiReply<{payment_link?: string}>>(resolveRoute('paymentApi.cashFree'), body);
