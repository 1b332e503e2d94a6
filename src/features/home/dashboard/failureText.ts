import type {RequestFailure} from '@/services/http/createClient';

const noReply = 'Cannot connect to the server. Please check your internet conneciton.';
const noAnswer = 'Something went wrong. Please try again after some time.';

/** What a failed load says; a refused request (400) says nothing. */
export const failureText = (failure: unknown): string | undefined => {
  const {status, body} = failure as Partial<RequestFailure>;
  switch (status) {
    case undefined:
      return noReply;
    case 400:
      return undefined;
    case 404:
    case 500:
      return noAnswer;
    default:
      return body?.message || noAnswer;
  }
};
