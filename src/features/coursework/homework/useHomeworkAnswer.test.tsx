import AsyncStorage from '@react-native-async-storage/async-storage';
import {act, renderHook, waitFor} from '@testing-library/react-native';
import type {ReactNode} from 'react';
import {AppState, type AppStateStatus} from 'react-native';
import {Provider} from 'react-redux';

import type {HomeworkRecord} from '@/contract/coursework';
import type {DashboardData} from '@/contract/home';
import {showDialog} from '@/platform/alert';
import {enterAccount} from '@/Store/account';
import {homework} from '@/Store/slices/homework';
import {store} from '@/Store/store';

import {submitHomework} from './homeworkService';
import {useHomeworkAnswer} from './useHomeworkAnswer';

jest.mock('./homeworkService', () => ({submitHomework: jest.fn()}));
jest.mock('@/platform/alert', () => ({showDialog: jest.fn()}));

const record: HomeworkRecord = {id: 1, status: 'Not Submit'};

/** Signs a child in, whose first homework has the same number as that of any other. */
const enter = (studentid: number) => {
  const student = {studentid} as DashboardData;
  store.dispatch(enterAccount({school: {id: 1, domain: 'https://x.example'}, token: 'x', student}));
  store.dispatch(homework.actions.setHomework([record]));
};

const open = () =>
  renderHook(() => useHomeworkAnswer('HomeworkMainScreen'), {
    wrapper: ({children}: {children: ReactNode}) => <Provider store={store}>{children}</Provider>,
  });

it.each([
  [7, 'Submit'],
  [8, 'Not Submit'],
])(
  'an answer of student 7 that arrives while %d is signed in leaves a homework as %s',
  async (later, status) => {
    enter(7);
    let arrive = (_: {success: boolean}) => {};
    jest.mocked(submitHomework).mockReturnValue(new Promise(resolve => (arrive = resolve)));
    const {result} = open();
    act(() => result.current.answerTo(record).write('Five sixths'));
    act(() => result.current.answerTo(record).submit());
    if (later !== 7) {
      act(() => enter(later));
    }
    await act(async () => arrive({success: true}));
    expect(store.getState().homework.homeworkData).toMatchObject([{status}]);
  },
);

describe('behind another app', () => {
  const listeners = new Set<(state: AppStateStatus) => void>();
  beforeEach(async () => {
    AppState.currentState = 'active';
    jest.mocked(showDialog).mockClear();
    await AsyncStorage.clear();
    jest.spyOn(AppState, 'addEventListener').mockImplementation((_, listener) => {
      listeners.add(listener as never);
      return {remove: () => listeners.delete(listener as never)} as never;
    });
  });
  afterEach(() => jest.restoreAllMocks());

  const turnTo = (state: AppStateStatus) =>
    act(async () => {
      AppState.currentState = state;
      listeners.forEach(tell => tell(state));
    });
  const entries = async () =>
    AsyncStorage.multiGet(
      (await AsyncStorage.getAllKeys()).filter(name => name.startsWith('answers')),
    );
  const photo = (id: number, uri: string) => ({
    id,
    name: `${id}.jpg`,
    type: 'image/jpeg',
    size: 1,
    uri,
  });
  const here = photo(0, 'data:image/jpeg;base64,AAAA');

  const write = async () => {
    enter(7);
    const page = open();
    act(() => page.result.current.answerTo(record).write('Five sixths'));
    act(() => page.result.current.answerTo(record).setFiles([here, photo(1, 'blob:gone')]));
    expect(await entries()).toEqual([]);
    await turnTo('background');
    return page;
  };

  it('an answer is kept, and nothing is left of it once the app is back', async () => {
    await write();
    expect(JSON.stringify(await entries())).toContain('Five sixths');
    await turnTo('active');
    expect(await entries()).toEqual([]);
  });

  it('an answer that arrives there is not offered again', async () => {
    let arrive = (_: {success: boolean}) => {};
    jest.mocked(submitHomework).mockReturnValue(new Promise(resolve => (arrive = resolve)));
    const {result} = await write();
    act(() => result.current.answerTo(record).submit());
    await act(async () => arrive({success: true}));
    expect(await entries()).toEqual([]);
  });

  it.each([
    [7, 'Five sixths'],
    [8, ''],
  ])('a new start of the app gives it back to its student alone: %d', async (student, value) => {
    const {unmount} = await write();
    unmount();
    await turnTo('active');

    enter(student);
    const {result} = open();
    await act(async () => new Promise(resolve => setTimeout(resolve, 50)));
    const isOwn = student === 7;
    await waitFor(() => expect(result.current.answerTo(record).value).toBe(value));
    expect(result.current.answerTo(record).files).toEqual(isOwn ? [here] : []);
    expect(showDialog).toHaveBeenCalledTimes(isOwn ? 1 : 0);
    expect(await entries()).toHaveLength(isOwn ? 0 : 1);
  });
});
