/*
 * Runs `useSending` and `useForm` outside a page, with stubbed senders and fake timers. A sending
 * goes through `run`, and the tests read the outcome from the hook's state and from the callbacks.
 * One table covers what the user learns of a failure, another whether the page beneath is told.
 * The last two tests submit a form with a value missing, with and without alerts.
 */
import {act, renderHook} from '@testing-library/react-native';
import {Alert} from 'react-native';

import * as pages from '@/components/states/useReturn';
import type {ApiReply} from '@/contract/common';
import type {FailureKind} from '@/lib/failureText';
import * as network from '@/platform/network';
import {RequestFailure} from '@/services/http/createClient';

import {required, useForm} from './useForm';
import {saysYes, useSending} from './useSending';

// The wait before `onSent` passes only when a test advances the clock, so `done` can be checked
// before it ends.
beforeEach(() => jest.useFakeTimers());
afterEach(() => jest.useRealTimers());

const refused = new RequestFailure('POST', 'x', 422, {message: 'Too late'});
/**
 * With neither status nor body it stands for a request that got no answer.
 */
const lost = new RequestFailure('POST', 'x');
/**
 * The server's own words must not reach the user here: the table expects the general text instead.
 */
const broken = new RequestFailure('POST', 'x', 500, {message: 'SQLSTATE[42S02]'});

it.each<[string, () => Promise<unknown>, FailureKind, RegExp]>([
  [
    'an answer that says no',
    async () => ({success: false, message: 'Not allowed'}),
    'refused',
    /^Not allowed$/,
  ],
  ['a refusal', () => Promise.reject(refused), 'refused', /^Too late$/],
  ["a server's fault", () => Promise.reject(broken), 'fault', /^Something went wrong/],
  ['no answer', () => Promise.reject(lost), 'offline', /^Cannot connect/],
])('%s is not sent, tells why, and can be tried again', async (_, send, kind, reason) => {
  const [sending, onSent] = [jest.fn(send), jest.fn()];
  const {result} = renderHook(() => useSending(sending, {onSent}));
  await act(() => result.current.run());
  expect(result.current).toMatchObject({busy: false, done: false});
  expect(result.current.refusal).toEqual({kind, text: expect.stringMatching(reason)});
  // The second run reaches the sender only because a failure frees `isTaken` again.
  await act(() => result.current.run());
  expect(sending).toHaveBeenCalledTimes(2);
  expect(onSent).not.toHaveBeenCalled();
});

it('sends once, however often it is pressed, and leads on only for who is still there', async () => {
  const send = jest.fn(async () => undefined);
  const onSent = jest.fn();
  const start = () => renderHook(() => useSending(send, {onSent, confirmation: 2000}));
  const {result, unmount} = start();
  // Both calls come before a render could show `busy`, so it is the ref, set at once, that stops
  // the second.
  await act(() => Promise.all([result.current.run(), result.current.run()]));
  // Success keeps the hook taken until the confirmation is over, so this press sends nothing
  // either.
  await act(() => result.current.run());
  expect(send).toHaveBeenCalledTimes(1);
  expect(result.current.done).toBe(true);
  // Unmounting clears the timer, so the 2000 ms below lead nowhere.
  unmount();
  act(() => jest.advanceTimersByTime(2000));
  expect(onSent).not.toHaveBeenCalled();

  const again = start().result;
  await act(() => again.current.run());
  act(() => jest.advanceTimersByTime(2000));
  expect(onSent).toHaveBeenCalledTimes(1);
  expect(again.current.done).toBe(false);
});

// The page beneath is told unless the school has surely changed nothing. With `saysYes` an empty
// answer counts as a failure, yet one that leaves doubt, so it is told too.
it.each<[string, boolean, () => Promise<ApiReply | undefined>, {isOffline?: boolean}?]>([
  ['a yes', true, async () => ({})],
  ['an empty answer', true, async () => undefined],
  ["a server's fault", true, () => Promise.reject(broken)],
  ['a lost answer', true, () => Promise.reject(lost)],
  ['a refusal', false, () => Promise.reject(refused)],
  ['a clear no', false, async () => ({success: false})],
  ['what never left the phone', false, () => Promise.reject(lost), {isOffline: true}],
])('of %s the page beneath hears: %s', async (_, isTold, send, {isOffline = false} = {}) => {
  const tellBelow = jest.fn();
  jest.spyOn(pages, 'useTellBelow').mockReturnValue(tellBelow);
  // The same rejection is told when online and not when offline; only this answer separates the
  // two rows.
  jest.spyOn(network, 'isOnline').mockResolvedValue(!isOffline);
  const {result} = renderHook(() => useSending(send, {isSent: saysYes}));
  await act(() => result.current.run());
  expect(tellBelow).toHaveBeenCalledTimes(isTold ? 1 : 0);
});

it('an alert tells the first broken rule of a form whose fields show none', () => {
  const alert = jest.spyOn(Alert, 'alert').mockImplementation();
  const rules = {name: [['Enter a name', Boolean]], day: [['Select a day', Boolean]]} as const;
  const {result} = renderHook(() => useForm<{name: string; day: string}>(rules, {alerts: true}));
  act(() => result.current.set('name', 'Trip'));
  act(() => result.current.submit(jest.fn())());
  expect(alert.mock.lastCall).toContain('Select a day');
  expect(result.current).toMatchObject({isBroken: false});
});

it('a form begins with a record and holds more than texts', () => {
  const send = jest.fn();
  const initial = {title: 'Trip', type: undefined as {id: number} | undefined, files: [1]};
  const {result} = renderHook(() =>
    useForm({title: [required], type: [required], files: [required]}, {initial}),
  );
  // An emptied list must count as missing for `required`, just as the undefined `type` does.
  act(() => result.current.set('files', []));
  act(() => result.current.submit(send)());
  expect(result.current.field('title').errorText).toBeUndefined();
  expect(result.current.choice('type').errorText).toBe('Required');
  expect(result.current.field('files').errorText).toBe('Required');
  act(() => result.current.fill({type: {id: 2}, files: [2]}));
  act(() => result.current.submit(send)());
  expect(send).toHaveBeenCalledWith({title: 'Trip', type: {id: 2}, files: [2]});
});
