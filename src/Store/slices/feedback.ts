import type {FeedbackRecord} from '@/contract/feedback';

import {data, set, slice} from '../slice';

type FeedbackState = {
  feedback: FeedbackRecord[];
  isFeedbackLoading: boolean;
  isSubmitFeedbackLoading: boolean;
  submittedFeedback: FeedbackRecord[];
  isSubmittedFeedbackLoading: boolean;
};

const initial: FeedbackState = {
  feedback: [],
  isFeedbackLoading: false,
  isSubmitFeedbackLoading: false,
  submittedFeedback: [],
  isSubmittedFeedbackLoading: false,
};

export const feedback = slice('feedback', initial, {
  setFeedbackData: data('feedback', 'isFeedbackLoading'),
  setIsFeedbackLoading: set('isFeedbackLoading'),
  setIsSubmitFeedbackLoading: set('isSubmitFeedbackLoading'),
  setSubmittedFeedback: data('submittedFeedback', 'isSubmittedFeedbackLoading'),
  setIsSubmittedFeedbackLoading: set('isSubmittedFeedbackLoading'),
});
