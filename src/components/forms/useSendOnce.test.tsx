import {renderHook} from '@testing-library/react-native';

import {RequestFailure} from '@/services/http/createClient';

import {useSendOnce} from './useSendOnce';

const noAnswer = new RequestFailure('POST', 'x');

/** Sends "Hello", whose answer gets lost, and then `next`; both tries are to reach `tries` sendings. */
test.each<[string, {before?: string[]; now: string[]; next?: string; tries: number}]>([
  ['A new row with what was sent counts as sent', {before: ['Bye'], now: ['Hello'], tries: 1}],
  ['one more of the same does too', {before: ['Hello'], now: ['Hello', 'Hello'], tries: 1}],
  ['an old one does not', {before: ['Hello'], now: ['Hello', 'Bye'], tries: 2}],
  ['without an earlier list none does', {now: ['Hello'], tries: 2}],
  ['a changed form is sent', {before: [], now: ['Hello', 'Hi'], next: 'Hi', tries: 2}],
])('%s', async (_, {before, now, next = 'Hello', tries}) => {
  const send = jest.fn(async (_text: string) => ({success: true}));
  send.mockRejectedValueOnce(noAnswer);
  const isIt = (row: string, text: string) => row === text;
  const {result} = renderHook(() => useSendOnce(send, {before, load: async () => now, isIt}));
  await expect(result.current('Hello')).rejects.toBe(noAnswer);
  await expect(result.current(next)).resolves.toEqual({success: true});
  expect(send).toHaveBeenCalledTimes(tries);
});

test('What the school refuses has not arrived, whatever it holds from before', async () => {
  const refused = new RequestFailure('POST', 'x', 422);
  const send = jest.fn(async (_photo: string) => ({success: true}));
  send.mockRejectedValueOnce(noAnswer).mockRejectedValue(refused);
  const kept = {before: [], load: async () => ['from 1 to 2 May'], isIt: () => true};
  const {result} = renderHook(() => useSendOnce(send, kept));
  await expect(result.current('old photo')).rejects.toBe(noAnswer);
  await expect(result.current('new photo')).rejects.toBe(refused);
  await expect(result.current('new photo')).rejects.toBe(refused);
});

test('What was given up has time to arrive; without the list nothing is sent', async () => {
  jest.useFakeTimers();
  const send = jest.fn(async (): Promise<undefined> => {
    jest.advanceTimersByTime(20_000);
    throw noAnswer;
  });
  const load = jest.fn(() => Promise.reject(noAnswer));
  const {result} = renderHook(() => useSendOnce(send, {before: [], load, isIt: () => true}));
  await expect(result.current()).rejects.toBe(noAnswer);
  const again = expect(result.current()).rejects.toBe(noAnswer);
  await jest.advanceTimersByTimeAsync(9000);
  expect(load).not.toHaveBeenCalled();
  await jest.advanceTimersByTimeAsync(1000);
  await again;
  expect([load, send].map(each => each.mock.calls.length)).toEqual([1, 1]);
  jest.useRealTimers();
});
