/*
 * Holds the demo school's accounts with payment gateways. `rows` lists name, code and settings for
 * each gateway, `accounts` numbers them, and `usualAccount` picks one for a pupil by its code. The
 * addresses are built from `HERE`, so payments stay with the demo school, and the gateways that
 * are given a return address share `back`.
 */
import {HERE} from '../core/files';

/** The school's account with a gateway; every key is made up. */
export type Account = {
  /**
   * Follows from the place in `rows`: the first gets 11, the second 12. A row put in the middle
   * moves the ids of all later ones, so a new row belongs at the end if ids are to stay.
   */
  id: number;
  name: string;
  /**
   * Upper and lower case count: 'RAZOR_PAY' and 'razor_pay' are two accounts with different
   * settings.
   */
  code: string;
  /**
   * Each gateway has its own names for the same thing. The return address alone appears as `surl`,
   * `returnurl`, `RU`, `CALLBACK_URL` and more, so the keys must stay exactly as they are written.
   * Values are texts except for the flag `is_new`.
   */
  fields: Record<string, string | boolean>;
};

const at = (path: string) => `${HERE}/gateway/${path}`;
/**
 * `rows` is filled while the module loads and uses `at`, `back` and `testing` at once, so these
 * constants have to stand above it.
 */
const back = at('back');

/** Gateways with a test and a live address: the demo school stands at the test one. */
const testing = (code: string) => ({
  mode: 'TEST',
  test_post_url: at(code),
  live_post_url: at(`${code}/live`),
});

/**
 * Parts such as 'vorn:amt' are placeholders that stay in the text as they are; nothing here fills
 * them in. In Paytm's `CALLBACK_URL` only `back` is put in, and 'vorn:orderid' is left for later.
 * `testing` is spread last, so its `mode` and addresses would win over keys of the same name
 * before it. A row may also have no settings at all, as the last one shows.
 */
