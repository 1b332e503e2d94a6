import dayjs from 'dayjs';

import {appConfig, buildSettings} from '@/settings';
import {NotSent, wentWrong} from '@/components/states/failureText';

import {askOutside, askOutsideJson} from './askOutside';
import {
  CitrusInitiate,
  EncryptPayStart,
  federalHashData,
  SabPaisaInitiate,
  worldLineInitiate,
} from './assistedService';
import {fetchPaymentCashFree} from './cashFreeService';
import {
  fillPlaceholders,
  formBody,
  md5,
  oneDecimal,
  paise,
  sha256,
  sha512,
  twoDecimals,
  withoutSigns,
  wordsOf,
  type Field,
} from './formTexts';
import {addressOf, fieldsOf, textOf, type Adapter, type NextPage, type Payment} from './payment';

/** What the next step can't do without; a gateway that leaves it out has not answered. */
const needed = (value: unknown) => {
  if (!value) {
    throw new NotSent(wentWrong);
  }
  return textOf(value);
};

const post = (url: string, fields: readonly Field[]): NextPage => ({
  route: 'PayWeb',
  params: {url: needed(url), method: 'POST', formBody: formBody(fields)},
});
const link = (url: unknown): NextPage => ({route: 'PayWeb', params: {url: needed(url)}});

const query = (fields: Record<string, unknown>) => formBody(Object.entries(fields));
const enrolment = ({student}: Payment) => student.enrollmentno ?? '';

const now = (pattern: string) => dayjs().format(pattern);
const thisSecond = () => now('MM/DD/YYYY HH:mm:ss');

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

const encrypted = async (input: string, key: string) =>
  needed((await EncryptPayStart({input, key}))?.data?.value);

export const payUsingAXIS: Adapter = async payment => {
  const {order, student, config} = payment;
  const m = fieldsOf(payment);
  const payer = typedWithoutSigns(payment);
  const crn = enrolment(payment).padStart(6, '0');
  const amount = textOf(order.TXN_AMOUNT);
  const ppi = fillPlaceholders(m('ppi_parameter'), {
    enrollmentno: enrolment(payment),
    name: payer.name,
    fathername: student.parent_obj?.fathername ?? '',
    class_section: `${student.classname ?? ''}-${student.sectionname ?? ''}`,
    referenceno: textOf(order.ORDER_ID),
    today: thisSecond(),
    mobileno: payer.mobile,
    amt: amount,
    emailid: payer.email,
  });
  const hasSecond = config.RE2 !== undefined && config.RE2 !== null;
  const second = !hasSecond ? '' : m('RE1') ? m('RE2') : payer.name;
  const checksum = sha256([m('CID'), order.ORDER_ID, crn, amount, m('check_sum_key')].join(''));
  const request = [
    `CID=${m('CID')}&RID=${textOf(order.ORDER_ID)}&CRN=${crn}&AMT=${amount}&VER=${m('VER')}`,
    `&TYP=${m('TYPE')}&CNY=${m('CNY')}&RTU=${m('RETURN_URL')}&PPI=${ppi}&RE1=${m('RE1')}`,
    `&RE2=${second}&RE3=${m('RE3')}&RE4=&RE5=&CKS=${checksum}`,
  ].join('');
  const i = await encrypted(request, m('key'));
  const coop = await encrypted(m('CID'), m('corp_key'));
  return post(addressOf(payment), [
    ['i', i],
    ['coop', coop],
  ]);
};

const typedWithoutSigns = ({payer}: Payment) => ({
  name: withoutSigns(payer.name),
  email: withoutSigns(payer.email),
  mobile: withoutSigns(payer.mobile),
});

export const payUsingICICI: Adapter = async payment => {
  const {order, student} = payment;
  const m = fieldsOf(payment);
  const own = {enrollmentno: enrolment(payment)};
  const facts = {
    ...own,
    student_name: typedWithoutSigns(payment).name,
    father_name: student.parent_obj?.fathername ?? '',
    class_name: student.classname ?? '',
    section_name: student.sectionname ?? '',
  };
  const template = m('mandatory_fields') + m('mandatory_extra_parameter');
  const optionalText = fillPlaceholders(m('optional_fields'), own, {firstOnly: true});
  const encrypt = (input: string) => encrypted(input, m('secret_key'));

  const paymode = await encrypt('9');
  const amount = await encrypt(textOf(order.TXN_AMOUNT));
  const reference = await encrypt(textOf(order.ORDER_ID));
  const subMerchant = await encrypt('1234');
  const mandatory = await encrypt(fillPlaceholders(template, facts, {firstOnly: true}));
  const openReturn = m('return_enc_url');
  const back = openReturn || (await encrypt(m('return_url')));
  const optional = openReturn || optionalText ? await encrypt(optionalText) : '';

  const fields: Field[] = [
    ['mandatory fields', mandatory],
    ['optional fields', optional],
    ['returnurl', back],
    ['Reference No', reference],
    ['submerchantid', subMerchant],
    ['transaction amount', amount],
    ['paymode', paymode],
  ];
  return link(
    `${needed(m('live_post_url'))}?${formBody([['merchantid', m('account_id')], ...fields])}`,
  );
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
