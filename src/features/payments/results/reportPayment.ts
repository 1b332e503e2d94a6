import type {Id} from '@/contract/common';
import type {SdkPayment} from '@/contract/payments';
import {sameId} from '@/lib/sameId';
import {container} from '@/navigation/container';
import {showToast} from '@/platform/toast';
import {isCurrentSession, sessionContext} from '@/services/http/apiClient';
import {joined, type Context} from '@/services/http/createClient';
import {fees} from '@/Store/slices/fees';
import {store} from '@/Store/store';
import {forgetPayment, type UnsettledPayment} from '@/Store/unsettledPayments';

import {feeUpdate} from '../feesService';
import {checkFirst} from './paymentsInDoubt';

type Report = NonNullable<UnsettledPayment['report']>;

/** What goes to the school: Paytm's own fields, or the SDK's whole answer. */
export const reportOf = (payment: SdkPayment): Report =>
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

export const unconfirmed = ({ORDER_ID = ''}: SdkPayment) =>
  `Some error occured at the payment gateway end. Please check the payment status after some time. Your Order Reference No. ${ORDER_ID}\n${checkFirst}`;

/** Its own page shows the receipt; whoever has left that page reads it here. */
const tellConfirmed = (ORDER_ID: Id) => {
  const page = container.isReady() ? container.getCurrentRoute() : undefined;
  if (!sameId((page?.params as SdkPayment | undefined)?.ORDER_ID, ORDER_ID)) {
    const text = `Payment Successful! Your Order Reference No. ${ORDER_ID}`;
    showToast({text, kind: 'success'});
  }
};

/** Posts a report until the school knows the payment, and gives the address of its receipt, if it has one. */
const post = async (ORDER_ID: Id, report: Report, session: Context) => {
  for (let posts = 1; ; posts++) {
    const data = (await feeUpdate(report, session))?.data;
    if (data?.status === 'Success') {
      await forgetPayment({domain: session.domain, ORDER_ID});
      tellConfirmed(ORDER_ID);
      const {redirect_path: path} = data;
      return {receipt: path ? joined(session.domain, path) : undefined};
    }
    if (!data || posts === mostPosts) {
      throw new Error('The school has not confirmed the payment');
    }
    await new Promise(resolve => setTimeout(resolve, pause));
  }
};

/** The reports that are out or were confirmed. */
const reports = new Map<string, ReturnType<typeof post>>();

/**
 * Whoever asks for a report that is out already waits for it too. Each confirms the order to the fee pages
 * of its own session: the payer may have changed the child and be back, with a new one.
 */
export const sendReport = async (ORDER_ID: Id, report: Report, session: Context) => {
  const order = `${session.domain} ${ORDER_ID}`;
  const sent = reports.get(order) ?? post(ORDER_ID, report, session);
  reports.set(order, sent);
  sent.catch(() => reports.delete(order));
  const receipt = await sent;
  if (isCurrentSession(session)) {
    store.dispatch(fees.actions.confirmOrder(String(ORDER_ID)));
  }
  return receipt;
};

/**
 * Tells the school what an SDK has answered. It goes on when its page has closed and when another child
 * is signed in: always to the school and in the name of the account that has paid.
 */
export const reportPayment = (payment: SdkPayment) => {
  const {session = sessionContext(), ORDER_ID = ''} = payment;
  return sendReport(ORDER_ID, reportOf(payment), session);
};
