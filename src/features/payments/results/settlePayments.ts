import {mayInterrupt} from '@/navigation/heldPages';
import {showDialog} from '@/platform/alert';
import {isCurrentSession, sessionContext} from '@/services/http/apiClient';
import {RequestFailure, type Context} from '@/services/http/createClient';
import {forgetPayment, noteTold, type UnsettledPayment} from '@/Store/unsettledPayments';

import {doubtAbout, paymentsInDoubt} from './paymentsInDoubt';
import {sendReport} from './reportPayment';

const day = 24 * 60 * 60 * 1000;

/**
 * What a school has not confirmed in thirty days, its gateway has refused. Of a payment on a web page it confirms
 * nothing to the app, but a week later its receipt is there, or the bank has given the money back.
 */
const longest = ({isOnPage}: UnsettledPayment) => (isOnPage ? 7 : 30) * day;

/** No connection, an ended session, or a proxy in place of the school. */
const isUnanswered = (failure: unknown) =>
  failure instanceof RequestFailure &&
  (!failure.status || failure.status === 401 || failure.status > 500);

/** What the school says to a payment. It can't confirm one whose SDK gave no result. */
const askSchool = async ({ORDER_ID, report}: UnsettledPayment, session: Context) => {
  if (!report) {
    return 'not confirmed';
  }
  try {
    await sendReport(ORDER_ID, report, session);
    return 'confirmed';
  } catch (failure) {
    return isUnanswered(failure) ? 'no answer' : 'not confirmed';
  }
};

/**
 * Asks the school about each payment in doubt. What it confirms is settled, and what gets no answer is asked
 * again the next time. Of what it doesn't confirm the payer is told once, of a payment on a web page only
 * before the next one; after some time it is forgotten.
 */
export const settlePayments = async () => {
  const session = sessionContext();
  const settle = async (payment: UnsettledPayment) => {
    if ((await askSchool(payment, session)) !== 'not confirmed') {
      return;
    }
    if (Date.now() - payment.since > longest(payment)) {
      await forgetPayment(payment);
    } else if (
      !payment.isOnPage &&
      mayInterrupt() &&
      isCurrentSession(session) &&
      (await noteTold(payment))
    ) {
      showDialog(doubtAbout([payment]));
    }
  };
  await Promise.all((await paymentsInDoubt()).map(settle));
};
