import {data, set, slice} from '../slice';

type FeedbackState = {
  feedback: unknown[];
  isFeedbackLoading: boolean;
  isSubmitFeedbackLoading: boolean;
  submittedFeedback: unknown[];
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
