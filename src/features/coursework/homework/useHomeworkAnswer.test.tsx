import {act, renderHook} from '@testing-library/react-native';
import type {ReactNode} from 'react';
import {Provider} from 'react-redux';

import type {HomeworkRecord} from '@/contract/coursework';
import type {DashboardData} from '@/contract/home';
import {enterAccount} from '@/Store/account';
import {homework} from '@/Store/slices/homework';
import {store} from '@/Store/store';

import {submitHomework} from './homeworkService';
import {useHomeworkAnswer} from './useHomeworkAnswer';

jest.mock('./homeworkService', () => ({submitHomework: jest.fn()}));

const record: HomeworkRecord = {id: 1, status: 'Not Submit'};

/** Signs a child in, whose first homework has the same number as that of any other. */
const enter = (studentid: number) => {
  const student = {studentid} as DashboardData;
  store.dispatch(enterAccount({school: {id: 1, domain: 'https://x.example'}, token: 'x', student}));
  store.dispatch(homework.actions.setHomework([record]));
};

it.each([
  [7, 'Submit'],
  [8, 'Not Submit'],
])(
  'an answer of student 7 that arrives while %d is signed in leaves a homework as %s',
  async (later, status) => {
    enter(7);
    let arrive = (_: {success: boolean}) => {};
    jest.mocked(submitHomework).mockReturnValue(new Promise(resolve => (arrive = resolve)));
    const {result} = renderHook(() => useHomeworkAnswer(), {
      wrapper: ({children}: {children: ReactNode}) => <Provider store={store}>{children}</Provider>,
    });
    act(() => result.current.answerTo(record).write('Five sixths'));
    act(() => result.current.answerTo(record).submit());
    if (later !== 7) {
      act(() => enter(later));
    }
    await act(async () => arrive({success: true}));
    expect(store.getState().homework.homeworkData).toMatchObject([{status}]);
  },
);
