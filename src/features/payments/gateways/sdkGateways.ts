import {Platform} from 'react-native';

import type {PaytmAnswer, PaytmResult} from '@/contract/payments';
import {readJson, readJsonText} from '@/contract/readJsonText';
import {NotSent, wentWrong} from '@/lib/failureText';
import {hasWaitingRoute} from '@/navigation/container';
import {showDialog} from '@/platform/alert';
import {openPaytm, openRazorpay, type SdkRefusal} from '@/platform/paymentSdks';
import {askOutside, askOutsideJson} from '@/services/http/askOutside';
import {buildSettings} from '@/settings';
import {forgetPayment, keepPayment, noteTold} from '@/Store/unsettledPayments';
import {Colors} from '@/styling/variables';

import {checkFirst} from '../results/paymentsInDoubt';
import {reportOf} from '../results/reportPayment';
import {paise, type Field} from './formTexts';
import {needed} from './nextPage';
import {
  fieldsOf,
  recordOf,
  textOf,
  type Adapter,
  type Sdk,
  type NextPage,
  type Payment,
} from './payment';

type RazorpayOrder = {
  status?: string;
  id?: string;
  error?: {code?: unknown; description?: unknown};
};

const formOf = (fields: readonly Field[]) => {
  const form = new FormData();
  fields.forEach(([name, value]) => form.append(name, textOf(value)));
  return form;
};

/**
 * What an SDK says when no money has moved: the payment failed, was cancelled or never began. After
 * anything else it is in doubt.
 */
const notPaid =
  /^(TXN_FAILURE|failed|phone only)\b|payment[ _](processing |(was|is|has been) )?(failed|cancel)/i;

/** Android tells of a tapped notification after it has closed the checkout. */
const toldOfTap = () => new Promise<void>(resolve => setTimeout(resolve, 300));

/**
 * Android closes the checkout when a payer comes back to the app by a notification; by the app's icon
 * only where the app can sign in with Microsoft.
 */
const mayBeClosedByPhone = async () => {
  if (Platform.OS !== 'android') {
    return false;
  }
  await toldOfTap();
  return buildSettings.offersMicrosoftSignIn || hasWaitingRoute();
};

/**
 * Razorpay's SDK calls each payment cancelled that the payer leaves, also while the bank is still at it.
 * It names the payment then, on Android within the description, on iPhones beside it; not where Android
 * has closed it.
 */
const isUnderWay = async (refusal: SdkRefusal) => {
  const text = JSON.stringify(refusal);
  return /cancel/i.test(text) && (/payment_id\W+pay_/.test(text) || (await mayBeClosedByPhone()));
};

/** What the payer reads: on Android it may lie within a JSON text. */
const sentenceOf = (description: unknown) => {
  const text = textOf(description);
  const {error} = (readJson(text) ?? {}) as {error?: {description?: string}};
  return error?.description || text;
};

/** Notes that an SDK has ended without a result, and gives what the payer should know besides the reason. */
type Refuse = (refusal: SdkRefusal, isInDoubt?: boolean) => Promise<string>;

/** A payment is on record before its SDK opens: the phone may end the app behind the bank's page. */
const onRecord = (paid: Payment, open: (refuse: Refuse) => ReturnType<Sdk['open']>): Sdk => ({
  open: async () => {
    const payment = recordOf(paid);
    await keepPayment(payment);
    const next = await open(async ({code, description, message}, isInDoubt) => {
      if (!isInDoubt && notPaid.test([code, description, message].join(' '))) {
        await forgetPayment(payment);
        return '';
      }
      await noteTold(payment);
      return `\n${checkFirst}`;
    });
    if (next?.params && 'ORDER_ID' in next.params) {
      await keepPayment({...payment, report: reportOf(next.params)});
    }
    return next;
  },
});

const isOn = (value: unknown) => ['true', '1'].includes(textOf(value));

/** Through the gateway's own page, or through its SDK, as the school's account with it says. */
export const payUsingRazorPay: Adapter = async payment => {
  const {order, config} = payment;
  const m = fieldsOf(payment);
  const isPage = isOn(config.is_new);
  const headers = {Authorization: `Basic ${btoa(`${m('key')}:${m('secret')}`)}`};
  const amount = paise(order.TXN_AMOUNT);
  const receipt: Field[] = [
    ['amount', amount],
    ['currency', 'INR'],
    ['payment_capture', '1'],
    ['receipt', order.ORDER_ID],
  ];
  const opened = await askOutsideJson<RazorpayOrder>(m('status_api_link'), {
    anyStatus: true,
    ...(isPage
      ? {headers, body: formOf(receipt)}
      : {
          headers: {Accept: 'application/json', ...headers, 'Content-Type': 'application/json'},
          body: JSON.stringify(Object.fromEntries(receipt)),
        }),
  });
  if (opened.status !== 'created' || !opened.id) {
    if (!opened.error) {
      throw new NotSent(wentWrong, 'fault');
    }
    const {code, description} = opened.error;
    showDialog({title: textOf(code), message: textOf(description)});
    return undefined;
  }
  return isPage
    ? embeddedCheckout(payment, opened.id, headers)
    : onRecord(payment, refuse => nativeCheckout(payment, opened.id!, refuse));
};

