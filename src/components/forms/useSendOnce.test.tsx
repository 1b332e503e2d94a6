/*
 * Plays a user who presses "Send" again after an unclear answer, and checks both what they are
 * told and how often the request really goes out. `send` and the school's list are fakes whose
 * answers are set per press: a value, a failure or silence. Doubts live in the rendered hook, so
 * the presses of one test build on each other and their order matters. Time is fake throughout,
 * because the hook waits before it asks for the list and gives up on one that doesn't come.
 */
import {act, renderHook} from '@testing-library/react-native';

import type {ApiReply} from '@/contract/common';
import * as network from '@/platform/network';
import * as toasts from '@/platform/toast';
import {RequestFailure} from '@/services/http/createClient';
import {store} from '@/Store/store';

import {Unconfirmed} from './settling';
import {useSendOnce} from './useSendOnce';

const yes = {success: true};
const failed = (status?: number) => new RequestFailure('POST', 'x', status);
/**
 * No status means that no answer came: the request may have arrived or not.
 */
const lost = failed();
const silence = 'silence';
const unconfirmed = new Unconfirmed();
const answer = async <Value,>(
  value: Value | RequestFailure | Unconfirmed | typeof silence,
): Promise<Value> => {
  if (value instanceof RequestFailure || value instanceof Unconfirmed) {
    throw value;
  }
  // Silence is a promise that never settles, so just the time limit of the hook can end the wait
  // for it.
  return value === silence ? new Promise<never>(() => undefined) : (value as Value);
};
/**
 * Exact equality: a row fits one text and no longer one that begins alike.
 */
const isIt = (row: string, text: string) => row === text;

beforeEach(() => jest.useFakeTimers());
afterEach(() => {
  jest.useRealTimers();
  // Spies on the store and the network would otherwise reach into the next test.
  jest.restoreAllMocks();
});

type Send = (text: string) => Promise<ApiReply | undefined>;
/** Presses "Send" and gives the reply, or what the user is told, within 10 seconds. */
const press = async (send: Send, text = 'Hello') => {
  let outcome: unknown;
  await act(async () => {
    send(text).then(
      reply => (outcome = reply),
      (failure: Error) => (outcome = failure.message),
    );
    await jest.advanceTimersByTimeAsync(10_000);
  });
  return outcome;
};

const hasOne = /already has one like this. Press again/;
const unknown = /did not say whether/;
const hello = ['Hello'];

/**
 * "Hello" is sent and gets the answer `first`; then `next` is. `now` is what the school's list holds by
 * then, or why it doesn't come. `told` is what the user hears if it isn't a yes.
 */
