import {act, renderHook, waitFor} from '@testing-library/react-native';
import type {ReactNode} from 'react';
import {Provider} from 'react-redux';

import type {DashboardData} from '@/contract/home';
import type {MarkEntryStudent} from '@/contract/progress';
import {enterAccount} from '@/Store/account';
import {auth} from '@/Store/slices/auth';
import {store} from '@/Store/store';

import {EnterMarksStudentDetails, SaveEnterMarks} from './markEntryService';
import {useMarks} from './useMarks';

jest.mock('./markEntryService', () => ({
  EnterMarksStudentDetails: jest.fn(),
  SaveEnterMarks: jest.fn(),
}));

const ids = {academicyearid: 26, classid: 8, sectionid: 81, subjectid: 11, termid: 2};
const pupil: MarkEntryStudent = {studentid: 1, activityid: 7};
const wrapper = ({children}: {children: ReactNode}) => (
  <Provider store={store}>{children}</Provider>
);
/** What the school answers to the next questions for its list; the last one stands. */
const lists = (...answers: MarkEntryStudent[]) => {
  const ask = jest.mocked(EnterMarksStudentDetails).mockReset();
  answers.forEach(held => ask.mockResolvedValueOnce({student_list: [held]}));
  ask.mockResolvedValue({student_list: [answers.at(-1)!]});
};
const sent = jest.mocked(SaveEnterMarks);

type Hook = {current: ReturnType<typeof useMarks>};
const press = async (result: Hook) => {
  await act(async () => void result.current.saving.run());
  await waitFor(() => {
    const {busy, done} = result.current.saving;
    expect(busy || done).toBe(false);
  });
};
const save = async (result: Hook, student: MarkEntryStudent, marks: string) => {
  act(() => result.current.enter(student, marks));
  await press(result);
};

/** Types "7.50" for the pupil, whom the list had without marks, and saves it. */
const saveFirstMark = async () => {
  const {result} = renderHook(() => useMarks(ids), {wrapper});
  await act(async () => undefined);
  await save(result, pupil, '7.50');
  return result;
};

beforeEach(() => sent.mockReset());

it('takes the place of a first mark that a colleague has entered meanwhile', async () => {
  lists(pupil, {...pupil, old_marks: 64, studentResultId: 52});
  sent.mockResolvedValue({success: true});
  const result = await saveFirstMark();
  expect(sent.mock.calls[0]![0]).toMatchObject([{marks: '7.50', studentResultId: 52}]);
  expect(result.current.unsaved).toBe(0);
});

it.each([
  ['the school has the mark', 7.5, 0],
  ['the school has another one', 64, 1],
])('after an empty answer a mark counts as saved only if %s', async (_, old_marks, left) => {
  lists(pupil, pupil, {...pupil, old_marks, studentResultId: 52});
  sent.mockResolvedValue(undefined as never);
  const {current} = await saveFirstMark();
  expect([current.unsaved, current.isInDoubt, Boolean(current.refusal)]).toEqual([
    left,
    left > 0,
    left > 0,
  ]);
});

it('a yes frees the page; saved marks show while the new list is on its way', async () => {
  const other = {...pupil, studentid: 2};
  const both = {student_list: [pupil, other]};
  const never = new Promise<never>(() => undefined);
  const ask = jest.mocked(EnterMarksStudentDetails).mockReset();
  // At the opening and before each save the list comes; after a save it doesn't.
  [both, both, never, both, never].forEach(list => ask.mockReturnValueOnce(Promise.resolve(list)));
  sent.mockResolvedValue({success: true});
  const result = await saveFirstMark();
  await save(result, other, '8');
  expect([pupil, other].map(each => result.current.markOf(each).marks)).toEqual(['7.50', '8']);
  expect(result.current.unsaved).toBe(0);
});

it.each([
  ['is not sent again if it has arrived', 7.5, 0, undefined],
  ['replaces none unasked that was entered since', 9, 1, /Asha: 9/],
])('a mark outlives an ended session, and %s', async (_, old_marks, unsaved, refusal) => {
  lists(pupil, {...pupil, name: 'Asha', old_marks, studentResultId: 52});
  store.dispatch(
    enterAccount({school: null, token: 'x', student: {studentid: 7} as DashboardData}),
  );
  const {result, unmount} = renderHook(() => useMarks(ids), {wrapper});
  await act(async () => undefined);
  act(() => result.current.enter(pupil, '7.50'));
  store.dispatch(auth.actions.logoutSuccess());
  unmount();

  const next = renderHook(() => useMarks(ids), {wrapper}).result;
  await waitFor(() => expect(next.current.unsaved).toBe(1));
  await press(next);
  expect([next.current.unsaved, sent.mock.calls]).toEqual([unsaved, []]);
  expect(next.current.refusal).toEqual(refusal && expect.stringMatching(refusal));
  sent.mockResolvedValue({success: true});
  await press(next);
  expect([next.current.unsaved, sent.mock.calls.length]).toEqual([0, unsaved]);
});
