/*
 * Describes in one table, entry by entry, how a payment request to a gateway must look, and turns
 * every difference into a readable sentence. `looks` comes first: it opens sealed fields with the
 * account's keys and reads which order they name. `faultsOf` then takes those opened fields with
 * the order found for that reference, since it opens nothing itself. Both choose the entry through
 * `lookOf`, so they judge a request by the same rules. Nothing is stored between calls; only the
 * clock from `now` makes answers differ.
 */
import type {Account} from '../data/gateways';
import {accounts} from '../data/gateways';
import {now} from './dates';
import {HERE} from './files';
import {inPaise, type Order} from './orders';
import {decrypt, digest} from './seals';

/*
 * What each gateway expects to receive, written from its own side: names in their order, the form of
 * the amount, digests with the school's keys. The demo page names whatever differs.
 */

/** An address of this server, as the school's accounts write it. */
const here = (text = '') => text.replace(/^https?:\/\/[^/]+/, HERE);

type Fields = Record<string, string>;
type Keys = Record<string, string>;

/**
 * `expected` returns just the fields worth testing, and `faultsOf` compares them text by text. An
 * entry that accepts several forms therefore hands back what arrived when it is good, and
 * otherwise a text that can't match, which then appears in the message.
 */
type Look = {
  /** opens what arrives sealed */
  open?: (given: Fields, keys: Keys) => Fields;
  /** every field, in the order in which it must come */
  names: string;
  /** the field that names the order */
  reference: string;
  /** what these fields must hold */
  expected: (fields: Fields, keys: Keys, order: Order) => Fields;
};

/**
 * Rupees with two decimals: 123450 paise give "1234.50".
 */
const two = ({paise}: Order) => (paise / 100).toFixed(2);
/** What arrived if it is the order's amount, else the amount as it should be. */
const same = (given: string | undefined, order: Order) =>
  given && inPaise(given) === order.paise ? given : two(order);

/** A text of names and values as one gateway or another joins them. */
const parsed = (text: string, decode = (part: string) => part): Fields =>
  Object.fromEntries(
    text.split('&').map(pair => {
      // Only the first "=" separates, so "a=b=c" is the name "a" with the value "b=c".
      const at = pair.indexOf('=');
      // Decoding comes after the splitting, so an encoded "&" or "=" inside a value can't cut it
      // in two.
      return [decode(pair.slice(0, at)), decode(pair.slice(at + 1))];
    }),
  );

/**
 * Pairs by position: a missing value becomes an empty text, and values beyond the last name are
 * dropped.
 */
const named = (names: string, values: readonly string[]): Fields =>
  Object.fromEntries(names.split(' ').map((name, at) => [name, values[at] ?? '']));

/**
 * The order is the position of each value in the "|" text, so a name moved here shifts the values
 * of those around it.
 */
const billdesk =
  'MerchantID CustomerID TypeField1 TypeField2 AdditionalInfo1 AdditionalInfo2 AdditionalInfo3 AdditionalInfo4 TxnAmount CurrencyType SecurityID Checksum RU seal';
/**
 * Serves twice for `hdfc`: as the fields that must arrive and as the order in which their values
 * enter the hash.
 */
const ebs =
  'account_id channel currency return_url mode algo reference_no amount description name address city state postal_code country email phone ship_name ship_address ship_city ship_state ship_postal_code ship_country ship_phone';

/** The payer's clock goes into one checksum: any second of the last minutes will do. */
const sealedLately = (given: string, sealAt: (time: string) => string) =>
  Array.from({length: 300}, (_, ago) =>
    sealAt(
      now()
        .subtract(ago - 5, 'second')
        .format('MM/DD/YYYY HH:mm:ss'),
    ),
  ).find(seal => seal === given) ?? 'a seal of this minute';

/**
 * The keys are in lower case because `lookOf` lowers the code before it searches.
 */
