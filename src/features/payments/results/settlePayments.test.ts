import type {DashboardData} from '@/contract/home';
import {showAlert} from '@/platform/alert';
import {boundButtons, closePopups} from '@/platform/openPopups';
import {RequestFailure} from '@/services/http/createClient';
import {enterAccount} from '@/Store/account';
import {store} from '@/Store/store';
import {
  appStart,
  forgetPayment,
  keepPayment,
  unsettledPayments,
  type UnsettledPayment,
} from '@/Store/unsettledPayments';

import {feeUpdate} from '../feesService';
import {settlePayments} from './settlePayments';

jest.mock('../feesService', () => ({feeUpdate: jest.fn()}));
jest.mock('@/platform/alert', () => ({showAlert: jest.fn()}));

const domain = 'https://north.example';
const day = 24 * 60 * 60 * 1000;
const report = [['ORDERID', 5]] as const;
const noReport = {report: undefined};

const success = async () => ({data: {status: 'Success'}});
const failed = (status?: number) => async () => {
  throw new RequestFailure('POST', 'onlineFeeUpdate', status);
};

test.each<[string, Partial<UnsettledPayment>, typeof feeUpdate, number, number, number]>([
  ['the school confirms', {}, success, 1, 0, 0],
  ['no answer comes', {}, failed(), 2, 0, 1],
  ['the session has run out', {}, failed(401), 2, 0, 1],
  ['the school refuses', {}, failed(500), 2, 1, 1],
  ['the school refuses for a month', {since: appStart - 31 * day}, failed(500), 2, 1, 0],
  ['a sibling has paid', {studentid: 8}, success, 0, 0, 1],
  ['it was at another school', {domain: 'https://south.example'}, success, 0, 0, 1],
  ['the app ended behind the kit', noReport, success, 0, 1, 0],
  ['the kit is still open', {...noReport, since: appStart + 1}, success, 0, 0, 1],
])('settled twice while %s', async (_, more, answer, posts, alerts, left) => {
  jest.mocked(feeUpdate).mockReset().mockImplementation(answer);
  jest
    .mocked(showAlert)
    .mockReset()
    .mockImplementation(({buttons}) => {
      const [ok] = boundButtons(buttons) ?? [];
      closePopups(); // a notification opens its screen beneath the alert
      ok?.onPress?.();
    });
  const student = {studentid: '7'} as DashboardData;
  store.dispatch(enterAccount({school: {id: 1, domain}, token: 'fresh', student}));
  const payment = {domain, studentid: 7, ORDER_ID: 5, since: appStart - day, report, ...more};
  await keepPayment(payment);
  await settlePayments();
  await settlePayments();
  expect([
    jest.mocked(feeUpdate).mock.calls.length,
    jest.mocked(showAlert).mock.calls.length,
    (await unsettledPayments()).length,
  ]).toEqual([posts, alerts, left]);
  if (posts) {
    expect(feeUpdate).toHaveBeenCalledWith(report, {domain, token: 'fresh'});
  }
  await forgetPayment(payment);
});
