import AsyncStorage from '@react-native-async-storage/async-storage';

import type {DashboardData} from '@/contract/home';
import {openNotified} from '@/navigation/container';
import {holdNotifications} from '@/navigation/heldPages';
import {showDialog} from '@/platform/alert';
import {openPaytm, openRazorpay} from '@/platform/paymentSdks';
import {sessionContext} from '@/services/http/apiClient';
import {askOutsideJson} from '@/services/http/askOutside';
import {RequestFailure} from '@/services/http/createClient';
import {buildSettings} from '@/settings';
import {enterAccount} from '@/Store/account';
import {store} from '@/Store/store';
import {unsettledPayments} from '@/Store/unsettledPayments';

import {feeSubmit, feeUpdate} from '../feesService';
import type {Sdk} from '../gateways/payment';
import {payUsingPaytm, payUsingRazorPay} from '../gateways/sdkGateways';
import {startPayment} from '../paying/startPayment';
import {settlePayments} from './settlePayments';

jest.mock('../feesService', () => ({feeUpdate: jest.fn(), feeSubmit: jest.fn()}));
jest.mock('@/services/http/askOutside', () => ({askOutsideJson: jest.fn()}));
jest.mock('@/platform/paymentSdks', () => ({openRazorpay: jest.fn(), openPaytm: jest.fn()}));
jest.mock('@/platform/alert', () => ({showDialog: jest.fn()}));

const domain = 'https://north.example';
const payer = {name: '', email: '', mobile: '', address: '', pincode: '', city: ''};

const enter = (studentid: number, school = domain) => {
  const student = {studentid} as DashboardData;
  const token = `token of ${studentid}`;
  store.dispatch(enterAccount({school: {id: 1, domain: school}, token, student}));
  return student;
};

const confirms = async () => ({data: {status: 'Success'}});
const fails = (status?: number) => async () => {
  throw new RequestFailure('POST', 'onlineFeeUpdate', status);
};
const refusesLate = async () => {
  enter(8);
  return fails(500)();
};

const paytm = (answer: object) => () => jest.mocked(openPaytm).mockResolvedValue(answer);
const paytmRefuses = (refusal: object) => () => jest.mocked(openPaytm).mockRejectedValue(refusal);
const razorpayRefuses =
  (description: string, more = {}) =>
  () =>
    jest.mocked(openRazorpay).mockRejectedValue({code: 2, description, ...more});
const leftEarly = {error: {reason: 'payment_cancelled', metadata: {payment_id: 'pay_1'}}};
const closedByNotification = () =>
  jest.mocked(openRazorpay).mockImplementation(async () => {
    setTimeout(() => openNotified('NotificationScreen'));
    throw {code: 0, description: 'Payment cancelled'};
  });
const paid = paytm({STATUS: 'TXN_SUCCESS', RESPCODE: '01', TXNAMOUNT: '500'});
const appEnds = () => jest.mocked(openPaytm).mockReturnValue(new Promise(() => undefined));

type Case = {
  school?: typeof feeUpdate;
  /** how long after the payment the app asks */
  days?: number;
  /** who is signed in by then */
  next?: () => unknown;
  paysAgain?: boolean;
  offersMicrosoftSignIn?: boolean;
};

let orders = 0;

