import {EncryptPayStart} from './assistedService';
import {fillPlaceholders, formBody, sha256, withoutSigns, type Field} from './formTexts';
import {enrolment, link, needed, post, thisSecond} from './nextPage';
import {addressOf, fieldsOf, textOf, type Adapter, type Payment} from './payment';

/* Two banks take only what the school's server has encrypted. */

const encrypted = async (input: string, key: string) =>
  needed((await EncryptPayStart({input, key}))?.data?.value);

const typedWithoutSigns = ({payer}: Payment) => ({
  name: withoutSigns(payer.name),
  email: withoutSigns(payer.email),
  mobile: withoutSigns(payer.mobile),
});

export const payUsingAXIS: Adapter = async payment => {
  const {order, student, config} = payment;
  const m = fieldsOf(payment);
  const payer = typedWithoutSigns(payment);
  const crn = textOf(enrolment(payment)).padStart(6, '0');
  const amount = textOf(order.TXN_AMOUNT);
  const ppi = fillPlaceholders(m('ppi_parameter'), {
    enrollmentno: textOf(enrolment(payment)),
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

export const payUsingICICI: Adapter = async payment => {
  const {order, student} = payment;
  const m = fieldsOf(payment);
  const own = {enrollmentno: textOf(enrolment(payment))};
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
