import type {Failure} from './useLoad';

export const noConnection = 'Cannot connect to the server. Please check your internet conneciton.';
export const wentWrong = 'Something went wrong. Please try again after some time.';

/** What a failed request says to the user. A refused one (400) says nothing: its form tells more. */
export const failureText = (failure: unknown): string | undefined => {
  const {status, body} = failure as Partial<Failure>;
  switch (status) {
    case undefined:
      return noConnection;
    case 400:
      return undefined;
    case 404:
    case 500:
      return wentWrong;
    default:
      return body?.message || wentWrong;
  }
};
