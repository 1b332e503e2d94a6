import type {Id} from '@/contract/common';

import {data, raise, set, slice} from '../slice';

type StudentDiscussionListState = {
  discussionList: unknown[];
  loading: boolean;
  selectedDiscussionId: Id;
};

const initial: StudentDiscussionListState = {
  discussionList: [],
  loading: true,
  selectedDiscussionId: '',
};

export const studentDiscussionList = slice('studentDiscussionList', initial, {
  setStudentDiscussionList: data('discussionList', 'loading'),
  studentDiscussionLoading: raise('loading'),
  setSelectedDiscussionId: set('selectedDiscussionId'),
});
