import type {Refusal} from '@/components/forms/useForm';
import {failureText} from '@/lib/failureText';
import type {RequestFailure} from '@/services/http/createClient';

import type {Credentials} from './loginSchema';

/** A success status without what a session needs. */
export const emptyReply = 'Cannot connect to the server. Please please try after some time.';

/** What a failed sign-in says at the fields, or in a toast. */
export const loginFailure = (failure: unknown): Refusal<Credentials> => {
  const {status, body} = failure as Partial<RequestFailure>;
  switch (status) {
    case 400:
      return {messages: {password: body?.message || 'Invalid Credentials'}};
    case 422:
      return {messages: {username: ' ', password: 'Invalid Credentials'}};
    default:
      return {messages: {}, toast: failureText(failure)};
  }
};
