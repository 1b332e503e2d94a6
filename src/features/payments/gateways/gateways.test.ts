import AsyncStorage from '@react-native-async-storage/async-storage';

import type {FeeSelection} from '@/contract/fees';
import type {DashboardData} from '@/contract/home';
import type {SdkPayment} from '@/contract/payments';
import {lookupReply} from '@/contract/school';
import {loginReply} from '@/contract/signin';
import {reasonOf, wentWrong} from '@/lib/failureText';
import {showDialog} from '@/platform/alert';
import {openPaytm, openRazorpay} from '@/platform/paymentSdks';
import {sessionContext} from '@/services/http/apiClient';
import {createClient} from '@/services/http/createClient';
import {appConfig} from '@/settings';
import {enterAccount} from '@/Store/account';
import {store} from '@/Store/store';
import {unsettledPayments} from '@/Store/unsettledPayments';

import {accounts} from '../../../../demo-school/data/gateways';
import {startDemoSchool, type DemoSchool} from '../../../../demo-school/server';
import {feeinstallmentwise} from '../feesService';
import {startPayment} from '../paying/startPayment';
import {reportPayment} from '../results/reportPayment';
import {onlineFee} from '../selection/feePages';
import {prepareRecord, selectionOf} from '../selection/feeRules';
import type {Sdk, NextPage} from './payment';
import {payUsingMerchant} from './payUsingMerchant';

jest.mock('@/platform/paymentSdks', () => ({openRazorpay: jest.fn(), openPaytm: jest.fn()}));
jest.mock('@/platform/alert', () => ({showDialog: jest.fn()}));

let server: DemoSchool;
let student: DashboardData;
let selection: FeeSelection;

beforeEach(async () => {
  await AsyncStorage.clear();
  server = await startDemoSchool();
  appConfig.api.host = server.url;
  const client = createClient(() => ({domain: server.url}));
  const found = await client.post('api/schools', lookupReply, {school_code: 'demo'});
  const school = found!.data!.domains![0]!;
  const reply = await createClient(() => school).post('api/mobile/login', loginReply, {
    username: 'student',
    password: 'demo1234',
    deviceInfo: '',
  });
  student = reply!.data!;
  store.dispatch(enterAccount({school, token: reply!.token!, student}));
  const {studentid, studentprofileid, academicyearid} = student as Required<DashboardData>;
  const ids = {studentid, studentprofileid, academicyearid};
  const record = await feeinstallmentwise({...ids, ...onlineFee.asks});
  selection = {
    ...selectionOf(prepareRecord(record!.data!, onlineFee), onlineFee),
    academicyearid,
    isMultiGateway: true,
  };
});
afterEach(() => server.stop());

/** Typed by somebody who means no harm, or a little. */
const payer = {
  name: 'Asha&AMT=1|$& Rao Iyer',
  email: 'asha.rao+fees@mail.example',
  mobile: '9812345670',
  address: '14/7 #3, "Shanti" & Kunj=',
  pincode: '248001',
  city: '',
};

const pay = (gateway: string) => {
  const {id} = accounts.find(({name}) => name === gateway)!;
  return startPayment({...selection, selectedPaymentGatewayId: id}, student, payer);
};

const textOfPage = async ({params}: NextPage) => {
  const {url = '', method, formBody, htmlStr} = params as Record<string, string | undefined>;
  const headers = {'Content-Type': 'application/x-www-form-urlencoded'};
  return htmlStr ?? (await fetch(url, method ? {method, headers, body: formBody} : {})).text();
};

const pages = accounts.filter(({code}) => !['RAZOR_PAY', 'paytm', 'village_bank'].includes(code));

test.each(pages.map(({name}) => name))(
  '%s takes what it gets, and nothing of the session reaches it',
  async gateway => {
    const next = (await pay(gateway)) as NextPage;
    const page = await textOfPage(next);
    expect(page.match(/<li>.*?<\/li>/g)).toBeNull();
    expect(page).toContain(`Demo page in place of ${gateway.replace(/ \(page\)/, '')}`);
    expect(page).toContain('Rs. 34107.25');
    expect(server.mixups()).toEqual([]);
    expect(
      server.requests().filter(({path, account}) => /^(gateway|v1)/.test(path) && account),
    ).toEqual([]);
  },
);

test('the SDKs get the order, and their answer leads to the receipt', async () => {
  const answer = {razorpay_payment_id: 'pay_1'};
  jest.mocked(openRazorpay).mockResolvedValue(answer);
  const razorpay = await pay('Razorpay');
  expect(razorpay && 'open' in razorpay && (await razorpay.open())).toMatchObject({
    route: 'RazorPayReceiptView',
    params: {responseData: answer},
  });
  expect(jest.mocked(openRazorpay).mock.lastCall![0]).toMatchObject({
    amount: 3410725,
    currency: 'INR',
    order_id: expect.stringMatching(/^order_/),
  });

  await AsyncStorage.clear(); // a payment on record would lead to a question
  jest.mocked(openPaytm).mockResolvedValue({RESPCODE: '01', TXNAMOUNT: '34107.25'});
  const paytm = await pay('Paytm');
  expect(paytm && 'open' in paytm && (await paytm.open())).toMatchObject({
    route: 'PaytmReceipt',
    params: {payment_verify: '1', RESPCODE: '01'},
  });
  const {callback, orderId, amount} = jest.mocked(openPaytm).mock.lastCall![0];
  expect(callback).toMatch(`ORDER_ID=${orderId}`);
  expect(amount).toBe('34107.25');
});

