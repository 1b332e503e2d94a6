/*
 * Plays the payment gateways of a demo school, so that an order can be paid or declined without
 * real money. The table at the end hands a call to its handler by path, and gateway calls are
 * split further by code and step. Handlers that take an order check key, amount or fields against
 * the stored order; page handlers show it with its faults and two buttons. The form posts to the
 * end step, which changes the order's state and redirects to the closing page. SDK pages post
 * there too, but then pass a prepared answer to the window around them.
 */
import type {OutsideCall} from '../core/endpoints';
import {HERE} from '../core/files';
import {findOrder, inPaise, settleOrder, type Order} from '../core/orders';
import {Page, PlainText, Redirect} from '../core/replies';
import {refuse} from '../core/request';
import {digest, encrypt} from '../core/seals';
import {accounts, type Account} from '../data/gateways';
import {faultsOf, looks} from '../core/gatewayChecks';

const page = (title: string, body: string) =>
  new Page(`<!doctype html><html lang="en"><meta charset="utf-8">
<meta name="viewport" content="width=device-width"><title>${title}</title>
<style>body{font:17px/1.5 sans-serif;margin:1.5em;color:#0f2641}b{font-size:1.6em}li{color:#c00}
button{font:inherit;font-weight:bold;width:100%;margin-top:1em;padding:.7em;border:0;border-radius:8px;background:#00b2f4;color:#fff}
button[value=declined]{background:#e6eaf0;color:#0f2641}</style><body>${body}`);

/**
 * Turns the four signs into numeric references in one pass, so that "<" becomes "&#60;" and the
 * new "&" is not replaced again. Single quotes stay as they are, so put the result into text or
 * double-quoted attributes.
 */
