import type {FeedbackAnswers, FeedbackReply, SubmittedFeedbackReply} from '@/contract/feedback';
import {apiClient} from '@/services/http/apiClient';
import {resolveRoute} from '@/services/http/resolveRoute';

/** Whose lists they are, the token says. */
export const fetchFeedback = async () =>
  apiClient.get<FeedbackReply>(resolveRoute('feedback.getFeedback'));

export const fetchSubmittedFeedback = async () =>
  apiClient.get<SubmittedFeedbackReply>(resolveRoute('feedback.submittedFeedback'));

export const updateFeedback = async (body: FeedbackAnswers) =>
  apiClient.post(resolveRoute('feedback.submitFeedback'), body);
