import {NotSent, reasonOf, wentWrong} from '@/components/states/failureText';
import type {ApiReply} from '@/contract/common';
import type {QuizSaveReply} from '@/contract/quiz';
import {RequestFailure} from '@/services/http/createClient';

/** The school's own words about a refusal, apart from the plain message. */
const reasonIn = (reply: QuizSaveReply | undefined) => {
  const errors = reply?.errors;
  const error = Array.isArray(errors) ? errors.find(one => one?.message) : errors;
  return error?.message || reply?.data?.msg || '';
};

/** Why a request of a test has failed; never empty. */
export const quizReason = (failure: unknown): string =>
  reasonIn((failure as Partial<RequestFailure>).body as QuizSaveReply | undefined) ||
  reasonOf(failure);

/** The school has answered, and its answer is no; after any other failure another attempt is worth it. */
export const isRefusal = (failure: unknown) => {
  const {status = 0} = failure as Partial<RequestFailure>;
  return failure instanceof NotSent || (status >= 400 && status < 500);
};

/** An answer that lacks what was asked for. */
export const nothingIn = (reply: ApiReply | undefined) =>
  new RequestFailure('POST', 'quiz', 500, reply);

/** For forms that any answer confirms, but a refusal. */
export const expectYes = (reply: QuizSaveReply | undefined) => {
  if (reply?.success === false) {
    throw new NotSent(reasonIn(reply) || reply.message || wentWrong);
  }
};

/** Only its own word of success says that the school has kept something; any other is a refusal. */
export const expectMessage = (reply: QuizSaveReply | undefined, success = 'Successfully') => {
  if (!reply) {
    throw nothingIn(reply);
  }
  if (reply.message !== success) {
    throw new NotSent(reasonIn(reply) || reply.message || wentWrong);
  }
};