type Case = {
  first: ApiReply | RequestFailure | Unconfirmed;
  before?: string[];
  /**
   * `silence` also serves as a proof: where the list must not be asked, asking would end in the
   * "did not say" message instead of a yes.
   */
  now?: string[] | RequestFailure | typeof silence;
  next?: string;
  isEdit?: boolean;
  isOffline?: boolean;
  /**
   * Counts both presses: 1 means that the second was settled without sending, 2 that it went out
   * again.
   */
  sent: number;
  told?: RegExp;
};
// Rows are counted, not just looked for. With one "Hello" before and two now, 2 > 1 is a yes; with
// one before and one now, nothing has arrived and it is sent again. Without a `before`, a single
// "Hello" may be older, so the user decides.
test.each<[string, Case]>([
  ['One row more is a yes', {first: lost, before: [], now: hello, sent: 1}],
  ['also among older ones', {first: lost, before: hello, now: ['Hello', 'Hello'], sent: 1}],
  ["or a server's fault", {first: failed(500), before: [], now: hello, sent: 1}],
  ['or what a page could not confirm', {first: unconfirmed, before: [], now: hello, sent: 1}],
  ['An old row is none', {first: lost, before: hello, now: ['Hello', 'Bye'], sent: 2}],
  ['A refusal leaves no doubt', {first: failed(422), now: silence, sent: 2}],
  ['nor does a clear no', {first: {success: false}, now: silence, sent: 2}],
  ['nor does a phone without a connection', {first: lost, now: silence, isOffline: true, sent: 2}],
  ['A changed text just goes out', {first: lost, now: silence, next: 'Hi', sent: 2}],
  ['A correction too', {first: lost, now: silence, isEdit: true, sent: 2}],
  ['Without a row like it, it is sent', {first: lost, now: ['Bye'], sent: 2}],
  ['One that may be older is left to the user', {first: lost, now: hello, sent: 1, told: hasOne}],
  ['So is a list that fails', {first: lost, before: [], now: failed(500), sent: 1, told: unknown}],
  ['and one that never comes', {first: lost, before: [], now: silence, sent: 1, told: unknown}],
])('%s', async (_, {first, before, now = [], next, isEdit, isOffline, sent, told}) => {
  jest.spyOn(network, 'isOnline').mockResolvedValue(!isOffline);
  const send = jest.fn<ReturnType<Send>, [string]>(async () => yes);
  // Just the first press gets this answer; any later one that goes out gets a yes.
  send.mockImplementationOnce(() => answer<ApiReply>(first));
  const list = {before, load: () => answer<string[]>(now), isIt, isEdit};
  const {result} = renderHook(() => useSendOnce(send, list));
  await press(result.current.send);
  // An undefined `next` falls back to "Hello" in `press`, which is the same entry again.
  expect(await press(result.current.send, next)).toEqual(told ? expect.stringMatching(told) : yes);
  expect(send).toHaveBeenCalledTimes(sent);
});

// The entry sent in between has a clear answer and is in no doubt itself, but it must not wipe out
// the doubt about "Hello". The third press therefore finds one row more than the empty list and
// sends nothing.
test.each<[string, ApiReply | RequestFailure]>([
  ['a refused one', failed(422)],
  ['a sent one', yes],
])('Back from %s to a text in doubt, the list is asked', async (_, second) => {
  const send = jest.fn<ReturnType<Send>, [string]>(() => answer(second));
  send.mockImplementationOnce(() => answer<undefined>(lost));
  const {result} = renderHook(() => useSendOnce(send, {before: [], load: async () => hello, isIt}));
  await press(result.current.send);
  await press(result.current.send, 'Hello, with a photo');
  expect(await press(result.current.send)).toEqual(yes);
  expect(send).toHaveBeenCalledTimes(2);
});

test('A new row that fits other entries in doubt as well is left to the user, once', async () => {
  const send = jest.fn<ReturnType<Send>, [string]>(() => answer<undefined>(lost));
  let now = hello;
  const list = {
    before: [],
    load: async () => now,
    // Here the row "Hello" fits both texts, so it cannot tell which of the two has arrived.
    isIt: (row: string, text: string) => text.startsWith(row),
  };
  const {result} = renderHook(() => useSendOnce(send, list));
  await press(result.current.send);
  await press(result.current.send, 'Hello, with a photo');
  expect(await press(result.current.send, 'Hello, with a photo')).toMatch(hasOne);
  // The list just seen, with one "Hello", has become the new `before`. Now 1 > 1 fails, so this
  // press sends.
  expect(await press(result.current.send, 'Hello, with a photo')).toBe(lost.message);
  now = ['Hello', 'Hello'];
  // Two rows against one is a yes this time: the plain "Hello" was sent before that list came, so
  // it can't be the source of the new row.
  expect(await press(result.current.send, 'Hello, with a photo')).toEqual(yes);
  expect(send).toHaveBeenCalledTimes(3);
});

