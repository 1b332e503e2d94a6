/*
 * Takes a fee payment from its start to the receipt and answers the requests that prepare it for
 * different gateways. settlementOf works out the amount in paise and how it would be spread over
 * the fees; start stores both in an order without settling anything. confirm later finds that
 * order by its id and settles it once it is paid and has been reported often enough. Orders are
 * kept per school, and the receipt page reads from the same list.
 */
import type {ApiReply} from '../../src/contract/common';
import type {FeeUpdateReply, PaymentReply} from '../../src/contract/payments';
import {
  done,
  filled,
  required,
  type Call,
  type Endpoints,
  type StudentCall,
} from '../core/endpoints';
import {HERE} from '../core/files';
import {ledgersOf} from '../core/ledger';
import {
  findOrder,
  inPaise,
  ordersOf,
  settleAmount,
  settleOrder,
  settleParts,
  type Order,
} from '../core/orders';
import {Page} from '../core/replies';
import {refuse} from '../core/request';
import {digest, encrypt} from '../core/seals';
import {accounts, usualAccount} from '../data/gateways';

/** What the payment is for, as far as the school can make sense of it. */
const settlementOf = ({student, fields}: StudentCall, by: string) => {
  // A request with feedata pays a free amount, which settleAmount spreads over the student's
  // ledgers. Otherwise the year, the total and the chosen component periods decide.
  const custom = fields.feedata as {paid_amt?: unknown} | undefined;
  if (custom) {
    // It names no year.
    const paise = inPaise(filled(custom, 'paid_amt'));
    return {paise, settle: settleAmount(ledgersOf(student), paise, by)};
  }
  // Reversed so that the slice starting at the chosen year holds that ledger first and then the
  // ones that come before it in ledgersOf.
  const ledgers = ledgersOf(student).toReversed();
  const year = filled(fields, 'academicyearid');
  const [ledger, ...older] = ledgers.slice(
    ledgers.findIndex(each => String(each.year.id) === year),
  );
  const paise = inPaise(filled(fields, 'totalamount'));
  const ids = required(fields, 'componentperiodids').split(',');
  // Without a ledger there is nothing to settle, and start answers with a message instead of
  // making an order.
  return {paise, settle: ledger && settleParts([ledger, ...older], ids, paise, by)};
};

const start = (call: StudentCall): PaymentReply => {
  const {school, student, fields} = call;
  filled(fields, 'device_type');
  const pupil = (student.studentprofileid - 1) % 100;
  // A marchant_id that is missing or unknown falls back to the usual account for this pupil's
  // place.
  const account =
    accounts.find(({id}) => String(id) === String(fields.marchant_id)) ?? usualAccount(pupil);
  const {paise, settle} = settlementOf(call, account.name);
  // Written as a negation so that NaN is turned away together with 0 and negative amounts.
  if (!settle || !(paise > 0)) {
    return {...done, data: {msg: 'The amount does not match the chosen fees.'}};
  }
  const orders = ordersOf(school);
  // The first order of a school gets 0001 and the twelfth 0012. It counts the orders so far, so it
  // has to be taken before the push, and orders must not be removed.
  const number = String(orders.length + 1).padStart(4, '0');
  const order: Order = {
    id: `${school.facts.prefix}${student.studentid}${number}`,
    transaction: `T${student.studentprofileid}${number}`,
    customer: `C${student.studentid}`,
    ...{student, account, paise, state: 'open', reports: 0, settle},
  };
  // From here on the length includes this order: the first one has length 1, which is odd, and so
  // gets its amount as text. For 10500050 paise the second would get the number 105000.5.
  orders.push(order);
  // The gateway's settings are sent as JSON text inside the reply, not as an object.
  const config = JSON.stringify({marchantcompany: account.code, ...account.fields});
  return {
    ...done,
    data: {
      // One gateway's account is stored with a stray backslash.
      marchantdetails: account.code === 'ccavenue' ? `\\${config}` : config,
      ORDER_ID: order.id,
      // Every other one as "1,05,000.50".
      TXN_AMOUNT:
        orders.length % 2
          ? (paise / 100).toLocaleString('en-IN', {minimumFractionDigits: 2})
          : paise / 100,
      CUST_ID: order.customer,
      transactionno: order.transaction,
      ...(account.code === 'paytm' && {
        paytm_token: JSON.stringify({body: {txnToken: `token-${order.id}`}}),
      }),
    },
  };
};

