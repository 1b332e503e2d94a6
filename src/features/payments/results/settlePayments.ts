import {sameId} from '@/components/text/sameId';
import {showAlert} from '@/platform/alert';
import {showToast} from '@/platform/toast';
import {sessionContext} from '@/services/http/apiClient';
import {RequestFailure, type Context} from '@/services/http/createClient';
import {studentOf} from '@/Store/people';
import {store} from '@/Store/store';
import {
  appStart,
  forgetPayment,
  keepPayment,
  unsettledPayments,
  type UnsettledPayment,
} from '@/Store/unsettledPayments';

import {sendReport} from './reportPayment';

/** What a school has not confirmed in thirty days, its gateway has refused. */
const longest = 30 * 24 * 60 * 60 * 1000;

/** Without an answer from the school the next attempt tells more. */
const isUnanswered = (failure: unknown) =>
  failure instanceof RequestFailure && (!failure.status || failure.status === 401);

type Outcome = 'confirmed' | 'doubtful' | 'unanswered';

const report = async (payment: UnsettledPayment, session: Context): Promise<Outcome> => {
  if (!payment.report) {
    return 'doubtful';
  }
  try {
    await sendReport(payment.ORDER_ID, payment.report, session);
    return 'confirmed';
  } catch (failure) {
    return isUnanswered(failure) ? 'unanswered' : 'doubtful';
  }
};

const references = (payments: readonly UnsettledPayment[]) =>
  `Your Order Reference No. ${payments.map(({ORDER_ID}) => ORDER_ID).join(', ')}`;

/** There is nothing to report of a payment whose kit has never answered: telling is all. */
const noteTold = (payment: UnsettledPayment) =>
  payment.report ? keepPayment({...payment, isTold: true}) : forgetPayment(payment);

const settle = async () => {
  const session = sessionContext();
  const {studentid} = studentOf(store.getState());
  const all = await unsettledPayments();
  const own = all.filter(
    payment =>
      payment.domain === session.domain &&
      sameId(payment.studentid, studentid) &&
      (payment.report || payment.since < appStart),
  );
  const outcomes = await Promise.all(own.map(payment => report(payment, session)));
  const endedAs = (outcome: Outcome) => own.filter((_, at) => outcomes[at] === outcome);

  const confirmed = endedAs('confirmed');
  if (confirmed.length) {
    showToast({text: `Payment Successful! ${references(confirmed)}`, kind: 'success'});
  }
  const doubtful = endedAs('doubtful');
  const untold = doubtful.filter(({isTold}) => !isTold);
  if (untold.length) {
    const message = `Please check the payment status before you pay again. ${references(untold)}`;
    await new Promise<void>(resolve =>
      showAlert({
        title: 'Payment not confirmed',
        message,
        buttons: [{text: 'OK', onPress: resolve, isAwaited: true}],
      }),
    );
    await Promise.all(untold.map(noteTold));
  }
  const isOver = ({since, isTold}: UnsettledPayment) => isTold && Date.now() - since > longest;
  await Promise.all(doubtful.filter(isOver).map(forgetPayment));
};

let last = Promise.resolve();

/** Reports what the signed-in account has paid and the school does not know, and tells what stays in doubt. */
export const settlePayments = () => (last = last.then(settle, settle));
