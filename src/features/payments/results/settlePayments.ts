import {mayInterrupt} from '@/navigation/heldPages';
import {showAlert} from '@/platform/alert';
import {sessionContext} from '@/services/http/apiClient';
import {RequestFailure, type Context} from '@/services/http/createClient';
import {forgetPayment, noteTold, type UnsettledPayment} from '@/Store/unsettledPayments';

import {doubtAbout, paymentsInDoubt} from './paymentsInDoubt';
import {sendReport} from './reportPayment';

/** What a school has not confirmed in thirty days, its gateway has refused. */
const longest = 30 * 24 * 60 * 60 * 1000;

/** Without an answer from the school the next attempt tells more. */
const isUnanswered = (failure: unknown) =>
  failure instanceof RequestFailure && (!failure.status || failure.status === 401);

const staysInDoubt = async ({ORDER_ID, report}: UnsettledPayment, session: Context) => {
  if (!report) {
    return true; // the kit gave no result, so there is nothing that the school could confirm
  }
  try {
    await sendReport(ORDER_ID, report, session);
    return false;
  } catch (failure) {
    return !isUnanswered(failure);
  }
};

/** The school hears of each payment that it has not confirmed; of what stays in doubt, the payer, once. */
export const settlePayments = async () => {
  const session = sessionContext();
  const settle = async (payment: UnsettledPayment) => {
    if (!(await staysInDoubt(payment, session))) {
      return;
    }
    if (Date.now() - payment.since > longest) {
      await forgetPayment(payment);
    } else if (mayInterrupt() && (await noteTold(payment))) {
      showAlert(doubtAbout([payment]));
    }
  };
  await Promise.all((await paymentsInDoubt()).map(settle));
};