test('a payment that the school refuses to start says why', async () => {
  const path = 'api/studentfee/initiateStudentOnlineFee';
  server.trouble({path, kind: 'refused', message: 'Fees are closed today'});
  await expect(pay('PayU')).rejects.toThrow('fee init err  DEEDE5\nFees are closed today');
});

test('a payment is on record until the school knows of it, in the name of the child that it was for', async () => {
  const payForReal = async (options: object) => {
    const {order_id} = options as {order_id: string};
    expect(await unsettledPayments()).toMatchObject([{studentid: student.studentid}]);
    const body = new URLSearchParams({order: order_id.replace('order_', ''), state: 'paid'});
    await fetch(`${server.url}/gateway/end`, {method: 'POST', body});
    // The change of child that the payer had begun before ends now.
    const school = {
      ...store.getState().school.selectedSchool!,
      domain: `${server.url}/s/riverside`,
    };
    store.dispatch(enterAccount({school, token: 'other', student: {...student, studentid: 9}}));
    return {razorpay_payment_id: 'pay_1'};
  };
  jest.mocked(openRazorpay).mockImplementation(payForReal);
  const {token} = store.getState().auth;
  const sdk = (await pay('Razorpay')) as Sdk;
  const {params} = (await sdk.open()) as NextPage;
  const onRecord = await unsettledPayments();
  expect(onRecord).toMatchObject([
    {
      report: [
        ['ORDERID', expect.anything()],
        ['response', '{"razorpay_payment_id":"pay_1"}'],
      ],
    },
  ]);
  expect(JSON.stringify(onRecord)).not.toContain(token);
  const {receipt} = await reportPayment(params as SdkPayment);
  expect(receipt).toMatch(`${server.url}/s/greenvalley/payment/receipt?order=`);
  expect(await unsettledPayments()).toEqual([]);
  expect(server.mixups()).toEqual([]);
});

test.each([
  ['Transaction has been canceled', 'Feeinstallmentwise', undefined],
  ['{"RESPCODE": "141", "STATUS": "TXN_FAILURE"}', 'Feeinstallmentwise', undefined],
  ['{"RESPCODE": "01", "TXNAMOUNT": "5"}', 'PaytmReceipt', '01'],
  ['{"RESPCODE": "01", "TXNAM', 'PaytmReceipt', undefined],
  ['', 'PaytmReceipt', undefined],
])('Paytm on an iPhone answers %j, which leads to %s', async (response, route, RESPCODE) => {
  jest.mocked(openPaytm).mockResolvedValue({response});
  const stored = jest.mocked(AsyncStorage.setItem);
  const removed = jest.mocked(AsyncStorage.removeItem);
  jest.mocked(showDialog).mockImplementation(({buttons}) => {
    // Whoever closes the app at this question has no payment in doubt.
    expect(removed.mock.lastCall?.[0]).toBe(stored.mock.lastCall![0]);
    buttons?.[0]?.onPress?.();
  });
  const paytm = await pay('Paytm');
  const next = paytm && 'open' in paytm ? await paytm.open() : undefined;
  expect(next).toMatchObject({route});
  expect((next?.params as SdkPayment | undefined)?.RESPCODE).toBe(RESPCODE);
});

test.each([
  ['Payment cancelled', 'Payment cancelled'],
  [
    '{"error":{"description":"You have left the payment","metadata":{}}}',
    'You have left the payment',
  ],
  ['{"error":{"reason":"payment_cancelled"}}', '{"error":{"reason":"payment_cancelled"}}'],
])('Razorpay gives the reason %j, which the payer reads as %j', async (description, read) => {
  jest.mocked(openRazorpay).mockRejectedValue({code: 0, description});
  jest.mocked(showDialog).mockReset();
  const sdk = (await pay('Razorpay')) as Sdk;
  await sdk.open();
  expect(jest.mocked(showDialog).mock.lastCall?.[0].message?.split('\n')[0]).toBe(
    `Error: 0 | ${read}`,
  );
});

test.each([
  ['Village Bank', undefined, 'Payment Gate Coming Soon'],
  ['PayU', 'api/studentfee/initiateStudentOnlineFee', `fee init err  DEEDE5\n${wentWrong}`],
  ['Axis Bank', 'api/studentfee/getAESEncrypt', wentWrong],
  ['Cashfree', 'api/studentfee/getCashFreeOrderIdDetails', 'error'],
  ['Easebuzz', 'gateway/ease_buzz/payment/initiateLink', wentWrong],
])('%s: a failure is told, without a key or an address', async (gateway, path, reason) => {
  if (path) {
    server.trouble({path, kind: 'status'});
  }
  const failure = await pay(gateway).catch((error: Error) => error);
  expect(reasonOf(failure)).toBe(reason);
  expect((failure as Error).message).not.toMatch(/demo-|http/);
});

test.each([
  ['1,05,000.50', '105000.50'],
  [1500.5, '1500.5'],
  ['1 500.00', undefined],
  ['1500/-', undefined],
  ['5,50', undefined],
  ['0.00', undefined],
])('the school names the amount %j, of which a gateway gets %j', async (TXN_AMOUNT, amount) => {
  const next = payUsingMerchant({
    order: {ORDER_ID: 7, TXN_AMOUNT},
    config: {marchantcompany: 'air_pay', live_post_url: 'https://bank.example'},
    payer,
    student,
    session: sessionContext(),
  });
  await (amount
    ? expect(next).resolves.toMatchObject({
        params: {formBody: expect.stringContaining(`&amount=${amount}&`)},
      })
    : expect(next).rejects.toThrow('has not sent a clear amount'));
});
