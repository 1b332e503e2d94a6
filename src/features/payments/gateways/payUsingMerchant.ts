import {NotSent, wentWrong} from '@/components/states/failureText';

import * as forms from './formGateways';
import {payUsingPaytm, payUsingRazorPay} from './kitGateways';
import {textOf, type Adapter, type Payment} from './payment';

/** The gateways by the code that the school's account with them names. */
const gateways: Record<string, Adapter> = {
  razor_pay: payUsingRazorPay,
  paytm: payUsingPaytm,
  atom: forms.payUsingAtom,
  payu_biz: forms.payUsingPayU,
  billdesk: forms.payUsingBilldesk,
  air_pay: forms.payUsingAirPay,
  worldline: forms.payUsingWorldline,
  hdfc: forms.payUsingEBS,
  jus_pay: forms.payUsingJusPay,
  axis_2: forms.payUsingAXIS,
  icici: forms.payUsingICICI,
  cash_free: forms.payUsingCashFree,
  ccavenue: forms.payUsingCCAvenue,
  ease_buzz: forms.payUsingEaseBuzz,
  sab_paisa: forms.payUsingSabPaisa,
  citrus: forms.payUsingCitrus,
  federal: forms.payUsingFederal,
};

/** Hands a payment to its gateway; what comes back is the next thing to open. */
export const payUsingMerchant = async (payment: Payment) => {
  const code = textOf(payment.config.marchantcompany).toLowerCase();
  if (!Object.hasOwn(gateways, code)) {
    throw new NotSent('Payment Gate Coming Soon');
  }
  if (!(Number(payment.order.TXN_AMOUNT) > 0)) {
    throw new NotSent(wentWrong);
  }
  return gateways[code]!(payment);
};
