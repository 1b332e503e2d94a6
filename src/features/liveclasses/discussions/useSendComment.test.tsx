import {act, renderHook, waitFor} from '@testing-library/react-native';
import type {ReactNode} from 'react';
import {Provider} from 'react-redux';

import type {DashboardData} from '@/contract/home';
import type {DiscussionCommentsReply} from '@/contract/liveclasses';
import {enterAccount} from '@/Store/account';
import {studentDiscussionList} from '@/Store/slices/studentDiscussionList';
import {store} from '@/Store/store';

import {fetchStudentDiscussionComment, SaveStudentComment} from './discussionService';
import {useSendComment} from './useSendComment';

jest.mock('./discussionService', () => ({
  fetchStudentDiscussionComment: jest.fn(),
  SaveStudentComment: jest.fn(async () => ({message: 'Successfully Saved'})),
}));

const wrapper = ({children}: {children: ReactNode}) => (
  <Provider store={store}>{children}</Provider>
);
const threadWith = (count: number): DiscussionCommentsReply => ({
  data: {comment_array: Array(count).fill({studentprofileid: 70, comment: 'Yes'})},
});

/** The page of a thread with one "Yes", and another one that is kept. */
const open = () => {
  const options = {discussionid: 3, thread: threadWith(1), onSent: jest.fn()};
  return renderHook(() => useSendComment(options), {wrapper});
};

beforeEach(() => {
  const student = {studentid: 7, studentprofileid: 70} as DashboardData;
  store.dispatch(enterAccount({school: null, token: 'x', student}));
  const unsent = {'70,3': {text: 'Yes', count: 1}};
  store.dispatch(studentDiscussionList.actions.setUnsent(unsent));
  jest.mocked(SaveStudentComment).mockClear();
});

it.each([
  ['that has arrived since the thread came is not sent again', async () => threadWith(2), 0],
  ['that says the same as an older one is sent', async () => threadWith(1), 1],
  ['is sent although the thread does not come anew', () => Promise.reject(new Error()), 1],
])('a kept comment %s', async (_, answer, sent) => {
  jest.mocked(fetchStudentDiscussionComment).mockImplementation(answer);
  const {result} = open();
  expect(result.current.text).toBe('Yes');
  await act(async () => result.current.send());
  await waitFor(() => expect(result.current).toMatchObject({text: '', refusal: undefined}));
  expect(SaveStudentComment).toHaveBeenCalledTimes(sent);
});

it('a kept comment that is on its way is not offered again by the page that is opened anew', async () => {
  jest.mocked(fetchStudentDiscussionComment).mockResolvedValue(threadWith(1));
  let fail = (_: Error) => {};
  jest.mocked(SaveStudentComment).mockReturnValueOnce(new Promise((_, no) => (fail = no)));
  const {result, unmount} = open();
  await act(async () => result.current.send());
  await waitFor(() => expect(SaveStudentComment).toHaveBeenCalled());
  unmount();
  const next = open().result;
  expect(next.current.text).toBe('');
  await act(async () => fail(new Error()));
  expect(next.current.text).toBe('Yes');
});
