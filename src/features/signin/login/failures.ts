import {RequestFailure} from '@/services/http/createClient';

import type {Credentials} from './loginSchema';
import type {Messages} from './useForm';

const noConnection = 'Cannot connect to the server. Please check your internet conneciton.';

/** A success status without what a session needs. */
export const emptyReply = 'Cannot connect to the server. Please please try after some time.';

/** A lost connection is no refusal: only an answered request says `refusal`. */
export const failureText = (failure: unknown, refusal: string) =>
  failure instanceof RequestFailure && failure.status === undefined ? noConnection : refusal;

/** What a failed sign-in says at the fields, or in a toast. */
export const loginFailure = (
  failure: unknown,
): {messages?: Messages<Credentials>; toast?: string} => {
  const {status, body} = failure as Partial<RequestFailure>;
  switch (status) {
    case 400:
      return {messages: {password: body?.message || 'Invalid Credentials'}};
    case 422:
      return {messages: {username: ' ', password: 'Invalid Credentials'}};
    case 404:
    case 500:
      return {toast: 'Something went wrong. Please try again after some time.'};
    default: {
      const fallback = 'Something went wrong. Please try again after some time.';
      return {toast: failureText(failure, body?.message || fallback)};
    }
  }
};