const looksOf: Record<string, Look> = {
  payu_biz: {
    names: 'key txnid amount productinfo firstname address hash mobileno email udf1 surl furl curl',
    reference: 'txnid',
    // The hash is made from the fields as they arrived, not from the order. A wrong amount is thus
    // reported once, as the amount, and doesn't make a correctly computed hash look wrong too.
    expected: (f, {salt = ''}, order) => ({
      amount: two(order),
      udf1: order.student.enrollmentno,
      hash: digest(
        'sha512',
        `${f.key}|${f.txnid}|${f.amount}|StudentFee|${f.firstname}|${f.email}|${f.udf1}||||||||||${salt}`,
      ),
    }),
  },
  atom: {
    names:
      'custacc login pass ttype prodid amt txncurr txnscamt clientcode txnid date udf1 udf2 udf4 udf3 ru udf5 udf9 signature',
    reference: 'txnid',
    // One closing zero goes: "1234.50" becomes "1234.5" and "1234.00" becomes "1234.0", while
    // "1234.56" stays.
    expected: (_, keys, order) => ({
      amt: two(order).replace(/0$/, ''),
      date: now().format('DD/MM/YYYY'),
      pass: keys.password!,
      ru: keys.returnurl!,
    }),
  },
  air_pay: {
    names:
      'currency isocurrency orderid privatekey checksum mercid buyerEmail buyerPhone buyerFirstName buyerLastName buyerAddress buyerCity buyerState buyerCountry amount success_url',
    reference: 'orderid',
    // `sealedLately` tries 300 seconds, from 5 ahead of `now()` to 294 behind it, and returns the
    // seal that matches.
    expected: (f, {secret, username, password}, order) => ({
      amount: same(f.amount, order),
      privatekey: digest('sha256', `${secret}@${username}:|:${password}}`),
      checksum: sealedLately(f.checksum!, time =>
        digest(
          'md5',
          `${f.buyerEmail}${f.buyerFirstName}${f.buyerLastName}${f.buyerAddress}IND${f.amount}${f.orderid}${time}`,
        ),
      ),
    }),
  },
  worldline: {
    // An empty result of `decrypt` is read as "{}", so that `JSON.parse` doesn't throw. `MID`
    // travels outside the seal and is added last, where `names` expects it.
    open: ({merchantRequest = '', MID = ''}, {encKey = ''}) => ({
      ...(JSON.parse(decrypt(merchantRequest, encKey) || '{}') as Fields),
      MID,
    }),
    names:
      'mid hdnOrderID trnAmt currency meTransReqType trnRemarks recDay recPeriod noOfRec resUrl request_url addField1 addField2 addField3 addField4 addField5 addField6 addField7 addField8 MID',
    reference: 'hdnOrderID',
    expected: (_, {mid = ''}, order) => ({trnAmt: String(order.paise), MID: mid}),
  },
  hdfc: {
    names: `${ebs} secure_hash`,
    reference: 'reference_no',
    // The secret stands first, then the values in the order of `ebs`; `join` turns a field that is
    // absent into an empty part.
    expected: (f, {secure_secret = ''}, order) => ({
      amount: two(order),
      secure_hash: digest('md5', [secure_secret, ...ebs.split(' ').map(name => f[name])].join('|')),
    }),
  },
  billdesk: {
    // Split first and decoded afterwards, so an encoded "|" stays within its value.
    open: ({msg = ''}) => named(billdesk, msg.split('|').map(decodeURIComponent)),
    names: billdesk,
    reference: 'CustomerID',
    expected: (f, keys, order) => ({
      TxnAmount: same(f.TxnAmount, order),
      Checksum: keys.Checksum!,
      RU: keys.RU!,
    }),
  },
  axis_2: {
    // Two seals with different keys: `key` opens the list of pairs, `corp_key` opens `coop`.
    open: ({i = '', coop = ''}, {key = '', corp_key = ''}) => ({
      ...parsed(decrypt(i, key)),
      coop: decrypt(coop, corp_key),
    }),
    names: 'CID RID CRN AMT VER TYP CNY RTU PPI RE1 RE2 RE3 RE4 RE5 CKS coop',
    reference: 'RID',
    // The enrolment number is filled up to six places, "123" to "000123". `PPI` is judged by its
    // number of parts alone.
    expected: (f, {CID = '', check_sum_key = ''}, order) => ({
      coop: CID,
      CRN: order.student.enrollmentno.padStart(6, '0'),
      AMT: same(f.AMT, order),
      PPI: f.PPI?.split('|').length === 10 ? f.PPI : 'ten parts',
      CKS: digest('sha256', `${f.CID}${f.RID}${f.CRN}${f.AMT}${check_sum_key}`),
    }),
  },
  icici: {
    // Each value is sealed by itself, except `merchantid`. An empty text stays empty and isn't
    // decrypted.
    open: (given, {secret_key = ''}) =>
      Object.fromEntries(
        Object.entries(given).map(([name, text]) => [
          name,
          name === 'merchantid' ? text : text && decrypt(text, secret_key),
        ]),
      ),
    names:
      'merchantid,mandatory fields,optional fields,returnurl,Reference No,submerchantid,transaction amount,paymode',
    reference: 'Reference No',
    expected: (f, {return_url = ''}, order) => ({
      'transaction amount': same(f['transaction amount'], order),
      'mandatory fields':
        f['mandatory fields']?.split('|').length === 7 ? f['mandatory fields'] : 'seven parts',
      returnurl: return_url,
      submerchantid: '1234',
      paymode: '9',
    }),
  },
  ccavenue: {
    open: ({access_code = '', encRequest = ''}, {workingKey = ''}) => ({
      ...parsed(decrypt(encRequest, workingKey), decodeURIComponent),
      access_code,
    }),
    names:
      'merchant_id order_id currency amount redirect_url cancel_url language billing_name billing_email access_code',
    reference: 'order_id',
    expected: (_, {accessCode = ''}, order) => ({amount: two(order), access_code: accessCode}),
  },
  ease_buzz: {
    names:
      'key txnid amount productinfo firstname phone email surl furl hash udf1 udf2 udf3 udf4 udf5 udf6 udf7 address1 address2 city state country zipcode',
    reference: 'txnid',
    expected: (f, {salt = ''}, order) => ({
      amount: same(f.amount, order),
      hash: digest(
        'sha512',
        `${f.key}|${f.txnid}|${f.amount}|${f.productinfo}|${f.firstname}|${f.email}|||||||||||${salt}`,
      ),
    }),
  },
  citrus: {
    names:
      'secSignature merchantTxnId orderAmount CURRENCY NAME returnUrl email phoneNumber admissionno',
    reference: 'merchantTxnId',
    expected: (f, {vanity_url = '', secret_key = ''}) => ({
      secSignature: digest(
        'sha256',
        `${vanity_url}${f.orderAmount}${f.merchantTxnId}${f.CURRENCY}${secret_key}`,
      ),
    }),
  },
  federal: {
    names: 'user_code pass_code tran_id amt reserve10 charge_code hash_value',
    reference: 'tran_id',
    // The hash may be built on either form of the amount: for 123400 paise both "1234.00" and
    // "1234" pass.
    expected: (f, {user_code = '', return_url = '', hash_code = ''}, order) => ({
      tran_id: user_code + order.transaction,
      amt: String(order.paise),
      reserve10: return_url,
      hash_value:
        [two(order), String(order.paise / 100)]
          .map(sum => digest('sha256', [user_code, order.transaction, sum, hash_code].join('|')))
          .find(seal => seal === f.hash_value) ?? 'another seal',
    }),
  },
  razor_pay: {
    names:
      'key_id order_id amount name description prefill[email] prefill[contact] notes[transaction_id] callback_url',
    reference: 'notes[transaction_id]',
    expected: (_, {callback_url = ''}, order) => ({amount: String(order.paise), callback_url}),
  },
};