// The five presses in turn: lost, warned, sent and refused, warned again, confirmed. The refusal
// answers just the second request, so the first one stays in doubt; the warning is used up by that
// press and has to be given anew.
test('Without the list each second press sends; a refusal leaves the doubt, and the list ends it', async () => {
  const send = jest.fn<ReturnType<Send>, [string]>();
  const refused = failed(422);
  send.mockImplementationOnce(() => answer<undefined>(lost));
  send.mockImplementationOnce(() => answer<undefined>(refused));
  let now: string[] | typeof silence = silence;
  const list = {before: [], load: () => answer<string[]>(now), isIt};
  const {result} = renderHook(() => useSendOnce(send, list));
  const outcomes = [];
  for (let turn = 0; turn < 4; turn++) {
    outcomes.push(await press(result.current.send));
  }
  // The list has not come until now, so it is still compared with the empty `before`: 1 > 0.
  now = hello;
  outcomes.push(await press(result.current.send));
  const asked = expect.stringMatching(unknown);
  expect(outcomes).toEqual([lost.message, asked, refused.message, asked, yes]);
  expect(send).toHaveBeenCalledTimes(2);
});

// The third press asks the list about "Bye", finds "Hello" alone and sends "Bye" again. That list
// may become the `before` of "Bye" but not of "Hello", or the last press would compare 1 with 1
// and send a second "Hello".
test('A text that has arrived stays known while the list is asked for another one', async () => {
  const send = jest.fn<ReturnType<Send>, [string]>(() => answer<undefined>(lost));
  const {result} = renderHook(() => useSendOnce(send, {before: [], load: async () => hello, isIt}));
  for (const text of ['Hello', 'Bye', 'Bye']) {
    await press(result.current.send, text);
  }
  expect(await press(result.current.send)).toEqual(yes);
  expect(send).toHaveBeenCalledTimes(3);
});

// Both texts are candidates for the new row, yet `isIt` fits it to one of them, so that one is
// confirmed without a third request.
test.each<[string, string]>([
  ['the changed text', 'Bye'],
  ['the first one', 'Hello'],
])('Of two texts in doubt the list tells which has arrived: %s', async (_, text) => {
  const send = jest.fn<ReturnType<Send>, [string]>(() => answer<undefined>(lost));
  const list = {before: [], load: async () => [text], isIt};
  const {result} = renderHook(() => useSendOnce(send, list));
  await press(result.current.send);
  await press(result.current.send, 'Bye');
  expect(await press(result.current.send, text)).toEqual(yes);
  expect(send).toHaveBeenCalledTimes(2);
});

const changed = /^You changed the user/;
// The second case ends with the same child as it began, and still counts as a change. Signing out
// shows no toast, though the press itself fails with the same message.
test.each<[string, (string | null)[], RegExp[]]>([
  ['a change of child', ['brother'], [changed]],
  ['one back again', ['brother', 'sister'], [changed]],
  ['signing out', [null], []],
])('After %s nothing goes out, and a failure is told: %s', async (_, next, told) => {
  const state = store.getState();
  const watch = jest.spyOn(store, 'subscribe');
  const enter = (dataOwner: string | null) => {
    jest.spyOn(store, 'getState').mockReturnValue({
      ...state,
      dashboard: {...state.dashboard, dataOwner},
    });
    // The state is mocked rather than dispatched, so the store calls nobody; the listeners caught
    // by the spy are called by hand.
    watch.mock.calls.forEach(([listener]) => listener());
  };
  const toast = jest.spyOn(toasts, 'showToast').mockReturnValue(() => undefined);
  const texts = () => toast.mock.calls.map(([{text}]) => text);
  // The user changes while the request is under way, before its answer comes.
  const leaveWith = async <Value,>(value: Value | RequestFailure) => {
    next.forEach(enter);
    return answer(value);
  };
  const send = jest.fn<ReturnType<Send>, [string]>(() => answer<undefined>(lost));
  // The sibling's list may hold the same.
  const list = {before: [], load: () => leaveWith(hello), isIt};
  const {result} = renderHook(() => useSendOnce(send, list));
  enter('sister');
  await press(result.current.send);
  expect(texts()).toEqual([]);
  // The list alone would be a yes, with "Hello" against an empty `before`. The user has to be
  // checked before its rows are read, or one child's list would confirm what was sent for another.
  expect(await press(result.current.send)).toMatch(changed);
  expect(send).toHaveBeenCalledTimes(1);
  expect(texts()).toEqual(told.map(text => expect.stringMatching(text)));

  enter('sister');
  toast.mockClear();
  // The same change during the sending itself, with a text that is in no doubt and so goes out
  // without asking the list.
  send.mockImplementationOnce(() => leaveWith<undefined>(lost));
  await press(result.current.send, 'Bye');
  expect(texts()).toEqual(told.map(text => expect.stringMatching(text)));
});

