import type {ApiReply} from '@/contract/common';
import type {FeedbackAnswers, FeedbackReply, SubmittedFeedbackReply} from '@/contract/feedback';
import {apiClient} from '@/services/http/apiClient';
import {RequestFailure} from '@/services/http/createClient';
import {resolveRoute} from '@/services/http/resolveRoute';

/** Whose lists they are, the token says. A refused one must not pass for "nothing there". */
const listAt = async <Reply extends ApiReply>(route: Parameters<typeof resolveRoute>[0]) => {
  const path = resolveRoute(route);
  const reply = await apiClient.get<Reply>(path);
  if (reply.success === false) {
    throw new RequestFailure('GET', path, 200, reply);
  }
  return reply;
};

export const fetchFeedback = async () => listAt<FeedbackReply>('feedback.getFeedback');

export const fetchSubmittedFeedback = async () =>
  listAt<SubmittedFeedbackReply>('feedback.submittedFeedback');

export const updateFeedback = async (body: FeedbackAnswers) =>
  apiClient.post(resolveRoute('feedback.submitFeedback'), body);
