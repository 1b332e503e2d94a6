/*
 * Makes the three feedback requests, each pairing a named route with the contract for its reply.
 */
import {plainReply} from '@/contract/common';
import {feedbackReply, submittedFeedbackReply, type FeedbackAnswers} from '@/contract/feedback';
import {apiClient} from '@/services/http/apiClient';
import {resolveRoute} from '@/services/http/resolveRoute';

/** Whose lists they are, the token says. */
export const fetchFeedback = async () =>
  apiClient.get(resolveRoute('feedback.getFeedback'), feedbackReply);

export const fetchSubmittedFeedback = async () =>
  apiClient.get(resolveRoute('feedback.submittedFeedback'), submittedFeedbackReply);

/**
 * `answersBody` builds such a body; a question that was skipped has no key in it.
 */
export const updateFeedback = async (body: FeedbackAnswers) =>
  apiClient.post(resolveRoute('feedback.submitFeedback'), plainReply, body);
