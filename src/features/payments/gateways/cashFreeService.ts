import {untyped} from '@/contract/untyped';
import type {ApiReply} from '@/contract/common';
import {apiClient} from '@/services/http/apiClient';
import {resolveRoute} from '@/services/http/resolveRoute';

export const fetchPaymentCashFree = async (body: Record<string, unknown>) =>
  apiClient.post(
    resolveRoute('paymentApi.cashFree'),
    untyped<ApiReply<{payment_link?: string}>>(),
    body,
  );
