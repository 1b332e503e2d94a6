import {act, renderHook} from '@testing-library/react-native';

import type {DashboardData} from '@/contract/home';
import {useIsOpen} from '@/platform/useIsOpen';
import {enterAccount} from '@/Store/account';
import {store} from '@/Store/store';

import {useForm} from './useForm';
import {useFormDraft} from './useFormDraft';

jest.mock('@/platform/useIsOpen', () => ({useIsOpen: jest.fn(() => true)}));

const useLeave = () => {
  const form = useForm({}, {initial: {day: '', reason: ''}});
  const sending = {busy: false, done: false};
  useFormDraft('Leave', {form, sending, sendOnce: {doubtNext: jest.fn()}, days: ['day']});
  return form;
};

it('a form comes back whole, but after midnight without its "Today"', async () => {
  jest.useFakeTimers({now: new Date(2027, 0, 4, 23, 58)});
  const student = {studentid: 7} as DashboardData;
  store.dispatch(enterAccount({school: {id: 1, domain: 'https://x.example'}, token: 'x', student}));
  const open = async () => {
    const page = renderHook(useLeave);
    await act(async () => jest.advanceTimersByTimeAsync(100));
    return page;
  };
  /** The app is ended some minutes after another one was opened over it. */
  const reopen = async (page: Awaited<ReturnType<typeof open>>, minutes: number) => {
    await act(async () => jest.advanceTimersByTimeAsync(minutes * 60_000));
    jest.mocked(useIsOpen).mockReturnValue(false);
    await act(async () => page.rerender({}));
    page.unmount();
    jest.mocked(useIsOpen).mockReturnValue(true);
    return open();
  };

  const page = await open();
  await act(async () => page.result.current.set('day', 'Today', {reason: 'Fever'}));
  const next = await reopen(page, 1);
  expect(next.result.current.values).toEqual({day: 'Today', reason: 'Fever'});
  const late = await reopen(next, 5);
  expect(late.result.current.values).toEqual({day: '', reason: 'Fever'});
  jest.useRealTimers();
});
