import {NotSent} from '@/lib/failureText';
import {numberOf, withoutCommas} from '@/lib/numberOf';

import {payUsingAXIS, payUsingICICI} from './bankGateways';
import {payUsingPayU, payUsingAtom, payUsingAirPay, payUsingEBS} from './formGateways';
import {recordOf, textOf, type Adapter, type NextPage, type Payment} from './payment';
import {
  payUsingWorldline,
  payUsingCashFree,
  payUsingSabPaisa,
  payUsingCitrus,
  payUsingFederal,
} from './schoolGateways';
import {payUsingPaytm, payUsingRazorPay} from './sdkGateways';
import {
  payUsingBilldesk,
  payUsingJusPay,
  payUsingCCAvenue,
  payUsingEaseBuzz,
} from './serviceGateways';

/** The gateways by the code that the school's account with them names. */
const gateways: Record<string, Adapter> = {
  razor_pay: payUsingRazorPay,
  paytm: payUsingPaytm,
  atom: payUsingAtom,
  payu_biz: payUsingPayU,
  billdesk: payUsingBilldesk,
  air_pay: payUsingAirPay,
  worldline: payUsingWorldline,
  hdfc: payUsingEBS,
  jus_pay: payUsingJusPay,
  axis_2: payUsingAXIS,
  icici: payUsingICICI,
  cash_free: payUsingCashFree,
  ccavenue: payUsingCCAvenue,
  ease_buzz: payUsingEaseBuzz,
  sab_paisa: payUsingSabPaisa,
  citrus: payUsingCitrus,
  federal: payUsingFederal,
};

/**
 * Some schools write "1,05,000.00", which no gateway takes with its commas. Of "1 500.00" a gateway would charge
 * ₹ 1, and in "5,50" the comma may be a point.
 */
const plainAmount = /^\s*(\d+|\d{1,3}(,\d{2,3})*,\d{3})(\.\d+)?\s*$/;
const noAmount =
  'No payment was started, as the school has not sent a clear amount. Please contact the school.';

/** Hands a payment to its gateway; what comes back is the next thing to open. */
export const payUsingMerchant = async (started: Payment) => {
  const code = textOf(started.config.marchantcompany).toLowerCase();
  if (!Object.hasOwn(gateways, code)) {
    throw code ? new NotSent('Payment Gate Coming Soon') : new TypeError('No gateway is named');
  }
  const {TXN_AMOUNT} = started.order;
  if (!plainAmount.test(textOf(TXN_AMOUNT)) || !(numberOf(TXN_AMOUNT) > 0)) {
    throw new NotSent(noAmount, 'fault');
  }
  const amount = typeof TXN_AMOUNT === 'string' ? withoutCommas(TXN_AMOUNT).trim() : TXN_AMOUNT;
  const payment = {...started, order: {...started.order, TXN_AMOUNT: amount}};
  const next = await gateways[code]!(payment);
  if (!next || 'open' in next) {
    return next;
  }
  const record = {...recordOf(payment), isOnPage: true};
  return {...next, params: {...next.params, record}} as NextPage;
};
