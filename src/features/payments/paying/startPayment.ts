import {ShowAlert} from '@/components/popups/ShowAlert';
import type {FeeSelection} from '@/contract/fees';
import type {DashboardData} from '@/contract/home';
import type {BillingDetails, FeeInitReply, MerchantConfig, PaymentReply} from '@/contract/payments';
import {readJsonText} from '@/contract/readJsonText';
import {explain, NotSent, reasonOf, wentWrong} from '@/lib/failureText';
import {showDialog} from '@/platform/alert';
import {isCurrentSession, sessionContext} from '@/services/http/apiClient';
import {RequestFailure} from '@/services/http/createClient';
import {forgetPayment, noteTold, type UnsettledPayment} from '@/Store/unsettledPayments';

import {customFeeSubmit, feeinstallmentwise, feeSubmit} from '../feesService';
import {payUsingMerchant} from '../gateways/payUsingMerchant';
import {doubtAbout, paymentsInDoubt} from '../results/paymentsInDoubt';
import {openDuesOf} from '../selection/openDues';
import {customPayment, instalmentPayment, isAnyAmount} from './paymentRequest';

/** For whatever can't be read: its own message could quote the school's keys. */
const unreadable = 'fee init err  DEEDE5';

/** The alert keeps its text, with the reason under it. */
const notStarted = (text: string, reason?: string) =>
  new NotSent(reason ? `${text}\n${reason}` : text);

const checkRefusal = (reply: PaymentReply | undefined, text: string) => {
  if (reply?.success === false) {
    throw notStarted(text, reply.message);
  }
};

/** The school's answer to instalments; a notice in it ends the attempt. */
const startInstalments = async (...asked: Parameters<typeof instalmentPayment>) => {
  const reply = await feeSubmit(instalmentPayment(...asked)).catch((failure: unknown) => {
    throw notStarted(unreadable, reasonOf(failure));
  });
  const order: FeeInitReply = reply?.data ?? {};
  const {msg, error_msg} = order;
  if (msg || error_msg) {
    throw new NotSent(msg || JSON.stringify(error_msg));
  }
  checkRefusal(reply, unreadable);
  return order;
};

/** The school's answer to a free amount; it may warn and go on. */
const startAmount = async (...asked: Parameters<typeof customPayment>) => {
  const reply = await customFeeSubmit(customPayment(...asked)).catch((failure: unknown) => {
    const {kind, text} = explain(failure);
    throw new NotSent(JSON.stringify(text), kind);
  });
  const order: FeeInitReply = reply?.data ?? {};
  if (order.error_msg) {
    ShowAlert(JSON.stringify(order.error_msg));
  }
  checkRefusal(reply, wentWrong);
  if (!Object.keys(order).length) {
    throw new NotSent(wentWrong, 'fault');
  }
  return order;
};

/** What was chosen is not what is open now: the payer has to look at the fees again. */
export class FeesChanged extends NotSent {}

const noPayment = 'No payment was started.';

/** The page may have stood open for hours while somebody else has paid: the school is asked once more. */
const checkDues = async (selection: FeeSelection, student: Partial<DashboardData>) => {
  const {openDues, asks, academicyearid = ''} = selection;
  if (openDues === undefined) {
    return;
  }
  const {studentid = '', studentprofileid = ''} = student;
  const asked = {academicyearid, studentid, studentprofileid, ...asks};
  const reply = await feeinstallmentwise(asked).catch((failure: unknown) => {
    throw notStarted(noPayment, reasonOf(failure));
  });
  if (reply?.message !== 'Successfully') {
    throw notStarted(noPayment, wentWrong);
  }
  if (openDuesOf(reply.data ?? {}) !== openDues) {
    throw new FeesChanged(`${noPayment} The fees have changed: please check what is due now.`);
  }
};

/** Whoever has payments in doubt decides whether to pay again. */
const paysAgain = async (payments: readonly UnsettledPayment[]) => {
  const answer = await new Promise<boolean>(resolve =>
    showDialog({
      ...doubtAbout(payments),
      buttons: [
        {text: 'Cancel', style: 'cancel', onPress: () => resolve(false), isAwaited: true},
        {text: 'Pay Again', onPress: () => resolve(true), isAwaited: true},
      ],
    }),
  );
  await Promise.all(payments.map(noteTold));
  // What was confirmed while the question stood may be what is to be paid.
  const isSettled = (await paymentsInDoubt()).length < payments.length;
  return answer && !isSettled;
};

/** Starts a payment at the school and prepares it for the gateway that the school names. */
export const startPayment = async (
  selection: FeeSelection,
  student: Partial<DashboardData>,
  payer: BillingDetails,
) => {
  const session = sessionContext();
  const inDoubt = await paymentsInDoubt();
  if ((inDoubt.length && !(await paysAgain(inDoubt))) || !isCurrentSession(session)) {
    return undefined;
  }
  await checkDues(selection, student);
  if (!isCurrentSession(session)) {
    return undefined;
  }
  // Of a payment without a result the school can confirm nothing: the payer has decided about it.
  await Promise.all(inDoubt.filter(({report}) => !report).map(forgetPayment));
  const start = isAnyAmount(selection) ? startAmount : startInstalments;
  const order = await start(selection, student, payer);
  try {
    const config = readJsonText(order.marchantdetails ?? '') as MerchantConfig;
    return await payUsingMerchant({order, payer, student, config, session});
  } catch (error) {
    const isTold = error instanceof NotSent || error instanceof RequestFailure;
    throw isTold ? error : new NotSent(unreadable);
  }
};
