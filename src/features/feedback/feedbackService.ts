import type {FeedbackAnswers, FeedbackReply, SubmittedFeedbackReply} from '@/contract/feedback';
import {apiClient} from '@/services/http/apiClient';
import {readList} from '@/services/http/readList';
import {resolveRoute} from '@/services/http/resolveRoute';

/** Whose lists they are, the token says. */
export const fetchFeedback = async () =>
  readList<FeedbackReply>(resolveRoute('feedback.getFeedback'));

export const fetchSubmittedFeedback = async () =>
  readList<SubmittedFeedbackReply>(resolveRoute('feedback.submittedFeedback'));

export const updateFeedback = async (body: FeedbackAnswers) =>
  apiClient.post(resolveRoute('feedback.submitFeedback'), body);