const embeddedCheckout = async (
  payment: Payment,
  orderId: string,
  headers: Record<string, string>,
): Promise<NextPage> => {
  const {order, payer} = payment;
  const m = fieldsOf(payment);
  // The checkout stands on the host that takes the orders.
  const [host] = /^https?:\/\/[^/]+/.exec(m('status_api_link')) ?? [''];
  const htmlStr = await askOutside(`${host}/v1/checkout/embedded`, {
    headers,
    body: formOf([
      ['key_id', m('key')],
      ['order_id', orderId],
      ['amount', paise(order.TXN_AMOUNT)],
      ['name', payer.name],
      ['description', 'School fee'],
      ['prefill[email]', payer.email],
      ['prefill[contact]', payer.mobile],
      ['notes[transaction_id]', order.ORDER_ID],
      ['callback_url', m('callback_url')],
    ]),
  });
  return {route: 'razorWeb', params: {htmlStr, url: host}};
};

const nativeCheckout = async (
  payment: Payment,
  order_id: string,
  refuse: Refuse,
): Promise<NextPage | undefined> => {
  const {order, payer, session} = payment;
  try {
    const responseData = await openRazorpay({
      image: buildSettings.razorpayCheckoutLogoUrl,
      currency: 'INR',
      key: fieldsOf(payment)('key'),
      amount: paise(order.TXN_AMOUNT),
      name: payer.name,
      order_id,
      prefill: {email: payer.email, contact: payer.mobile, name: payer.name},
      theme: {color: Colors.themeNavyBlue},
    });
    return {
      route: 'RazorPayReceiptView',
      params: {responseData, ORDER_ID: order.ORDER_ID, session},
    };
  } catch (error) {
    const refusal = (error ?? {}) as SdkRefusal;
    const {code, description} = refusal;
    const advice = await refuse(refusal, await isUnderWay(refusal));
    const title = `Error: ${textOf(code)}`;
    const message = sentenceOf(description) + advice;
    const tellMore = () => showDialog({title, message});
    showDialog({message: `${title} | ${message}`, buttons: [{text: 'OK', onPress: tellMore}]});
    return undefined;
  }
};

/** Paytm knows these payments as failed. */
const failed = ['141', '1006'];

const readResult = (text: string) => {
  try {
    return readJsonText(text) as PaytmResult;
  } catch {
    return {RESPMSG: text};
  }
};

/**
 * The SDK for iPhones never rejects: it names how the payment has ended, and tells more in words or JSON.
 * On Android only words tell that a payer has left without a result.
 */
const readAnswer = ({response, statusReason = '', ...result}: PaytmAnswer): PaytmResult => {
  const answer = response === undefined ? result : {...result, ...readResult(response)};
  const end = statusReason || (answer.STATUS ? '' : textOf(answer.RESPMSG));
  if (/^failed$|cancel/i.test(end)) {
    throw Object.assign(new Error(answer.RESPMSG), {code: 'failed'});
  }
  return answer;
};

const chooseAgain: NextPage = {route: 'Feeinstallmentwise', params: undefined};

/** Tells what has happened; its button leads on. */
const told = (title: string, message: string) =>
  new Promise<NextPage>(resolve =>
    showDialog({
      title,
      message,
      buttons: [{text: 'OK', onPress: () => resolve(chooseAgain), isAwaited: true}],
    }),
  );

export const payUsingPaytm: Adapter = async payment => {
  const {order, payer, session} = payment;
  const m = fieldsOf(payment);
  const {body} = JSON.parse(order.paytm_token ?? '') as {body?: {txnToken?: string}};
  const orderId = textOf(order.ORDER_ID);
  const paytmOrder = {
    orderId,
    merchant: m('MID'),
    token: needed(body?.txnToken),
    amount: textOf(order.TXN_AMOUNT),
    callback: m('CALLBACK_URL').replace('vorn:orderid', () => orderId),
  };
  const open = async (refuse: Refuse): Promise<NextPage> => {
    let result: PaytmResult;
    try {
      result = readAnswer(await openPaytm(paytmOrder));
    } catch (error) {
      const {code, message = ''} = (error ?? {}) as SdkRefusal;
      const advice = await refuse({code, message});
      return told('Error!', `${JSON.stringify(message)}, Please try after some time${advice}`);
    }
    if (failed.includes(textOf(result.RESPCODE))) {
      await refuse({code: 'failed'});
      return told(textOf(result.STATUS), textOf(result.RESPMSG));
    }
    const {RESPCODE, TXNAMOUNT} = result;
    const {name, email, mobile} = payer;
    return {
      route: 'PaytmReceipt',
      params: {
        RESPCODE,
        TXNAMOUNT,
        payment_verify: '1',
        ORDER_ID: order.ORDER_ID,
        // A page that was left halfway names neither.
        DATA: {ORDERID: order.ORDER_ID, TXNAMOUNT: order.TXN_AMOUNT, ...result},
        name,
        email,
        mobile,
        session,
      },
    };
  };
  return onRecord(payment, open);
};