test.each<[string, () => unknown, Case, reports: number, warnings: number, left: number]>([
  ['the school confirms it', paid, {school: confirms}, 1, 0, 0],
  ['the report gets no answer', paid, {school: fails()}, 2, 0, 1],
  ['the session has run out', paid, {school: fails(401)}, 2, 0, 1],
  ['the school refuses it', paid, {school: fails(500)}, 2, 1, 1],
  ['the school refuses it for a month', paid, {school: fails(500), days: 31}, 1, 0, 0],
  ['a proxy answers for the school for a month', paid, {school: fails(503), days: 31}, 2, 0, 1],
  ['the child changes before the school refuses it', paid, {school: refusesLate}, 1, 0, 1],
  ['the payer pays again beside a result', paid, {school: fails(), paysAgain: true}, 2, 0, 1],
  ['a sibling is signed in', paid, {next: () => enter(8)}, 0, 0, 1],
  ['another school is', paid, {next: () => enter(7, 'https://south.example')}, 0, 0, 1],
  ['the bank still thinks', paytm({STATUS: 'PENDING', RESPCODE: '402'}), {}, 1, 0, 0],
  ['Android closes the page', paytm({RESPMSG: 'unknown error'}), {}, 1, 0, 0],
  ['an iPhone knows no end', paytm({response: '', statusReason: 'pending'}), {}, 1, 0, 0],
  ['the bank declines', paytmRefuses({code: 'TXN_FAILURE', message: 'No funds'}), {}, 0, 0, 0],
  ['the bank declines on an iPhone', paytm({response: '{}', statusReason: 'failed'}), {}, 0, 0, 0],
  ['the payer leaves', paytm({RESPMSG: 'onBackPressedCancelTransaction'}), {}, 0, 0, 0],
  ['the payer leaves Razorpay', razorpayRefuses('Payment cancelled by user'), {}, 0, 0, 0],
  [
    'the payer may have left Razorpay by the icon',
    razorpayRefuses('Payment cancelled by user'),
    {offersMicrosoftSignIn: true},
    0,
    0,
    1,
  ],
  ['a notification has closed Razorpay', closedByNotification, {}, 0, 0, 1],
  ['the bank may still take it', razorpayRefuses(JSON.stringify(leftEarly)), {}, 0, 0, 1],
  ['so on an iPhone', razorpayRefuses('Payment cancelled', {details: leftEarly}), {}, 0, 0, 1],
  ['Razorpay has no clear answer', razorpayRefuses('Parsing failed'), {}, 0, 0, 1],
  ['the payer pays again then', razorpayRefuses('Parsing failed'), {paysAgain: true}, 0, 0, 0],
  ['the app ends behind the SDK', appEnds, {}, 0, 1, 1],
  ['the payer pays again after that', appEnds, {paysAgain: true}, 0, 1, 0],
  ['a test is being written by then', appEnds, {next: holdNotifications}, 0, 0, 1],
])(
  'what becomes of a payment when %s',
  async (_, sdkEnds, {school = confirms, days = 0, next, paysAgain, ...build}, ...expected) => {
    await AsyncStorage.clear();
    jest.clearAllMocks();
    const student = enter(7);
    const choice = paysAgain ? 'Pay Again' : 'Cancel';
    jest
      .mocked(showDialog)
      .mockImplementation(({buttons = []}) =>
        (buttons.find(({text}) => text === choice) ?? buttons[0])?.onPress?.(),
      );
    jest.mocked(askOutsideJson).mockResolvedValue({status: 'created', id: 'order_1'});
    jest.mocked(feeUpdate).mockImplementation(school);
    jest.mocked(feeSubmit).mockResolvedValue({data: {msg: 'ordered'}});

    const {offersMicrosoftSignIn = false} = build;
    jest.replaceProperty(buildSettings, 'offersMicrosoftSignIn', offersMicrosoftSignIn);
    sdkEnds();
    const order = {ORDER_ID: ++orders, TXN_AMOUNT: 500, paytm_token: '{"body":{"txnToken":"t"}}'};
    const session = sessionContext();
    const pay = jest.mocked(openRazorpay).getMockImplementation()
      ? payUsingRazorPay
      : payUsingPaytm;
    const sdk = (await pay({order, payer, student, config: {}, session})) as Sdk;
    await Promise.race([sdk.open(), new Promise(resolve => setTimeout(resolve, 500))]);
    jest.mocked(openRazorpay).mockReset();

    next?.();
    const now = Date.now() + days * 24 * 60 * 60 * 1000;
    const clock = jest.spyOn(Date, 'now').mockReturnValue(now);
    jest.mocked(showDialog).mockClear();
    await Promise.all([settlePayments(), settlePayments()]);
    await settlePayments();
    clock.mockRestore();
    const warnings = jest.mocked(showDialog).mock.calls.length;
    if (paysAgain) {
      await expect(startPayment({}, student, payer)).rejects.toThrow('ordered');
    }
    const left = (await unsettledPayments()).length;
    expect([jest.mocked(feeUpdate).mock.calls.length, warnings, left]).toEqual(expected);
  },
);
