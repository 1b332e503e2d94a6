import type {ApiReply} from '@/contract/common';
import {quizSaveReply, type QuizSaveReply} from '@/contract/quiz';
import {NotSent, reasonOf} from '@/lib/failureText';
import {UnreadableFile} from '@/lib/unreadableFile';
import {RequestFailure} from '@/services/http/createClient';

/** The school's own words about a refusal, apart from the plain message; any answer may hold them. */
const reasonIn = (answer: unknown) => {
  const {errors, data} = quizSaveReply(answer) ?? {};
  return errors?.find(({message}) => message)?.message || data?.msg || '';
};

/** Why a request of a test has failed; never empty. */
export const quizReason = (failure: unknown): string =>
  reasonIn((failure as Partial<RequestFailure>).body) || reasonOf(failure);

/** The same request may succeed after the next sign-in, or a little later. */
const passing = [401, 408, 429];

/** It can't go with all its files, but perhaps without them, or with one. */
export const isFilesFault = (failure: unknown) =>
  failure instanceof UnreadableFile || (failure as Partial<RequestFailure>).status === 413;

/** The school has said no; a web server's page says nothing for it. */
export const isRefusal = (failure: unknown) => {
  const {status = 0, body} = failure as Partial<RequestFailure>;
  const isItsWord = Boolean(body) && typeof body === 'object' && status < 500;
  return (
    failure instanceof NotSent || isFilesFault(failure) || (isItsWord && !passing.includes(status))
  );
};

/** Whether a server has answered at all; a missing connection or sign-in is no answer. */
export const isAnswer = (failure: unknown) => {
  const {status} = failure as Partial<RequestFailure>;
  return isRefusal(failure) || (status !== undefined && !passing.includes(status));
};

/** What says no to a form that the school has read. */
const statusesOfRefusal = [400, 422];

/**
 * Whether the school says why it refuses just this. A message alone may tell of any trouble, and come
 * from whatever stands in front of the school.
 */
export const hasReason = (failure: unknown) => {
  const {status = 0, body} = failure as Partial<RequestFailure>;
  const saysNo = body?.success === false || statusesOfRefusal.includes(status);
  const isReason = reasonIn(body) || (body?.message && saysNo);
  return isFilesFault(failure) || (isRefusal(failure) && Boolean(isReason));
};

/** A request that was answered, but not by what was asked for. */
const answeredWith = (reply: ApiReply | undefined, status = 200) =>
  new RequestFailure('POST', 'quiz', status, reply);

/** An answer that lacks what was asked for; if it names a reason, it is a refusal. */
export const nothingIn = (reply: ApiReply | undefined) =>
  answeredWith(reply, reasonIn(reply) ? 200 : 500);

/** For forms that any answer confirms, but a refusal. */
export const expectYes = (reply: QuizSaveReply | undefined) => {
  if (reply?.success === false || reply?.message === 'Failed') {
    throw answeredWith(reply);
  }
};

/** Only its own word of success says that the school has kept something; any other is a refusal. */
export const expectMessage = (reply: QuizSaveReply | undefined, success = 'Successfully') => {
  if (!reply) {
    throw nothingIn(reply);
  }
  if (reply.message !== success) {
    throw answeredWith(reply);
  }
};
