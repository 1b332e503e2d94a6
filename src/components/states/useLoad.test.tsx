import {act, renderHook} from '@testing-library/react-native';
import type {ReactNode} from 'react';
import {Provider} from 'react-redux';

import {onReconnect} from '@/platform/network';
import type {DashboardData} from '@/contract/home';
import {storeStudent} from '@/Store/account';
import {store} from '@/Store/store';

import {useLoad} from './useLoad';

jest.mock('@/platform/network', () => ({onReconnect: jest.fn(() => jest.fn())}));

const wrapper = ({children}: {children: ReactNode}) => (
  <Provider store={store}>{children}</Provider>
);

/** Requests that answer when the test says so. */
const server = () => {
  const open: {resolve: (data: string) => void; reject: (failure: Error) => void}[] = [];
  const request = () => new Promise<string>((resolve, reject) => void open.push({resolve, reject}));
  return {open, request};
};

const setUp = (month = 'May') => {
  const {open, request} = server();
  const stored: string[] = [];
  const hook = renderHook(
    (props: {month: string}) => useLoad(request, [props.month], data => void stored.push(data)),
    {wrapper, initialProps: {month}},
  );
  return {open, stored, ...hook};
};

beforeEach(() => void store.dispatch(storeStudent({studentid: 1})));

it('is busy until the reply is there, and keeps it while it is loaded again', async () => {
  const {open, result, stored} = setUp();
  expect(result.current).toMatchObject({busy: true, data: undefined});
  await act(async () => open[0]!.resolve('first'));
  expect(result.current).toMatchObject({busy: false, data: 'first'});
  act(() => void result.current.reload());
  expect(result.current).toMatchObject({busy: true, data: 'first'});
  await act(async () => open[1]!.reject(new Error('offline')));
  expect(result.current).toMatchObject({busy: false, data: 'first', failure: new Error('offline')});
  expect(stored).toEqual(['first']);
});

it('reloads quietly, and says so when it failed', async () => {
  const {open, result} = setUp();
  await act(async () => open[0]!.resolve('first'));
  act(() => void result.current.reload({isQuiet: true}));
  expect(result.current).toMatchObject({busy: false, data: 'first'});
  await act(async () => open[1]!.reject(new Error('offline')));
  expect(result.current).toMatchObject({data: 'first', failure: new Error('offline')});
});

it('shows nothing older after a save, also when the fresh list fails', async () => {
  const {open, result} = setUp();
  await act(async () => open[0]!.resolve('first'));
  act(() => void result.current.reload({isAnew: true}));
  expect(result.current).toMatchObject({busy: true, isAnew: true, data: undefined});
  await act(async () => open[1]!.reject(new Error('offline')));
  expect(result.current).toMatchObject({busy: false, isAnew: false, data: undefined});
});

it('asks again, unseen, for what got no answer once the connection is back', async () => {
  const {open, result} = setUp();
  const reconnect = () => act(async () => jest.mocked(onReconnect).mock.lastCall![0]());
  await reconnect();
  expect(open).toHaveLength(1);
  await act(async () => open[0]!.reject(new Error('offline')));
  await reconnect();
  expect(result.current).toMatchObject({busy: false, failure: new Error('offline')});
  await act(async () => open[1]!.reject(Object.assign(new Error('refused'), {status: 500})));
  await reconnect();
  expect(open).toHaveLength(2);
});

it('lets the latest request win, whatever order the replies come in', async () => {
  const {open, result, stored} = setUp();
  act(() => void result.current.reload());
  await act(async () => open[1]!.resolve('newer'));
  await act(async () => open[0]!.resolve('older'));
  expect(result.current).toMatchObject({busy: false, data: 'newer'});
  expect(stored).toEqual(['newer']);
});

it('shows nothing of May under June', async () => {
  const {open, result, rerender, stored} = setUp('May');
  await act(async () => open[0]!.resolve('May list'));
  rerender({month: 'June'});
  expect(result.current).toMatchObject({busy: true, data: undefined});
  await act(async () => open[1]!.reject(new Error('refused')));
  expect(result.current).toMatchObject({
    busy: false,
    data: undefined,
    failure: new Error('refused'),
  });
  expect(stored).toEqual(['May list']);
});

it("drops one student's late reply and asks anew for the next one", async () => {
  const {open, result, stored} = setUp();
  await act(async () => {
    store.dispatch(storeStudent({studentid: 2}));
    open[0]!.resolve('of student 1');
  });
  expect(result.current).toMatchObject({busy: true, data: undefined});
  await act(async () => open[1]!.resolve('of student 2'));
  expect(result.current.data).toBe('of student 2');
  expect(stored).toEqual(['of student 2']);
});

it('asks anew in a new school year, and takes nothing away meanwhile', async () => {
  const enter = (record: DashboardData) =>
    act(async () => void store.dispatch(storeStudent(record)));
  await enter({studentid: 1, studentprofileid: 11});
  const {open, result} = setUp();
  await enter({studentid: 1, studentprofileid: '11'});
  expect(open).toHaveLength(1);
  await enter({studentid: 1, studentprofileid: 12});
  expect(open).toHaveLength(2);
  await act(async () => open[0]!.resolve('last year'));
  expect(result.current.data).toBeUndefined();
  await act(async () => open[1]!.resolve('this year'));
  await enter({studentid: 1, studentprofileid: 13});
  expect(result.current).toMatchObject({busy: true, data: 'this year'});
});

it('stores nothing for a screen that has closed', async () => {
  const {open, stored, unmount} = setUp();
  unmount();
  await act(async () => open[0]!.resolve('late'));
  expect(stored).toEqual([]);
});