// One press covers it all: an empty answer puts the entry in doubt and asks for the list in the
// same call. One row more gives a yes, none gives the general failure.
test.each<[string, string[], unknown]>([
  ['yes', hello, yes],
  ['no', [], expect.stringMatching(/^Something went wrong/)],
])('After an empty answer the list tells at once: %s', async (_, now, outcome) => {
  const {result} = renderHook(() =>
    useSendOnce(async (_text: string) => undefined, {before: [], load: async () => now, isIt}),
  );
  expect(await press(result.current.send)).toEqual(outcome);
});

// After `doubtNext` the first press counts as a second one. A row that the page already knew may
// be the one sent before the app ended or an older one, so it proves nothing; a row that came
// later does.
test.each<[string, string[], unknown]>([
  ['has got one like it since: a yes', [], yes],
  ['had one like it before: left to the user', hello, expect.stringMatching(hasOne)],
])(
  'What may have been sent before the app ended, where the list %s',
  async (_, before, outcome) => {
    const send = jest.fn<ReturnType<Send>, [string]>(async () => yes);
    const {result} = renderHook(() => useSendOnce(send, {before, load: async () => hello, isIt}));
    result.current.doubtNext();
    expect(await press(result.current.send)).toEqual(outcome);
    expect(send).not.toHaveBeenCalled();
  },
);

test('A list that came after the sending tells nothing; the one that was asked for does', async () => {
  const send = jest.fn<ReturnType<Send>, [string]>(() => answer<undefined>(lost));
  let now = hello;
  const {result, rerender} = renderHook(
    ({before}: {before?: string[]}) => useSendOnce(send, {before, load: async () => now, isIt}),
    {initialProps: {}},
  );
  await press(result.current.send);
  // The doubt keeps the `before` from the moment of sending, here none. Taking over this later
  // list would give 1 against 1 and send again, though its row may be the very one that was sent.
  rerender({before: hello});
  expect(await press(result.current.send)).toMatch(hasOne);
  expect(await press(result.current.send)).toBe(lost.message);
  now = ['Hello', 'Hello'];
  // The list that the hook asked for itself does count: it held one "Hello", now there are two.
  expect(await press(result.current.send)).toEqual(yes);
  expect(send).toHaveBeenCalledTimes(2);
});

test('What was given up has time to arrive before the list is asked for', async () => {
  const send = jest.fn<ReturnType<Send>, [string]>(async () => {
    // Moves the clock while the request is out, so it fails 20 seconds after it was sent.
    jest.advanceTimersByTime(20_000);
    return answer<undefined>(lost);
  });
  const load = jest.fn(async () => hello);
  const {result} = renderHook(() => useSendOnce(send, {before: [], load, isIt}));
  // Called without `press`, whose 10 seconds would use up the wait that is measured here.
  await act(() => result.current.send('Hello').catch(() => undefined));
  await act(async () => {
    void result.current.send('Hello');
    await jest.advanceTimersByTimeAsync(9000);
  });
  // After 9 seconds, 29 since the sending, the list is not asked yet, but the user already sees
  // the title: the wait belongs to the check.
  expect(load).not.toHaveBeenCalled();
  expect(result.current.busyTitle).toMatch(/^Checking whether/);
  await act(() => jest.advanceTimersByTimeAsync(1000));
  expect(result.current.busyTitle).toBeUndefined();
  // One more second and the list is asked, once. It has the new row, so nothing is sent again.
  expect([load, send].map(each => each.mock.calls.length)).toEqual([1, 1]);
});
