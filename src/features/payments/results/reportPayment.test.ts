import type {FormPart} from '@/services/http/uploadForm';

import {feeUpdate} from '../feesService';
import {reportPayment} from './reportPayment';

jest.mock('../feesService', () => ({feeUpdate: jest.fn()}));

const session = {domain: 'https://school.example/', token: 'the payer'};
const pending = {status: 'Pending'};
const success = {status: 'Success', redirect_path: 'receipt/7'};
const receipt = 'https://school.example/receipt/7';

beforeEach(() => jest.useFakeTimers());
afterEach(() => jest.useRealTimers());

test.each([
  [[success], 1, receipt],
  [[pending, {}, success], 3, receipt],
  [[pending, pending, pending], 3, undefined],
  [[undefined], 1, undefined],
])('after the answers %j', async (answers, posts, path) => {
  jest.mocked(feeUpdate).mockReset();
  answers.forEach(data => jest.mocked(feeUpdate).mockResolvedValueOnce({data}));
  const payment = {ORDER_ID: 7, responseData: {id: 'pay_1'}, session};
  const report = reportPayment(payment).catch(() => undefined);
  await jest.advanceTimersByTimeAsync(20_000);
  expect((await report)?.receipt).toBe(path);
  expect(feeUpdate).toHaveBeenCalledTimes(posts);
  const parts: FormPart[] = [
    ['ORDERID', 7],
    ['response', '{"id":"pay_1"}'],
  ];
  expect(jest.mocked(feeUpdate).mock.lastCall).toEqual([parts, session]);
});
