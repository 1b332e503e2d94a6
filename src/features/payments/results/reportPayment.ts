import type {KitPayment} from '@/contract/payments';
import {isCurrentSession, sessionContext} from '@/services/http/apiClient';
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

/**
 * Tells the school what a kit has answered until the school knows the payment, and gives the path of
 * its receipt. It goes on when its page has closed, as long as the same account is signed in.
 */
export const reportPayment = async (payment: KitPayment) => {
  const account = sessionContext();
  for (let posts = 1; isCurrentSession(account); posts++) {
    const {status, redirect_path = ''} = (await feeUpdate(partsOf(payment)))?.data ?? {};
    if (status === 'Success') {
      return {path: redirect_path};
    }
    if (status === undefined || posts === mostPosts) {
      break;
    }
    await new Promise(resolve => setTimeout(resolve, pause));
  }
  throw new Error('The school has not confirmed the payment');
};
