/*
 * Checks the search for a position on a fake clock, with `expo-location` mocked. The hook tests
 * let `usePosition` read about once a second, advance time with `pass` and look at the result in
 * between; the refusal test calls `readPosition` directly. Each test sets up its own readings, and
 * `beforeEach` clears those left over.
 */
import {act, renderHook} from '@testing-library/react-native';
import {
  enableNetworkProviderAsync,
  getCurrentPositionAsync,
  getForegroundPermissionsAsync,
  requestForegroundPermissionsAsync,
} from 'expo-location';
import {AppState, type AppStateStatus} from 'react-native';

import {withSystemDialog} from './systemDialogs';
import {readPosition, usePosition} from './position';

jest.mock('expo-location', () => ({
  Accuracy: {},
  enableNetworkProviderAsync: jest.fn(),
  getCurrentPositionAsync: jest.fn(),
  getForegroundPermissionsAsync: jest.fn(),
  requestForegroundPermissionsAsync: jest.fn(),
}));

const read = jest.mocked(getCurrentPositionAsync);
const fix = (accuracy: number | null, latitude = 30) =>
  ({coords: {latitude, longitude: 78, accuracy}}) as never;
/**
 * The phone first reports no permission, so `askUser` goes on to the request, whose answer is made
 * of `granted` and `details`.
 */
const allow = (granted: boolean, details = {}) => {
  jest.mocked(getForegroundPermissionsAsync).mockResolvedValue({granted: false} as never);
  jest.mocked(requestForegroundPermissionsAsync).mockResolvedValue({granted, ...details} as never);
};
const pass = (ms: number) => act(() => jest.advanceTimersByTimeAsync(ms));

beforeEach(() => {
  jest.useFakeTimers();
  read.mockReset();
  jest.mocked(enableNetworkProviderAsync).mockReset().mockResolvedValue();
  allow(true);
});
afterEach(() => jest.useRealTimers());

it('reads on until 300 m or better, and takes no worse reading', async () => {
  // 301 m just misses the limit and an unknown accuracy counts as infinite, so only the third
  // reading ends the search. Reads start at about 0, 1000 and 2000 ms: at 1500 ms two have come
  // and neither was good enough.
  read
    .mockResolvedValueOnce(fix(301, 1))
    .mockResolvedValueOnce(fix(null, 2))
    .mockResolvedValueOnce(fix(300, 3));
  const {result} = renderHook(() => usePosition());
  await pass(1500);
  expect(result.current).toBeUndefined();
  await pass(5000);
  expect(result.current).toEqual({latitude: 3, longitude: 78, accuracy: 300});
  expect(read).toHaveBeenCalledTimes(3);
});

it('drops what arrives after the screen has closed or a place was chosen, and reads no more', async () => {
  read.mockImplementation(
    () => new Promise(resolve => setTimeout(() => resolve(fix(10)), 4000)) as never,
  );
  const chosen = renderHook(({isWanted}: {isWanted: boolean}) => usePosition(isWanted), {
    initialProps: {isWanted: true},
  });
  // The reading would be exact but takes 4000 ms; by then the signal is aborted, so it is not
  // stored.
  await pass(100);
  chosen.rerender({isWanted: false});
  await pass(20_000);
  expect(chosen.result.current).toBeUndefined();

  read.mockResolvedValue(fix(5000));
  const closed = renderHook(() => usePosition());
  await pass(100);
  closed.unmount();
  // The search is in its pause here; when that ends it sees the aborted signal and returns before
  // another read.
  const asked = read.mock.calls.length;
  await pass(20_000);
  expect(read).toHaveBeenCalledTimes(asked);
});

it('tells a refusal from a phone that does not know, also when it never answers', async () => {
  const vague = [{android: {accuracy: 'coarse'}}, {ios: {accuracy: 'reduced'}}];
  // Undefined stands for a plain no; the other two are granted, but only approximately, which
  // `readPosition` also answers with a refusal.
  for (const details of [undefined, ...vague]) {
    allow(details !== undefined, details);
    expect(await readPosition()).toBe('refused');
  }
  allow(true, {android: {accuracy: 'fine'}});
  read.mockRejectedValueOnce(new Error('switched off'));
  expect(await readPosition()).toBe('unknown');
  read.mockReturnValueOnce(new Promise(() => undefined));
  const late = jest.fn();
  void readPosition().then(late);
  // The limit is 15,000 ms: no answer yet at 14,900, 'unknown' by 15,100.
  await pass(14_900);
  expect(late).not.toHaveBeenCalled();
  await pass(200);
  expect(late).toHaveBeenCalledWith('unknown');
});

it('asks once for a better accuracy, and reads on by itself after a no', async () => {
  jest.mocked(enableNetworkProviderAsync).mockRejectedValue(new Error('No thanks'));
  // The 5000 m reading sends the loop round again with `mayAsk` false, so the second read comes
  // without a question.
  read.mockResolvedValueOnce(fix(5000)).mockResolvedValueOnce(fix(10));
  const {result} = renderHook(() => usePosition());
  await pass(5000);
  expect(result.current).toMatchObject({accuracy: 10});
  expect(enableNetworkProviderAsync).toHaveBeenCalledTimes(1);
});

it('looks anew after a return to the app, but not after a system dialog such as the camera', async () => {
  const watch = jest.spyOn(AppState, 'addEventListener');
  const turnTo = (...states: AppStateStatus[]) =>
    act(async () =>
      states.forEach(state => watch.mock.calls.forEach(([, changed]) => changed(state))),
    );
  read.mockResolvedValueOnce(fix(10, 1));
  const {result} = renderHook(() => usePosition());
  await pass(5000);
  // While a system dialog is open, going to the background does not count as leaving, so the found
  // position stays.
  await withSystemDialog(() => turnTo('background', 'active'));
  expect(result.current).toMatchObject({latitude: 1});

  await pass(2000);
  // The new reading takes a second, which leaves time to see that the old position, found under
  // the earlier count of returns, no longer shows.
  read.mockReturnValueOnce(new Promise(resolve => setTimeout(() => resolve(fix(10, 2)), 1000)));
  await turnTo('background', 'active');
  expect(result.current).toBeUndefined();
  await pass(2000);
  expect(result.current).toMatchObject({latitude: 2});
});
