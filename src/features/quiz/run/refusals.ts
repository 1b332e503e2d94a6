import {hasReason, isAnswer, isFilesFault} from '../quizReply';
import type {Missing} from './parts';

const hour = 3_600_000;
export const day = 24 * hour;

/** By the name of what a late test lacks: when the school first gave a reason against it, or failed with it. */
export type Refusals = Readonly<Record<string, number>>;

const keyOf = ({name, failure}: Missing) => `${hasReason(failure) ? 'refused' : 'failed'} ${name}`;

/** Remembers what is refused for the first time. */
export const withRefusals = (known: Refusals, missing: readonly Missing[]): Refusals => {
  const answered = missing.filter(({failure}) => isAnswer(failure));
  return {...Object.fromEntries(answered.map(part => [keyOf(part), Date.now()])), ...known};
};

/** Forgets what stood against a part: it has to be refused anew. */
export const withoutRefusals = (known: Refusals, name: string): Refusals =>
  Object.fromEntries(Object.entries(known).filter(([key]) => !key.endsWith(` ${name}`)));

/**
 * Whether nobody waits for a part any more: the school gives a reason for the second time, an hour after
 * the first, since a busy one may refuse everything for a while, or can't take just this for a whole day.
 * A file that is too large by itself stays so.
 */
export const isRefusedForGood = (
  known: Refusals,
  part: Missing,
  patience = hasReason(part.failure) ? hour : day,
) => {
  const since = known[keyOf(part)] ?? Infinity;
  return isFilesFault(part.failure) || (isAnswer(part.failure) && Date.now() - since >= patience);
};
