import {NotSent, wentWrong} from '@/lib/failureText';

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

/** Hands a payment to its gateway; what comes back is the next thing to open. */
export const payUsingMerchant = async (payment: Payment) => {
  const code = textOf(payment.config.marchantcompany).toLowerCase();
  if (!Object.hasOwn(gateways, code)) {
    throw new NotSent('Payment Gate Coming Soon');
  }
  if (!(Number(payment.order.TXN_AMOUNT) > 0)) {
    throw new NotSent(wentWrong, 'fault');
  }
  const next = await gateways[code]!(payment);
  if (!next || 'open' in next) {
    return next;
  }
  const record = {...recordOf(payment), isOnPage: true};
  return {...next, params: {...next.params, record}} as NextPage;
};
