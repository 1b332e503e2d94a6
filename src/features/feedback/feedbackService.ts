import {plainReply} from '@/contract/common';
import type {FeedbackAnswers, FeedbackReply, SubmittedFeedbackReply} from '@/contract/feedback';
import {untyped} from '@/contract/untyped';
import {apiClient} from '@/services/http/apiClient';
import {resolveRoute} from '@/services/http/resolveRoute';

/** Whose lists they are, the token says. */
export const fetchFeedback = async () =>
  apiClient.get(resolveRoute('feedback.getFeedback'), untyped<FeedbackReply>());

export const fetchSubmittedFeedback = async () =>
  apiClient.get(resolveRoute('feedback.submittedFeedback'), untyped<SubmittedFeedbackReply>());

export const updateFeedback = async (body: FeedbackAnswers) =>
  apiClient.post(resolveRoute('feedback.submitFeedback'), plainReply, body);
