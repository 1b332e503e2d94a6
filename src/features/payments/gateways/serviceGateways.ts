import {NotSent} from '@/lib/failureText';
import {askOutside, askOutsideJson} from '@/services/http/askOutside';
import {appConfig, buildSettings} from '@/settings';

import {sha512, twoDecimals} from './formTexts';
import {link, needed, post, query} from './nextPage';
import {addressOf, fieldsOf, textOf, type Adapter} from './payment';

/* These gateways, or a service that seals their requests, are asked before their page opens. */

/** A service beside the schools' own servers; a build may name another one. */
const serviceAt = (named: string, path: string) => named || `${appConfig.api.host}${path}`;

export const payUsingBilldesk: Adapter = async payment => {
  const {order, payer} = payment;
  const m = fieldsOf(payment);
  const service = serviceAt(buildSettings.billdeskMessageServiceUrl, '/mobile/BilldeskHashKey');
  const message = query({
    MerchantID: m('MerchantID'),
    CustomerID: order.ORDER_ID,
    TypeField1: 'R',
    TypeField2: 'F',
    AdditionalInfo1: m('unique_id'),
    AdditionalInfo2: payer.name,
    AdditionalInfo3: payer.mobile,
    AdditionalInfo4: payer.email,
    TxnAmount: order.TXN_AMOUNT,
    CurrencyType: m('CurrencyType'),
    SecurityID: m('SecurityID'),
    Checksum: m('Checksum'),
    RU: m('RU'),
  });
  return post(addressOf(payment), [
    ['msg', await askOutside(`${service}?${message}`, {method: 'GET'})],
  ]);
};

export const payUsingJusPay: Adapter = async payment => {
  const {order, payer} = payment;
  const m = fieldsOf(payment);
  const asked = query({
    amount: order.TXN_AMOUNT,
    customer_email: payer.email,
    customer_id: order.CUST_ID,
    customer_phone: payer.mobile,
    product_id: m('product_id'),
    description: m('description'),
    order_id: order.ORDER_ID,
    return_url: m('callback_url'),
  });
  type Reply = {status?: string; payment_links?: {mobile?: string}};
  const {status, payment_links} = await askOutsideJson<Reply>(`${needed(m('url'))}?${asked}`, {
    headers: {Authorization: `Basic ${btoa(`${m('api_key')}:`)}`},
  });
  return link(status === 'CREATED' && payment_links?.mobile);
};

export const payUsingCCAvenue: Adapter = async payment => {
  const {order, payer} = payment;
  const m = fieldsOf(payment);
  const input = query({
    merchant_id: m('merchant_id'),
    order_id: order.ORDER_ID,
    currency: m('currency'),
    amount: twoDecimals(order.TXN_AMOUNT),
    redirect_url: m('redirect_url'),
    cancel_url: m('cancel_url'),
    language: 'EN',
    billing_name: payer.name,
    billing_email: payer.email,
  });
  const service = serviceAt(
    buildSettings.ccavenueEncryptServiceUrl,
    '/api/studentfee/getAESEncryptCCAvanue',
  );
  const reply = await askOutsideJson<{data?: {value?: string}}>(service, {
    headers: {'Content-Type': 'application/json'},
    body: JSON.stringify({input, key: m('workingKey')}),
  });
  return post(addressOf(payment), [
    ['access_code', m('accessCode')],
    ['encRequest', needed(reply.data?.value)],
  ]);
};

export const payUsingEaseBuzz: Adapter = async payment => {
  const {order, payer} = payment;
  const m = fieldsOf(payment);
  const product = m('productinfo') || 'StudentFee';
  const amount = textOf(order.TXN_AMOUNT);
  const signed = [m('key'), order.transactionno, amount, product, payer.name, payer.email];
  const body = query({
    key: m('key'),
    txnid: order.transactionno,
    amount,
    productinfo: product,
    firstname: payer.name,
    phone: payer.mobile,
    email: payer.email,
    surl: m('surl'),
    furl: m('furl'),
    hash: sha512(signed.join('|') + '|'.repeat(11) + m('salt')),
    ...Object.fromEntries([1, 2, 3, 4, 5, 6, 7].map(each => [`udf${each}`, ''])),
    address1: payer.address,
    address2: '',
    city: '',
    state: '',
    country: '',
    zipcode: payer.pincode,
  });
  const {status, data} = await askOutsideJson<{status?: number; data?: string}>(
    `${needed(m('url'))}/payment/initiateLink`,
    {headers: {'Content-Type': 'application/x-www-form-urlencoded'}, body},
  );
  if (status === 0) {
    throw new NotSent('something went wrong');
  }
  return link(status === 1 && data && `${m('url')}/pay/${data}`);
};
