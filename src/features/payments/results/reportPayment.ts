import type {Id} from '@/contract/common';
import type {KitPayment} from '@/contract/payments';
import {sessionContext} from '@/services/http/apiClient';
import {joined, type Context} from '@/services/http/createClient';
import {forgetPayment, type UnsettledPayment} from '@/Store/unsettledPayments';

import {feeUpdate} from '../feesService';

type Report = NonNullable<UnsettledPayment['report']>;

/** What goes to the school: Paytm's own fields, or the kit's whole answer. */
export const reportOf = (payment: KitPayment): Report =>
  String(payment.payment_verify) === '1'
    ? [
        ['ORDERID', payment.ORDER_ID ?? ''],
        ['RESPCODE', payment.RESPCODE ?? ''],
        ['TXNAMOUNT', payment.TXNAMOUNT ?? ''],
        ['payment_verify', '1'],
      ]
    : [
        ['ORDERID', payment.ORDER_ID ?? ''],
        ['response', JSON.stringify(payment.responseData) ?? ''],
      ];

const mostPosts = 3;
const pause = 10_000;

export const unconfirmed = ({ORDER_ID = ''}: KitPayment) =>
  `Some error occured at the payment gateway end. Please check the payment status after some time. Your Order Reference No. ${ORDER_ID}`;

/** Posts a report until the school knows the payment, and gives the address of its receipt, if it has one. */
export const sendReport = async (ORDER_ID: Id, report: Report, session: Context) => {
  for (let posts = 1; ; posts++) {
    const data = (await feeUpdate(report, session))?.data;
    if (data?.status === 'Success') {
      await forgetPayment({domain: session.domain, ORDER_ID});
      const {redirect_path: path} = data;
      return {receipt: path ? joined(session.domain, path) : undefined};
    }
    if (!data || posts === mostPosts) {
      break;
    }
    await new Promise(resolve => setTimeout(resolve, pause));
  }
  throw new Error('The school has not confirmed the payment');
};

/**
 * Tells the school what a kit has answered. It goes on when its page has closed and when another child
 * is signed in: always to the school and in the name of the account that has paid.
 */
export const reportPayment = (payment: KitPayment) => {
  const {session = sessionContext(), ORDER_ID = ''} = payment;
  return sendReport(ORDER_ID, reportOf(payment), session);
};
