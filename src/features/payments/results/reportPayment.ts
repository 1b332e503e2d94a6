import type {KitPayment} from '@/contract/payments';
import {sessionContext} from '@/services/http/apiClient';
import {joined} from '@/services/http/createClient';
import type {FormPart} from '@/services/http/uploadForm';

import {feeUpdate} from '../feesService';

/** What goes to the school: Paytm's own fields, or the kit's whole answer. */
const partsOf = (payment: KitPayment): FormPart[] =>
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

/**
 * Tells the school what a kit has answered until the school knows the payment, and gives the address
 * of its receipt, if it has one. It goes on when its page has closed and when another child is
 * signed in: always to the school and in the name of the account that has paid.
 */
export const reportPayment = async (payment: KitPayment) => {
  const {session = sessionContext()} = payment;
  for (let posts = 1; ; posts++) {
    const data = (await feeUpdate(partsOf(payment), session))?.data;
    if (data?.status === 'Success') {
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