/** A link of the gateway's own names the order, and the amount where it was asked with one. */
const ownLink: Look = {
  names: 'order',
  reference: 'order',
  // Without an amount in the link there is nothing to compare.
  expected: ({amount}, _, order): Fields => (amount ? {amount: same(amount, order)} : {}),
};

/**
 * A field called `order` decides before the code does; a code without an entry also falls back to
 * `ownLink`.
 */
const lookOf = (code: string, given: Fields) =>
  'order' in given ? ownLink : (looksOf[code.toLowerCase()] ?? ownLink);

/**
 * The code must belong to an account, whatever its case, or this throws. Where several share it,
 * the last one counts.
 */
const keysOf = (code: string) =>
  accounts.findLast(each => each.code.toLowerCase() === code.toLowerCase())!.fields as Keys;

/** What arrived, opened, and the order that it names. */
export const looks = ({code, fields: keys}: Account, given: Fields) => {
  const look = lookOf(code, given);
  const fields = look.open?.(given, keys as Keys) ?? given;
  return {fields, reference: fields[look.reference]?.replace(/^GVS/, '')};
};

/** What is wrong with it; nothing when the gateway would take it. */
export const faultsOf = (code: string, fields: Fields, order: Order | undefined): string[] => {
  // Needs the fields as `looks` returned them; sealed ones would fail the comparison of names.
  const look = lookOf(code, fields);
  if (!order) {
    return ['There is no such order'];
  }
  // Names that contain spaces are listed with commas, as for `icici`.
  const names = look.names.split(look.names.includes(',') ? ',' : ' ');
  const given = Object.keys(fields);
  return [
    ...(look !== ownLink && given.join() !== names.join()
      ? [`The fields are ${given.join(', ')} and should be ${names.join(', ')}`]
      : []),
    ...Object.entries(fields).flatMap(([name, text]) =>
      /undefined|vorn:|NaN/.test(text) ? [`${name} holds "${text}"`] : [],
    ),
    ...Object.entries(look.expected(fields, keysOf(code), order)).flatMap(([name, text]) =>
      [fields[name], here(fields[name])].includes(text)
        ? []
        : [`${name} is "${fields[name]}" and should be "${text}"`],
    ),
  ];
};
