import type {ApiReply} from '@/contract/common';

import {UnreadableFile} from './unreadableFile';

/** A request that has failed: with status and body when the server answered, with neither when no reply came. */
export type Failure = Error & {status?: number; body?: ApiReply};

export const noConnection = 'Cannot connect to the server. Please check your internet conneciton.';
export const wentWrong = 'Something went wrong. Please try again after some time.';
const tooLarge = 'The files are too large. Please remove some of them or choose smaller ones.';

/** Thrown for an answer that means no. Its message is for the user. */
export class NotSent extends Error {}

/**
 * Why something was not sent. `refusal` replaces what the server says of a refused request. A fault
 * of its own (from 500 on) is no mistake of the user's; only a 503 may tell of maintenance.
 */
export const reasonOf = (failure: unknown, refusal?: string): string => {
  if (failure instanceof NotSent) {
    return refusal || failure.message;
  }
  if (failure instanceof UnreadableFile) {
    return `“${failure.file}” could not be loaded. Please try again or remove it.`;
  }
  const {status, body} = failure as Partial<Failure>;
  if (status === undefined) {
    return noConnection;
  }
  if (status === 413) {
    return tooLarge;
  }
  if (status < 500) {
    return refusal || body?.message || wentWrong;
  }
  return (status === 503 && body?.message) || wentWrong;
};

/** What a failed request says to the user. A refused one (400) says nothing: its form tells more. */
export const failureText = (failure: unknown): string | undefined => {
  const {status} = failure as Partial<Failure>;
  return status === 400 ? undefined : reasonOf(failure, status === 404 ? wentWrong : undefined);
};
