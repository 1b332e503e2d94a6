import {NavigationRouteContext} from '@react-navigation/native';
import AsyncStorage from '@react-native-async-storage/async-storage';
import {act, renderHook} from '@testing-library/react-native';
import type {ReactNode} from 'react';
import {Provider} from 'react-redux';

import type {Choice} from '@/contract/common';
import type {DashboardData} from '@/contract/home';
import type {MailRecord} from '@/contract/messages';
import {useIsOpen} from '@/platform/useIsOpen';
import {enterAccount, leaveAccount} from '@/Store/account';
import {forgetDrafts} from '@/Store/drafts';
import {auth} from '@/Store/slices/auth';
import {store} from '@/Store/store';

import {fetchOutbox} from './mailService';
import {useMailForm} from './useMailForm';

jest.mock('./mailService', () => ({fetchOutbox: jest.fn()}));
jest.mock('@/navigation/container', () => ({returnTo: jest.fn()}));
jest.mock('@/platform/useIsOpen', () => ({useIsOpen: jest.fn()}));

const enter = (studentid: number) => {
  const student = {studentid} as DashboardData;
  store.dispatch(enterAccount({school: {id: 1, domain: 'https://x.example'}, token: 'x', student}));
};

const post = jest.fn();
const empty = {teacher: undefined as Choice | undefined, message: '', files: []};

const open = async (name: string, data?: MailRecord, wait = 100) => {
  const route = {key: 'page', name, params: data && {data}};
  const page = renderHook(() => useMailForm(empty, {}, post, 'MailBox'), {
    wrapper: ({children}: {children: ReactNode}) => (
      <Provider store={store}>
        <NavigationRouteContext value={route}>{children}</NavigationRouteContext>
      </Provider>
    ),
  });
  if (wait) {
    await act(async () => jest.advanceTimersByTimeAsync(wait));
  }
  return page;
};
type Page = Awaited<ReturnType<typeof open>>;

const write = async (page: Page) => {
  await act(async () => page.result.current.form.set('teacher', {id: 1, name: 'Meera Nair'}));
  await act(async () => page.result.current.form.set('message', 'Thank you'));
};
const send = (page: Page) =>
  act(async () => {
    page.result.current.form.submit(page.result.current.sending.run)();
    await jest.advanceTimersByTimeAsync(100);
  });
/** The phone ends the app while another one lies over it. */
const end = async (...pages: Page[]) => {
  jest.mocked(useIsOpen).mockReturnValue(false);
  await act(async () => pages.forEach(page => page.rerender({})));
  pages.forEach(page => page.unmount());
  jest.mocked(useIsOpen).mockReturnValue(true);
};
const entries = async () =>
  (await AsyncStorage.getAllKeys()).filter(name => name.startsWith('answers'));

beforeEach(() => {
  jest.useFakeTimers({now: new Date(2027, 0, 4, 12)});
  jest.mocked(useIsOpen).mockReturnValue(true);
  jest.mocked(fetchOutbox).mockResolvedValue({data: {communicationarray: []}});
  post.mockReset().mockResolvedValue({success: true});
  enter(7);
});
afterEach(async () => {
  await forgetDrafts();
  jest.useRealTimers();
});

const hour = 3_600_000;
const whole = {teacher: {id: 1}, message: 'Thank you'};

it.each<[string, {student?: number; name?: string; data?: MailRecord; later?: number}, object]>([
  ['comes back', {}, whole],
  ['is none to another one', {data: {id: 2}}, empty],
  ['is no new mail', {name: 'ComposeMail', data: undefined}, empty],
  ['is no other child’s', {student: 8}, empty],
  ['comes back on a later day, too', {later: 24 * hour}, whole],
])('an answer that was being written when the app was ended %s', async (_, then, shown) => {
  const page = await open('ReplyMail', {id: 1});
  await write(page);
  expect(await entries()).toEqual([]);
  await end(page);

  jest.setSystemTime(Date.now() + (then.later ?? 0));
  enter(then.student ?? 7);
  const {name, data} = {name: 'ReplyMail', data: {id: 1}, ...then};
  const {form} = (await open(name, data)).result.current;
  expect(form.values).toMatchObject(shown);
  expect(form.isChanged).toBe(shown !== empty);
  expect(await entries()).toHaveLength(shown === empty ? 1 : 0);
});

const endSession = () => void store.dispatch(auth.actions.logoutSuccess());

it.each<[string, () => void, number, object]>([
  ['its session has ended stands there again', endSession, 7, whole],
  ['its session has ended is none to another child', endSession, 8, empty],
  ['its user has signed out is gone', () => void store.dispatch(leaveAccount()), 7, empty],
  ['the child was changed is gone', () => enter(8), 7, empty],
  ['it was closed is gone', () => undefined, 7, empty],
])('a mail whose page went since %s', async (_, leave, next, shown) => {
  const page = await open('ComposeMail');
  await write(page);
  await act(async () => {
    leave();
    page.unmount();
  });
  enter(next);
  expect((await open('ComposeMail')).result.current.form.values).toMatchObject(shown);
  expect(await entries()).toHaveLength(next === 7 ? 0 : 1);
});

it('what is typed before it is back stays', async () => {
  const page = await open('ComposeMail');
  await write(page);
  await end(page);
  const next = await open('ComposeMail', undefined, 0);
  await act(async () => {
    next.result.current.form.set('message', 'Dear Sir');
    await jest.advanceTimersByTimeAsync(100);
  });
  expect(next.result.current.form.values).toMatchObject({teacher: {id: 1}, message: 'Dear Sir'});
});

it('an empty mail over it, or one that is closed before it is back, takes nothing of it away', async () => {
  const page = await open('ComposeMail');
  await write(page);
  await end(page, await open('ComposeMail'));
  (await open('ComposeMail', undefined, 0)).unmount();
  await act(async () => jest.advanceTimersByTimeAsync(100));
  expect((await open('ComposeMail')).result.current.form.values).toMatchObject(whole);
});

it('nothing is kept of a form that was only opened, nor of a mail that has left', async () => {
  await end(await open('ComposeMail'));
  expect(await entries()).toEqual([]);
  const page = await open('ComposeMail');
  await write(page);
  await send(page);
  await end(page);
  expect(post).toHaveBeenCalledTimes(1);
  expect(await entries()).toEqual([]);
});

it('a mail that lacked something when the app was ended is just sent, also if the school has one like it', async () => {
  jest
    .mocked(fetchOutbox)
    .mockResolvedValue({data: {communicationarray: [{id: 9, message: 'Thank you'}]}});
  const page = await open('ComposeMail');
  await send(page);
  await write(page);
  await end(page);
  await send(await open('ComposeMail'));
  expect(post).toHaveBeenCalledTimes(1);
});

it('a mail whose answer was lost with the app is not sent twice without a word', async () => {
  post.mockReturnValueOnce(new Promise(() => undefined));
  const page = await open('ComposeMail');
  await write(page);
  await send(page);
  await end(page);
  await end(await open('ComposeMail'));

  jest
    .mocked(fetchOutbox)
    .mockResolvedValue({data: {communicationarray: [{id: 9, message: 'Thank you'}]}});
  const next = await open('ComposeMail');
  await send(next);
  expect(next.result.current.sending.refusal).toEqual({
    kind: 'unsure',
    text: expect.stringMatching(/already has one like this/),
  });
  expect(post).toHaveBeenCalledTimes(1);
  await send(next);
  expect(post).toHaveBeenCalledTimes(2);
});
