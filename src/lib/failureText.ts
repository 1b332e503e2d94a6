import type {ApiReply} from '@/contract/common';

import {UnreadableFile} from './unreadableFile';

/** A request that has failed: with status and body when the server answered, with neither when no reply came. */
export type Failure = Error & {status?: number; body?: ApiReply};

export const noConnection = 'Cannot connect to the server. Please check your internet conneciton.';
export const wentWrong = 'Something went wrong. Please try again after some time.';
const tooLarge = 'The files are too large. Please remove some of them or choose smaller ones.';

/**
 * What a failure is:
 * - `refused`: the school said no, or nothing was sent to it
 * - `offline`: no answer came
 * - `fault`: the server had trouble of its own, or its answer said nothing
 * - `unsure`: the school may have it already. The text says all: nobody may add that it was not sent
 */
export type FailureKind = 'refused' | 'offline' | 'fault' | 'unsure';

/** What a failure is, and how the user reads it. */
export type Explanation = {kind: FailureKind; text: string};

/** Thrown where an answer, or the app itself, says no. Its message is for the user. */
export class NotSent extends Error {
  constructor(
    message?: string,
    readonly kind: FailureKind = 'refused',
  ) {
    super(message);
  }
}

/**
 * Why something was not sent. `refusal` replaces what the server says of a refused request. A fault
 * of its own (from 500 on) is no mistake of the user's; only a 503 may tell of maintenance.
 */
export const explain = (failure: unknown, refusal?: string): Explanation => {
  if (failure instanceof NotSent) {
    return {kind: failure.kind, text: refusal || failure.message};
  }
  if (failure instanceof UnreadableFile) {
    const text = `“${failure.file}” could not be loaded. Please try again or remove it.`;
    return {kind: 'refused', text};
  }
  const {status, body} = failure as Partial<Failure>;
  if (status === undefined) {
    return {kind: 'offline', text: noConnection};
  }
  if (status === 413) {
    return {kind: 'refused', text: tooLarge};
  }
  if (status < 500) {
    // A success whose answer can't be read is no refusal.
    const kind = status < 300 && !body ? 'fault' : 'refused';
    return {kind, text: refusal || body?.message || wentWrong};
  }
  return {kind: 'fault', text: (status === 503 && body?.message) || wentWrong};
};

/** The same as text alone. */
export const reasonOf = (failure: unknown, refusal?: string) => explain(failure, refusal).text;

/** What a failed request says to the user. A refused one (400) says nothing: its form tells more. */
export const failureText = (failure: unknown): string | undefined => {
  const {status} = failure as Partial<Failure>;
  return status === 400 ? undefined : reasonOf(failure, status === 404 ? wentWrong : undefined);
};
