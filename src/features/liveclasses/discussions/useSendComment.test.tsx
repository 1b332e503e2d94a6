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

it.each([
  ['that has arrived since the thread came is not sent again', 1, 0],
  ['that says the same as an older one is sent', 0, 1],
])('a kept comment %s', async (_, arrived, sent) => {
  const student = {studentid: 7, studentprofileid: 70} as DashboardData;
  store.dispatch(enterAccount({school: null, token: 'x', student}));
  const unsent = {'70,3': {text: 'Yes', count: 1}};
  store.dispatch(studentDiscussionList.actions.setUnsent(unsent));
  jest.mocked(SaveStudentComment).mockClear();
  jest.mocked(fetchStudentDiscussionComment).mockResolvedValue(threadWith(1 + arrived));
  const options = {discussionid: 3, thread: threadWith(1), onSent: jest.fn()};
  const {result} = renderHook(() => useSendComment(options), {wrapper});
  expect(result.current.text).toBe('Yes');
  await act(async () => result.current.send());
  await waitFor(() => expect(result.current).toMatchObject({text: '', refusal: undefined}));
  expect(SaveStudentComment).toHaveBeenCalledTimes(sent);
});
