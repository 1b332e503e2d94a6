import {
  formBody,
  md5,
  oneDecimal,
  sha256,
  sha512,
  twoDecimals,
  wordsOf,
  type Field,
} from './formTexts';
import {enrolment, link, needed, now, post, thisSecond} from './nextPage';
import {addressOf, fieldsOf, textOf, type Adapter} from './payment';

/* These gateways get everything from the phone. */

export const payUsingPayU: Adapter = async payment => {
  const {order, payer} = payment;
  const m = fieldsOf(payment);
  const amount = twoDecimals(order.TXN_AMOUNT);
  const {first} = wordsOf(payer.name);
  const signed = [m('key'), order.ORDER_ID, amount, 'StudentFee', first, payer.email];
  return post(addressOf(payment), [
    ['key', m('key')],
    ['txnid', order.ORDER_ID],
    ['amount', amount],
    ['productinfo', 'StudentFee'],
    ['firstname', first],
    ['address', payer.address],
    ['hash', sha512([...signed, enrolment(payment)].join('|') + '|'.repeat(10) + m('salt'))],
    ['mobileno', payer.mobile],
    ['email', payer.email],
    ['udf1', enrolment(payment)],
    ['surl', m('surl')],
    ['furl', m('furl')],
    ['curl', m('curl')],
  ]);
};

export const payUsingAtom: Adapter = async payment => {
  const {order, payer} = payment;
  const m = fieldsOf(payment);
  const fields: Field[] = [
    ['login', m('uname')],
    ['pass', m('password')],
    ['ttype', 'NBFundTransfer'],
    ['prodid', m('productid')],
    ['amt', oneDecimal(order.TXN_AMOUNT)],
    ['txncurr', m('txncurrency')],
    ['txnscamt', '0'],
    ['clientcode', m('clientcode')],
    ['txnid', order.ORDER_ID],
    ['date', now('DD/MM/YYYY')],
    ['udf1', payer.name],
    ['udf2', enrolment(payment)],
    ['udf4', enrolment(payment)],
    ['udf3', payer.mobile],
    ['ru', m('returnurl')],
    ['udf5', m('databasename')],
    ['udf9', m('databasename')],
    ['signature', m('signature_request')],
  ];
  return link(`${needed(m('domainname'))}?custacc=${m('cust_acc_no')}&${formBody(fields)}`);
};

export const payUsingAirPay: Adapter = async payment => {
  const {order, payer} = payment;
  const m = fieldsOf(payment);
  const {first, second} = wordsOf(payer.name);
  const amount = textOf(order.TXN_AMOUNT);
  const signed = [payer.email, first, second, payer.address, 'IND', amount, order.ORDER_ID];
  return post(addressOf(payment), [
    ['currency', m('currency')],
    ['isocurrency', m('isocurrency')],
    ['orderid', order.ORDER_ID],
    ['privatekey', sha256(`${m('secret')}@${m('username')}:|:${m('password')}}`)],
    ['checksum', md5([...signed, thisSecond()].join(''))],
    ['mercid', m('mercid')],
    ['buyerEmail', payer.email],
    ['buyerPhone', payer.mobile],
    ['buyerFirstName', first],
    ['buyerLastName', second],
    ['buyerAddress', payer.address],
    ['buyerCity', ''],
    ['buyerState', ''],
    ['buyerCountry', 'IND'],
    ['amount', amount],
    ['success_url', m('success_url')],
  ]);
};

export const payUsingEBS: Adapter = async payment => {
  const {order, payer} = payment;
  const m = fieldsOf(payment);
  const fields: Field[] = [
    ['account_id', m('cust_acc_no')],
    ['channel', m('channel_id')],
    ['currency', m('txncurrency')],
    ['return_url', m('returnurl')],
    ['mode', m('mode')],
    ['algo', 'MD5'],
    ['reference_no', order.ORDER_ID],
    ['amount', twoDecimals(order.TXN_AMOUNT)],
    ['description', 'Student Fee'],
    ['name', payer.name],
    ['address', payer.address],
    ['city', ''],
    ['state', ''],
    ['postal_code', payer.pincode],
    ['country', 'IND'],
    ['email', payer.email],
    ['phone', payer.mobile],
    ['ship_name', payer.name],
    ['ship_address', payer.address],
    ['ship_city', ''],
    ['ship_state', ''],
    ['ship_postal_code', payer.pincode],
    ['ship_country', 'IND'],
    ['ship_phone', payer.mobile],
  ];
  const signed = [m('secure_secret'), ...fields.map(([, value]) => textOf(value))].join('|');
  return post(m('domainname'), [...fields, ['secure_hash', md5(signed)]]);
};
