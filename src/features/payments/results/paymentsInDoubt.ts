import {formatDay} from '@/lib/dates';
import {sameId} from '@/lib/sameId';
import {sessionContext} from '@/services/http/apiClient';
import {studentOf} from '@/Store/people';
import {store} from '@/Store/store';
import {unsettledPayments, type UnsettledPayment} from '@/Store/unsettledPayments';

import {rupees} from '../cards/tones';

/** What was paid for the signed-in child, and the school has not confirmed. */
export const paymentsInDoubt = async () => {
  const {domain} = sessionContext();
  const {studentid} = studentOf(store.getState());
  const all = await unsettledPayments();
  return all.filter(each => each.domain === domain && sameId(each.studentid, studentid));
};

export const checkFirst = 'Check the payment status before you pay again.';

/** Names them, with what to do about them. */
export const doubtAbout = (payments: readonly UnsettledPayment[]) => ({
  title: 'Payment not confirmed',
  message: [
    ...payments.map(
      ({amount, since, ORDER_ID}) =>
        `${rupees(amount)} on ${formatDay(new Date(since))}\nOrder Reference No. ${ORDER_ID}`,
    ),
    checkFirst,
  ].join('\n'),
});
