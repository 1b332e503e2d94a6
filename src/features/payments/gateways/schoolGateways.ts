import {NotSent} from '@/lib/failureText';

import {
  CitrusInitiate,
  federalHashData,
  SabPaisaInitiate,
  worldLineInitiate,
} from './assistedService';
import {fetchPaymentCashFree} from './cashFreeService';
import {paise} from './formTexts';
import {enrolment, link, needed, post} from './nextPage';
import {addressOf, fieldsOf, textOf, type Adapter} from './payment';

/* The school's server prepares something for these gateways. */

export const payUsingWorldline: Adapter = async payment => {
  const {order, payer} = payment;
  const m = fieldsOf(payment);
  const reply = await worldLineInitiate({
    mid: m('mid'),
    encKey: m('encKey'),
    hdnOrderID: order.ORDER_ID,
    trnAmt: paise(order.TXN_AMOUNT),
    currency: m('currency'),
    meTransReqType: m('meTransReqType'),
    trnRemarks: 'Registration Fee',
    resUrl: m('resUrl'),
    request_url: m('request_url'),
    addField1: payer.name,
    addField2: enrolment(payment),
    addField3: payer.mobile,
    addField4: payer.email,
    addField5: payer.address,
  });
  return post(m('request_url'), [
    ['merchantRequest', needed(reply?.data?.merchantRequest)],
    ['MID', m('mid')],
  ]);
};

export const payUsingCashFree: Adapter = async payment => {
  const {order, payer} = payment;
  const m = fieldsOf(payment);
  const asked = fetchPaymentCashFree({
    key: m('key'),
    secret: m('secret'),
    transactionno: order.transactionno,
    enrollmentno: enrolment(payment),
    name: payer.name,
    mobileno: payer.mobile,
    emailid: payer.email,
    amount: order.TXN_AMOUNT,
    order_url: m('order_url'),
    return_url: m('returnurl'),
    txncurrency: m('txncurrency'),
  });
  const reply = await asked.catch(() => {
    throw new NotSent('error');
  });
  return {route: 'cashFreeWeb', params: {url: needed(reply?.data?.payment_link)}};
};

export const payUsingSabPaisa: Adapter = async payment => {
  const {order, payer} = payment;
  const reply = await SabPaisaInitiate({
    marchantjson: order.marchantdetails,
    transactionno: order.transactionno,
    name: payer.name,
    enrollmentno: enrolment(payment),
    mobileno: payer.mobile,
    emailid: payer.email,
    billingaddress: payer.address,
    totalamount: order.TXN_AMOUNT,
  });
  return link(reply?.data?.url);
};

export const payUsingCitrus: Adapter = async payment => {
  const {order, payer} = payment;
  const m = fieldsOf(payment);
  const amount = textOf(order.TXN_AMOUNT);
  const reply = await CitrusInitiate({
    secret_key: m('secret_key'),
    data: [m('vanity_url'), amount, order.ORDER_ID, m('currency')].join(''),
  });
  return post(addressOf(payment), [
    ['secSignature', needed(reply?.data?.securitySignature)],
    ['merchantTxnId', order.ORDER_ID],
    ['orderAmount', amount],
    ['CURRENCY', m('currency')],
    ['NAME', payer.name],
    ['returnUrl', m('returnUrl')],
    ['email', payer.email],
    ['phoneNumber', payer.mobile],
    ['admissionno', enrolment(payment)],
  ]);
};

export const payUsingFederal: Adapter = async payment => {
  const {order} = payment;
  const m = fieldsOf(payment);
  const reply = await federalHashData({
    user_code: m('user_code'),
    hash_code: m('hash_code'),
    pass_code: m('pass_code'),
    charge_code: m('charge_code'),
    live_post_url: m('live_post_url'),
    test_post_url: m('test_post_url'),
    mode: m('mode'),
    transactionno: order.transactionno,
    amount: order.TXN_AMOUNT,
  });
  return post(addressOf(payment), [
    ['user_code', m('user_code')],
    ['pass_code', m('pass_code')],
    ['tran_id', m('user_code') + textOf(order.transactionno)],
    ['amt', paise(order.TXN_AMOUNT)],
    ['reserve10', m('return_url')],
    ['charge_code', m('charge_code')],
    ['hash_value', needed(reply?.data?.hash_value)],
  ]);
};
