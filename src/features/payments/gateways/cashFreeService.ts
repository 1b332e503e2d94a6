import {record, reply, text} from '@/contract/kinds';
import {apiClient} from '@/services/http/apiClient';
import {resolveRoute} from '@/services/http/resolveRoute';

export const fetchPaymentCashFree = async (body: Record<string, unknown>) =>
  apiClient.post(resolveRoute('paymentApi.cashFree'), reply(record({payment_link: text})), body);
