/*
 * Four pages with the same small form follow one another around midnight, on a fake clock. Each of
 * the first three ends as on a phone: another app comes over it, the page goes, and the next one
 * reads what was kept. The steps build on each other, since every page starts with the values and
 * the time that the one before it left.
 */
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
  // Marks the day rather than working out a date, so a second call for the same midnight would
  // show too, as "Today of yesterday of yesterday".
  const onNewDay = ({day}: {day: string}) => ({day: `${day} of yesterday`});
  useFormDraft('Leave', {form, sending, sendOnce: {doubtNext: jest.fn()}, onNewDay});
  return form;
};

it('a form comes back whole, and its "Today" is yesterday’s after midnight, also while it stands open', async () => {
  jest.useFakeTimers({now: new Date(2027, 0, 4, 23, 58)});
  const student = {studentid: 7} as DashboardData;
  store.dispatch(enterAccount({school: {id: 1, domain: 'https://x.example'}, token: 'x', student}));
  const open = async () => {
    const page = renderHook(useLeave);
    // The draft is read asynchronously after mounting, so the values are not back before this.
    await act(async () => jest.advanceTimersByTimeAsync(100));
    return page;
  };
  /** The app is ended some minutes after another one was opened over it. */
  const reopen = async (page: Awaited<ReturnType<typeof open>>, minutes: number, ended = 0) => {
    await act(async () => jest.advanceTimersByTimeAsync(minutes * 60_000));
    jest.mocked(useIsOpen).mockReturnValue(false);
    // The mock announces no change. This render lets the effect in `useDraft` see `isOpen` as
    // false and keep the values, which has to happen before the page is unmounted.
    await act(async () => page.rerender({}));
    page.unmount();
    await jest.advanceTimersByTimeAsync(ended * 60_000);
    jest.mocked(useIsOpen).mockReturnValue(true);
    return open();
  };

  const page = await open();
  await act(async () => page.result.current.set('day', 'Today', {reason: 'Fever'}));
  const next = await reopen(page, 1);
  expect(next.result.current.values).toEqual({day: 'Today', reason: 'Fever'});
  // From 23:59 to 00:04 with the page open: here the day changes through `form.fill`, not through
  // a draft.
  await act(async () => jest.advanceTimersByTimeAsync(5 * 60_000));
  expect(next.result.current.values).toEqual({day: 'Today of yesterday', reason: 'Fever'});
  await act(async () => next.result.current.set('day', 'Today'));
  const sameDay = await reopen(next, 5);
  expect(sameDay.result.current.values).toEqual({day: 'Today', reason: 'Fever'});
  // Kept at about 00:14 and read a day later: the kept day differs from today, so `onNewDay`
  // changes the values before they are restored.
  const nextDay = await reopen(sameDay, 5, 24 * 60);
  expect(nextDay.result.current.values).toEqual({day: 'Today of yesterday', reason: 'Fever'});
  jest.useRealTimers();
});
