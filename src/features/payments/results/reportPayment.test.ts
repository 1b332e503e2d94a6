import type {FormPart} from '@/services/http/uploadForm';
import {auth} from '@/Store/slices/auth';
import {store} from '@/Store/store';

import {feeUpdate} from '../feesService';
import {reportPayment} from './reportPayment';

jest.mock('../feesService', () => ({feeUpdate: jest.fn()}));

const answers = (...statuses: (string | undefined)[]) => {
  jest.mocked(feeUpdate).mockReset();
  for (const status of statuses) {
    const data = status === undefined ? undefined : {status, redirect_path: 'receipt/7'};
    jest.mocked(feeUpdate).mockResolvedValueOnce({data});
  }
};

beforeEach(() => jest.useFakeTimers());
afterEach(() => jest.useRealTimers());

test.each([
  [['Success'], 1, 'receipt/7'],
  [['Pending', 'Pending', 'Success'], 3, 'receipt/7'],
  [['Pending', 'Pending', 'Pending'], 3, undefined],
  [[undefined], 1, undefined],
])('after the answers %j', async (statuses, posts, path) => {
  answers(...statuses);
  const report = reportPayment({ORDER_ID: 7, responseData: {id: 'pay_1'}}).catch(() => undefined);
  await jest.advanceTimersByTimeAsync(20_000);
  expect((await report)?.path).toBe(path);
  expect(feeUpdate).toHaveBeenCalledTimes(posts);
  const parts: FormPart[] = [
    ['ORDERID', 7],
    ['response', '{"id":"pay_1"}'],
  ];
  expect(jest.mocked(feeUpdate).mock.lastCall).toEqual([parts]);
});

test('nothing is reported as another account', async () => {
  answers('Pending', 'Success');
  const report = reportPayment({ORDER_ID: 7, payment_verify: '1'}).catch(() => 'ended');
  await jest.advanceTimersByTimeAsync(5000);
  store.dispatch(auth.actions.loginSuccess({token: 'other', navigateToChangePassword: false}));
  await jest.advanceTimersByTimeAsync(5000);
  expect(await report).toBe('ended');
  expect(feeUpdate).toHaveBeenCalledTimes(1);
});
