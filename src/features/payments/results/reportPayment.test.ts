import type {DashboardData} from '@/contract/home';
import {sessionContext} from '@/services/http/apiClient';
import type {FormPart} from '@/services/http/uploadForm';
import {enterAccount} from '@/Store/account';
import {store} from '@/Store/store';

import {feeUpdate} from '../feesService';
import {reportPayment, sendReport} from './reportPayment';

jest.mock('../feesService', () => ({feeUpdate: jest.fn()}));

const session = {domain: 'https://school.example/', token: 'the payer'};
const pending = {status: 'Pending'};
const success = {status: 'Success', redirect_path: 'receipt/7'};
const receipt = 'https://school.example/receipt/7';

beforeEach(() => jest.useFakeTimers());
afterEach(() => jest.useRealTimers());

test.each([
  [1, [success], 1, receipt],
  [2, [pending, {}, success], 3, receipt],
  [3, [pending, pending, pending], 3, undefined],
  [4, [undefined], 1, undefined],
])(
  'order %j is reported by two at once, after the answers %j',
  async (order, answers, posts, path) => {
    jest.mocked(feeUpdate).mockReset();
    answers.forEach(data => jest.mocked(feeUpdate).mockResolvedValueOnce({data}));
    const payment = {ORDER_ID: order, responseData: {id: 'pay_1'}, session};
    const report = reportPayment(payment).catch(() => undefined);
    const other = reportPayment(payment).catch(() => undefined);
    await jest.advanceTimersByTimeAsync(20_000);
    expect((await report)?.receipt).toBe(path);
    expect(await other).toBe(await report);
    expect(feeUpdate).toHaveBeenCalledTimes(posts);
    const parts: FormPart[] = [
      ['ORDERID', order],
      ['response', '{"id":"pay_1"}'],
    ];
    expect(jest.mocked(feeUpdate).mock.lastCall).toEqual([parts, session]);
  },
);

it('brings a confirmation to the fee pages, once, when the payer has changed the child and is back', async () => {
  const enter = (studentid: number, token: string) => {
    const student = {studentid} as DashboardData;
    store.dispatch(enterAccount({school: {id: 1, domain: session.domain}, token, student}));
    return sessionContext();
  };
  jest.mocked(feeUpdate).mockResolvedValueOnce({data: pending});
  jest.mocked(feeUpdate).mockResolvedValueOnce({data: success});
  const reports = [sendReport(5, [], enter(7, 'before'))];
  enter(8, 'of a sibling');
  const now = enter(7, 'after');
  reports.push(sendReport(5, [], now), sendReport(5, [], now));
  await jest.advanceTimersByTimeAsync(20_000);
  await Promise.all(reports);
  expect(store.getState().fees.confirmedOrders).toEqual(['5']);
});