const rows: readonly (readonly [name: string, code: string, fields: Account['fields']])[] = [
  [
    'PayU',
    'payu_biz',
    {key: 'demo-payu', salt: 'pinch', surl: back, furl: back, curl: back, ...testing('payu_biz')},
  ],
  [
    'Atom',
    'atom',
    {
      domainname: at('atom'),
      cust_acc_no: '100200',
      uname: 'greenvalley',
      password: 'demo-pass',
      productid: 'SCHOOL',
      txncurrency: 'INR',
      clientcode: 'MDA3',
      returnurl: back,
      databasename: 'greenvalley',
      signature_request: 'demo-signature',
    },
  ],
  [
    'AirPay',
    'air_pay',
    {
      mercid: '4711',
      secret: 'demo-secret',
      username: 'valley',
      password: 'demo-pass',
      currency: '356',
      isocurrency: 'INR',
      success_url: back,
      ...testing('air_pay'),
    },
  ],
  [
    'Worldline',
    'WORLDLINE',
    {
      mid: 'WL0001',
      encKey: 'demo-worldline-key',
      meTransReqType: 'S',
      currency: 'INR',
      resUrl: back,
      request_url: at('worldline'),
    },
  ],
  [
    'HDFC (EBS)',
    'hdfc',
    {
      cust_acc_no: '20551',
      secure_secret: 'demo-ebs-secret',
      channel_id: '10',
      txncurrency: 'INR',
      returnurl: back,
      mode: 'TEST',
      domainname: at('hdfc'),
    },
  ],
  [
    'BillDesk',
    'billdesk',
    {
      MerchantID: 'GVSCHOOL',
      unique_id: 'U-77',
      SecurityID: 'gvschool',
      CurrencyType: 'INR',
      Checksum: 'demo-billdesk-key',
      RU: back,
      ...testing('billdesk'),
    },
  ],
  [
    'JusPay',
    'jus_pay',
    {
      url: at('jus_pay/orders'),
      api_key: 'demo-juspay-key',
      product_id: 'fee',
      description: 'School fee',
      callback_url: back,
    },
  ],
  [
    'Axis Bank',
    'axis_2',
    {
      CID: '5646',
      VER: '1.0',
      TYPE: 'TEST',
      CNY: 'INR',
      RETURN_URL: back,
      ppi_parameter:
        'vorn:enrollmentno|vorn:name|vorn:fathername|vorn:class_section|vorn:referenceno|vorn:today|vorn:mobileno|vorn:amt|vorn:emailid|vorn:amt',
      RE1: '',
      RE2: 'fee',
      RE3: 'online',
      check_sum_key: 'demo-axis-sum',
      key: 'demo-axis-key',
      corp_key: 'demo-axis-corporate',
      ...testing('axis_2'),
    },
  ],
  [
    'ICICI Bank',
    'icici',
    {
      account_id: '138410',
      secret_key: 'demo-icici-key',
      mandatory_fields: 'vorn:enrollmentno|1234|10',
      mandatory_extra_parameter:
        '|vorn:student_name|vorn:father_name|vorn:class_name|vorn:section_name',
      optional_fields: 'vorn:enrollmentno',
      return_url: back,
      return_enc_url: '',
      live_post_url: at('icici'),
    },
  ],
  [
    'CCAvenue',
    'ccavenue',
    {
      merchant_id: '88001',
      accessCode: 'demo-access',
      workingKey: 'demo-ccavenue-key',
      currency: 'INR',
      redirect_url: back,
      cancel_url: back,
      ...testing('ccavenue'),
    },
  ],
  [
    'Cashfree',
    'cash_free',
    {
      key: 'demo-cashfree',
      secret: 'demo-cashfree-secret',
      order_url: at('cash_free/orders'),
      returnurl: back,
      txncurrency: 'INR',
    },
  ],
  [
    'Easebuzz',
    'ease_buzz',
    {key: 'demo-easebuzz', salt: 'pepper', surl: back, furl: back, url: at('ease_buzz')},
  ],
  ['SabPaisa', 'sab_paisa', {client: 'demo-sabpaisa', returnurl: back}],
  [
    'Citrus',
    'citrus',
    {
      secret_key: 'demo-citrus-key',
      vanity_url: 'greenvalley',
      currency: 'INR',
      returnUrl: back,
      ...testing('citrus'),
    },
  ],
  [
    'Federal Bank',
    'federal',
    {
      user_code: 'GVS',
      pass_code: 'demo-pass',
      charge_code: 'FEE',
      hash_code: 'demo-federal-key',
      return_url: back,
      ...testing('federal'),
    },
  ],
  [
    'Razorpay',
    'RAZOR_PAY',
    {key: 'demo-razorpay', secret: 'demo-razorpay-secret', status_api_link: at('razor_pay/orders')},
  ],
  [
    'Razorpay (page)',
    'razor_pay',
    {
      key: 'demo-razorpay',
      secret: 'demo-razorpay-secret',
      status_api_link: at('razor_pay/orders'),
      is_new: true,
      callback_url: back,
    },
  ],
  ['Paytm', 'paytm', {MID: 'GreenV001', CALLBACK_URL: `${back}?ORDER_ID=vorn:orderid`}],
  // A bank that the app does not know.
  ['Village Bank', 'village_bank', {}],
];

export const accounts: readonly Account[] = rows.map(([name, code, fields], index) => ({
  id: 11 + index,
  ...{name, code, fields},
}));

/** Where the school offers no choice, its pupils pay through one of these. */
const usual = ['payu_biz', 'atom', 'RAZOR_PAY', 'paytm', 'ccavenue', 'icici', 'ease_buzz'];

/**
 * The remainder deals the seven codes out in turn: pupils 0 and 7 get 'payu_biz', pupil 9 gets
 * place 2, 'RAZOR_PAY', which is the account with id 26. `pupil` must be a whole number from 0
 * upwards. The `!` holds only as long as each code in `usual` also stands in `rows`, in the same
 * case; otherwise the result is undefined despite its type.
 */
export const usualAccount = (pupil: number) =>
  accounts.find(({code}) => code === usual[pupil % usual.length])!;
