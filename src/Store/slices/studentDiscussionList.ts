import type {Id} from '@/contract/common';

import {data, raise, set, slice} from '../slice';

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

const initial: StudentDiscussionListState = {
  discussionList: [],
  loading: true,
  selectedDiscussionId: '',
  unsent: {},
};

export const studentDiscussionList = slice('studentDiscussionList', initial, {
  setStudentDiscussionList: data('discussionList', 'loading'),
  studentDiscussionLoading: raise('loading'),
  setSelectedDiscussionId: set('selectedDiscussionId'),
  setUnsent: ({unsent}, changed: Unsent) => ({unsent: {...unsent, ...changed}}),
});
