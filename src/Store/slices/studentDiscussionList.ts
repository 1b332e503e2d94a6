import {createSlice, type PayloadAction} from '@reduxjs/toolkit';

import type {Id} from '@/contract/common';

import {operationsOf} from '../operations';

/** `count` tells how often the thread showed this comment of the user's before. */
export type UnsentComment = {text: string; count?: number};
type Unsent = Record<string, UnsentComment | undefined>;

type StudentDiscussionListState = {
  discussionList: unknown[];
  loading: boolean;
  selectedDiscussionId: Id;
  /** comments that were not sent, by their writer and discussion */
  unsent: Unsent;
};

const initialState: StudentDiscussionListState = {
  discussionList: [],
  loading: true,
  selectedDiscussionId: '',
  unsent: {},
};

const {data, raise, set} = operationsOf(initialState);

export const studentDiscussionList = createSlice({
  name: 'studentDiscussionList',
  initialState,
  reducers: {
    setStudentDiscussionList: data('discussionList', 'loading'),
    studentDiscussionLoading: raise('loading'),
    setSelectedDiscussionId: set('selectedDiscussionId'),
    setUnsent: ({unsent}, {payload: changed}: PayloadAction<Unsent>) => {
      Object.assign(unsent, changed);
    },
  },
});