/** Razorpay's payments are confirmed at the first report, Paytm's at the second. */
const confirm = ({school, fields, names}: StudentCall): FeeUpdateReply => {
  const order = findOrder([school], filled(fields, 'ORDERID')) ?? refuse(400, 'No such order');
  const isPaytm = String(fields.payment_verify) === '1';
  // The names of the sent fields are joined and compared, so their order counts as well as their
  // presence.
  const expected = isPaytm ? 'ORDERID,RESPCODE,TXNAMOUNT,payment_verify' : 'ORDERID,response';
  if (names.join() !== expected) {
    refuse(400, `The report must hold ${expected}`);
  }
  // Counted even if the payment is still pending, since that is how a second report is told from
  // the first.
  order.reports++;
  // An order begins as open, and reports alone do not make it paid. Once paid, a Paytm order fails
  // 1 > 1 at the first report and passes 2 > 1 at the second, while another gateway's passes 1 > 0
  // at once.
  const isKnown = order.state === 'paid' && order.reports > (isPaytm ? 1 : 0);
  if (isKnown) {
    // Each report after the confirmed one comes through here again, so settleOrder has to bear
    // being called twice for an order.
    settleOrder(order);
  }
  return {
    ...done,
    data: isKnown
      ? {status: 'Success', redirect_path: `payment/receipt?order=${order.id}`}
      : {status: 'Pending'},
  };
};

const receiptPage = ({school, query}: Call) => {
  // The search covers this school alone, so an order id of another school is answered with 404.
  const order = findOrder([school], query.order) ?? refuse(404, 'No such receipt');
  return new Page(`<!doctype html><html lang="en"><meta charset="utf-8">
<meta name="viewport" content="width=device-width"><title>Fee receipt</title>
<body style="font:17px/1.6 sans-serif;margin:1.5em;color:#0f2641">
<h1 style="font-size:1.4em">${school.facts.name}</h1><p>Fee receipt for ${order.student.studentname}</p>
<p>Order ${order.id}<br><b style="font-size:1.4em">Rs. ${(order.paise / 100).toFixed(2)}</b><br>paid through ${order.account.name}</p>`);
};

const value = <Data>(data: Data): ApiReply<Data> => ({...done, data});

/** Paying: the school starts a payment, helps with what a gateway wants sealed, and hears how it ended. */
export const payments: Endpoints = {
  open: {'GET payment/receipt': receiptPage},
  student: {
    'POST api/studentfee/initiateStudentOnlineFee': start,
    'POST api/studentfee/onlineFeeUpdate': confirm,
    'POST api/studentfee/getAESEncrypt': ({fields}) =>
      value({value: encrypt(required(fields, 'input'), filled(fields, 'key'))}),
    'POST api/studentfee/getCashFreeOrderIdDetails': ({fields}) => {
      // The secret and the name must be sent, but they do not go into the link.
      filled(fields, 'secret');
      filled(fields, 'name');
      return value({
        payment_link: `${HERE}/gateway/cash_free?order=${filled(fields, 'transactionno')}&amount=${filled(fields, 'amount')}`,
      });
    },
    'GET api/studentfee/getSubPaisaRedirectedUrl': ({query}) => {
      // The client is read out of the account settings, which arrive as JSON text; without one its
      // part of the address stays empty.
      const {client} = JSON.parse(filled(query, 'marchantjson')) as {client?: string};
      filled(query, 'billingaddress');
      return value({
        url: `${HERE}/gateway/sab_paisa?client=${client ?? ''}&order=${filled(query, 'transactionno')}&amount=${filled(query, 'totalamount')}`,
      });
    },
    'GET api/studentfee/getCitrusSecuritySignature': ({query}) =>
      value({
        securitySignature: digest('sha256', filled(query, 'data') + filled(query, 'secret_key')),
      }),
    'GET api/studentfee/getWorldlineMerchantRequest': ({query}) => {
      // The key is taken out first, so it encrypts the remaining fields without being among them.
      const {encKey = '', ...request} = query;
      return value({merchantRequest: encrypt(JSON.stringify(request), encKey)});
    },
    'GET api/studentfee/getFederalHashValue': ({query}) =>
      value({
        hash_value: digest(
          'sha256',
          ['user_code', 'transactionno', 'amount', 'hash_code']
            .map(name => filled(query, name))
            .join('|'),
        ),
      }),
  },
};
