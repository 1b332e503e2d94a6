import {act, renderHook, waitFor} from '@testing-library/react-native';
import type {ReactNode} from 'react';
import {Provider} from 'react-redux';

import type {SmsHistoryRecord} from '@/contract/messages';
import {smshistory} from '@/Store/slices/smshistory';
import {store} from '@/Store/store';

import {useStoredList} from './useStoredList';

const {setDataSmsHistory} = smshistory.actions;
const list = (...texts: string[]): SmsHistoryRecord[] => texts.map(message => ({message}));

const open = (ask: (month: number) => Promise<{rows?: SmsHistoryRecord[]}>) =>
  renderHook(
    ({month}: {month: number}) =>
      useStoredList({
        request: () => ask(month),
        deps: [month],
        rowsOf: reply => reply.rows,
        stored: state => state.smshistory.data,
        store: rows => setDataSmsHistory(rows),
      }),
    {
      initialProps: {month: 1},
      wrapper: ({children}: {children: ReactNode}) => <Provider store={store}>{children}</Provider>,
    },
  );

const shown = (hook: ReturnType<typeof open>) => hook.result.current.rows.map(row => row.message);

beforeEach(() => void store.dispatch(setDataSmsHistory(list('stored'))));

it('keeps the stored rows after a failure and after a reply without rows', async () => {
  const hook = open(async () => {
    throw new Error('no reply');
  });
  await waitFor(() => expect(hook.result.current.failure).toBeTruthy());
  expect(shown(hook)).toEqual(['stored']);

  const empty = open(async () => ({}));
  await waitFor(() => expect(empty.result.current.busy).toBe(false));
  expect(shown(empty)).toEqual(['stored']);
});

it('hides the stored rows while it loads anew, and has them back after a failure', async () => {
  const hook = open(async () => {
    throw new Error('no reply');
  });
  await waitFor(() => expect(hook.result.current.busy).toBe(false));
  act(() => void hook.result.current.reload({isAnew: true}));
  act(() => void hook.result.current.reload({isQuiet: true}));
  expect(shown(hook)).toEqual([]);
  await waitFor(() => expect(shown(hook)).toEqual(['stored']));
});

it('shows and stores no choice under another', async () => {
  const hook = open(async month => {
    if (month === 2) {
      throw new Error('no reply');
    }
    return {rows: list(`month ${month}`)};
  });
  await waitFor(() => expect(shown(hook)).toEqual(['month 1']));
  hook.rerender({month: 2});
  expect(shown(hook)).toEqual([]);
  await waitFor(() => expect(hook.result.current.failure).toBeTruthy());
  expect(shown(hook)).toEqual([]);
  hook.rerender({month: 3});
  await waitFor(() => expect(shown(hook)).toEqual(['month 3']));
  expect(store.getState().smshistory.data).toEqual(list('month 1'));
  await act(async () => hook.rerender({month: 1}));
  expect(shown(hook)).toEqual(['month 1']);
});
