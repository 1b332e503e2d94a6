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
