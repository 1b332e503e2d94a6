import {createSlice} from '@reduxjs/toolkit';

import type {FeedbackRecord} from '@/contract/feedback';

import {operationsOf} from '../operations';

type FeedbackState = {
  feedback: FeedbackRecord[];
  isFeedbackLoading: boolean;
  isSubmitFeedbackLoading: boolean;
  submittedFeedback: FeedbackRecord[];
  isSubmittedFeedbackLoading: boolean;
};

const initialState: FeedbackState = {
  feedback: [],
  isFeedbackLoading: false,
  isSubmitFeedbackLoading: false,
  submittedFeedback: [],
  isSubmittedFeedbackLoading: false,
};

const {data, set} = operationsOf(initialState);

export const feedback = createSlice({
  name: 'feedback',
  initialState,
  reducers: {
    setFeedbackData: data('feedback', 'isFeedbackLoading'),
    setIsFeedbackLoading: set('isFeedbackLoading'),
    setIsSubmitFeedbackLoading: set('isSubmitFeedbackLoading'),
    setSubmittedFeedback: data('submittedFeedback', 'isSubmittedFeedbackLoading'),
    setIsSubmittedFeedbackLoading: set('isSubmittedFeedbackLoading'),
  },
});