const safe = (text: string) => text.replace(/[&<>"]/g, sign => `&#${sign.charCodeAt(0)};`);

/** What a payer sees at every gateway. */
const paymentPage = (account: Account, order: Order | undefined, faults: readonly string[]) =>
  page(
    account.name,
    `<p>Demo page in place of ${account.name}. No money moves.</p>
<p>Order ${safe(order?.id ?? 'unknown')}<br><b>Rs. ${order ? (order.paise / 100).toFixed(2) : '?'}</b></p>
<ul>${faults.map(fault => `<li>${safe(fault)}</li>`).join('')}</ul>
<form method="post" action="${HERE}/gateway/end"><input type="hidden" name="order" value="${safe(order?.id ?? '')}">
<button name="state" value="paid">Pay</button><button name="state" value="declined">Decline</button></form>`,
  );

/** The same for the two SDKs: it hands its answer to the app that shows it. */
const sdkPage = (name: string, order: Order | undefined, answers: Record<string, unknown>) =>
  page(
    name,
    `<p>Demo page in place of ${name}'s SDK. No money moves.</p>
<p>Order ${safe(order?.id ?? 'unknown')}<br><b>Rs. ${order ? (order.paise / 100).toFixed(2) : '?'}</b></p>
<button value="paid">Pay</button><button value="declined">Decline</button>
<button value="unclear">Pay and lose the answer</button>
<script>const answers = ${JSON.stringify(answers).replaceAll('<', '\\u003c')};
document.querySelectorAll('button').forEach(button => button.onclick = async () => {
  const body = new URLSearchParams({order: ${JSON.stringify(order?.id ?? '')}, state: button.value, sdk: 1});
  await fetch('/gateway/end', {method: 'POST', body});
  parent.postMessage(answers[button.value], '*');
});</script>`,
  );

/**
 * Only an open order changes. A second post, for instance after the payer goes back in the
 * browser, leaves the first outcome standing.
 */
const end = ({schools, fields}: OutsideCall) => {
  const order = findOrder(schools, fields.order) ?? refuse(404, 'No such order');
  if (order.state === 'open') {
    // Whatever is not "declined" counts as paid, also the "unclear" of the SDK pages: the order is
    // then paid although the app gets an answer that does not say so.
    order.state = fields.state === 'declined' ? 'declined' : 'paid';
    // Of an SDK's payments the school knows nothing until the app reports them.
    if (order.state === 'paid' && !fields.sdk) {
      settleOrder(order);
    }
  }
  // The stored state decides, not the posted one, so posting "declined" for an order that is
  // already paid still leads to the page for "paid".
  return new Redirect(`${HERE}/gateway/back?state=${order.state}`);
};

const back = ({query}: OutsideCall) =>
  query.state === 'paid'
    ? page(
        'Paid',
        '<b>Payment received</b><p>Your receipt is among the fee receipts of the app.</p>',
      )
    : page(
        'Declined',
        '<b>Payment declined</b><p>Nothing was paid. You can try again in the app.</p>',
      );

/**
 * Expects "user:password" as HTTP Basic authentication has it. A gateway that knows just one key
 * still needs the colon at its end, as in juspayOrder.
 */
const basic = (key: string) => `Basic ${Buffer.from(key).toString('base64')}`;
/**
 * Only the account's side is lowercased, so the code must come in lower case. The "!" hides that
 * an unknown code gives undefined, which atGateway relies on when it refuses with 404.
 */
const accountOf = (code: string) => accounts.find(each => each.code.toLowerCase() === code)!;

/**
 * Takes the amount in paise: an order of Rs. 12.50 must come as 1250.
 */
const razorpayOrder = ({schools, fields, authorization}: OutsideCall) => {
  const {key, secret} = accountOf('razor_pay').fields;
  const order = findOrder(schools, fields.receipt);
  // For an unknown receipt the right side of the amount check is undefined, which no number
  // equals, so order is certain to exist where its id is read below. The field names are joined as
  // they arrive, so their order counts as well.
  const isRight =
    authorization === basic(`${String(key)}:${String(secret)}`) &&
    Number(fields.amount) === order?.paise &&
    Object.keys(fields).join() === 'amount,currency,payment_capture,receipt';
  return isRight
    ? {id: `order_${order.id}`, status: 'created'}
    : {error: {code: 'BAD_REQUEST_ERROR', description: 'The order or its signature is wrong.'}};
};

const razorpayPage = ({schools, fields}: OutsideCall) => {
  // Undoes the "order_" that razorpayOrder puts before the id.
  const order = findOrder(schools, String(fields.order_id).replace('order_', ''));
  return paymentPage(accountOf('razor_pay'), order, faultsOf('razor_pay', fields, order));
};

/**
 * Pages by gateway code, reached through the step "kit". The app passes its order as JSON in the
 * query, and the three answers are prepared here, before any button is pressed.
 */
const sdks: Record<string, (call: OutsideCall) => Page> = {
  razorpay: ({schools, query}) => {
    const asked = JSON.parse(query.order ?? '{}') as {order_id?: string; amount?: number};
    const order = findOrder(schools, asked.order_id?.replace('order_', ''));
    // When the amount differs from the order's paise, the page gets no order and shows "unknown"
    // and "?" in place of the id and the sum.
    return sdkPage('Razorpay', order?.paise === asked.amount ? order : undefined, {
      paid: {
        result: {razorpay_payment_id: `pay_${order?.id}`, razorpay_order_id: asked.order_id},
      },
      declined: {refusal: {code: 2, description: 'Payment cancelled by the payer'}},
      unclear: {refusal: {code: 5, description: 'The answer could not be read'}},
    });
  },
  paytm: ({schools, query}) => {
    const asked = JSON.parse(query.order ?? '{}') as {orderId?: string; token?: string};
    const order = findOrder(schools, asked.orderId);
    // Shared by the three answers, which differ in code and status. The amount is in rupees with
    // two decimals, so 125050 paise give "1250.50"; the time is UTC, cut after the seconds.
    const facts = {
      ORDERID: order?.id,
      TXNAMOUNT: ((order?.paise ?? 0) / 100).toFixed(2),
      TXNDATE: new Date().toISOString().slice(0, 19).replace('T', ' '),
    };
    // The order is shown only if the token was made from its id. Here a cancelled payment is a
    // result with a failed status, while Razorpay's page reports it as a refusal.
    return sdkPage('Paytm', asked.token === `token-${order?.id}` ? order : undefined, {
      paid: {result: {...facts, RESPCODE: '01', STATUS: 'TXN_SUCCESS', RESPMSG: 'Txn Success'}},
      declined: {
        result: {
          ...facts,
          RESPCODE: '141',
          STATUS: 'TXN_FAILURE',
          RESPMSG: 'Cancelled by the payer',
        },
      },
      unclear: {result: {...facts, RESPCODE: '402', STATUS: 'PENDING'}},
    });
  },
};

/** JusPay takes an order first and answers with the address of its page. */
const juspayOrder = ({schools, query, authorization}: OutsideCall) => {
  const {api_key} = accountOf('jus_pay').fields;
  const order = findOrder(schools, query.order_id);
  // The password is empty, hence the bare colon after the key. The amount comes from the query and
  // is converted first, since orders are kept in paise.
  return authorization === basic(`${String(api_key)}:`) && inPaise(query.amount) === order?.paise
    ? {
        status: 'CREATED',
        payment_links: {mobile: `${HERE}/gateway/jus_pay?order=${order.id}`},
      }
    : {status: 'ERROR'};
};

const easebuzzOrder = ({schools, fields}: OutsideCall) => {
  const order = findOrder(schools, fields.txnid);
  // One fault is enough for status 0. Otherwise the transaction id goes back as data.
  return faultsOf('ease_buzz', fields, order).length
    ? {status: 0}
    : {status: 1, data: fields.txnid};
};

const atGateway = (call: OutsideCall) => {
  // The first part, "gateway", is skipped: "gateway/razor_pay/orders" gives the code "razor_pay"
  // and the step "orders", while "gateway/end" leaves the step empty.
  const [, code = '', step = '', token = ''] = call.path.split('/');
  const special: Record<string, (asked: OutsideCall) => unknown> = {
    end,
    back,
    'razor_pay/orders': razorpayOrder,
    'jus_pay/orders': juspayOrder,
    'ease_buzz/payment': easebuzzOrder,
  };
  // Special steps come first, then the SDK pages. Any other step yields nothing here and falls
  // through to the common payment page.
  const answer = special[step ? `${code}/${step}` : code] ?? (step === 'kit' && sdks[code]);
  if (answer) {
    return answer(call);
  }
  const account = accountOf(code) ?? refuse(404, 'No such gateway');
  // Later entries win: posted fields over the query, and an order id in the path over both.
  // Without one, the empty token adds nothing and a given "order" stays.
  const given = {...call.query, ...call.fields, ...(token && {order: token})};
  const {fields, reference} = looks(account, given);
  const order = findOrder(call.schools, reference);
  return paymentPage(account, order, faultsOf(code, fields, order));
};

/** What stands outside of every school: the gateways, and two services that seal requests for them. */
export const outside: Record<string, (call: OutsideCall) => unknown> = {
  gateway: atGateway,
  v1: razorpayPage,
  'mobile/BilldeskHashKey': ({query}) => {
    // The values are encoded and joined in the order of the query, and the digest covers that very
    // text: "1" and "x y" give "1|x%20y|" and then the digest. Another order of parameters gives
    // another digest.
    const text = Object.values(query).map(encodeURIComponent).join('|');
    return new PlainText(`${text}|${digest('sha256', text)}`);
  },
  'api/studentfee/getAESEncryptCCAvanue': ({fields}) => ({
    data: {value: encrypt(String(fields.input), String(fields.key))},
  }),
};
