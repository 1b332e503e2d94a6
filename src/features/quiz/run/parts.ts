import {NotSent} from '@/lib/failureText';
import {showDialog} from '@/platform/alert';

import {isFilesFault, isRefusal, quizReason} from '../quizReply';

/** A part of a test that the school lacks, by the name that the student knows: "Question 4". */
export type Part = readonly [name: string, send: () => Promise<void>];

/** What did not arrive. */
export type Missing = {
  name: string;
  failure: unknown;
  /** the school has every answer, and has refused only to end the test */
  isOnlyEnd?: boolean;
};

/** A line for each reason: "Question 2, Question 4: Too long". */
const linesOf = (missing: readonly Missing[]) => {
  const names = new Map<string, string[]>();
  for (const {name, failure} of missing) {
    const reason = quizReason(failure);
    names.set(reason, [...(names.get(reason) ?? []), ...(name ? [name] : [])]);
  }
  return [...names].map(([reason, all]) => (all.length ? `${all.join(', ')}: ${reason}` : reason));
};

/** Some parts of something are missing. */
class PartsMissing extends NotSent {
  constructor(readonly missing: readonly Missing[]) {
    super(linesOf(missing).join('\n'));
  }
}

/** What a failed part lacks, which may be one of its pictures: "Question 4 (image_2)". */
export const missingOf = (failure: unknown, name = ''): readonly Missing[] =>
  failure instanceof PartsMissing
    ? failure.missing.map(piece => ({
        ...piece,
        name: name && piece.name ? `${name} (${piece.name})` : name || piece.name,
      }))
    : [{name, failure}];

/** Tries every part, whatever became of those before it. */
export const sendParts = async (parts: readonly Part[]): Promise<readonly Missing[]> => {
  const missing: Missing[] = [];
  for (const [name, send] of parts) {
    await send().catch((failure: unknown) => missing.push(...missingOf(failure, name)));
  }
  return missing;
};

/** All that is missing as one failure; a lost connection concerns every part and names none. */
export const failureOf = (missing: readonly Missing[]) =>
  missing.some(({failure}) => isRefusal(failure) || (failure as {status?: number}).status)
    ? new PartsMissing(missing)
    : missing[0]?.failure;

/**
 * Sends a form in `pieces` if its files keep it from arriving whole. Says whether it went whole.
 * `isWorthIt` names other failures after which they may arrive.
 */
export const sendWhole = async (
  whole: () => Promise<void>,
  pieces: readonly Part[],
  isWorthIt = isFilesFault,
) => {
  try {
    await whole();
    return true;
  } catch (failure) {
    if (!pieces.length || !isWorthIt(failure)) {
      throw failure;
    }
  }
  const missing = await sendParts(pieces);
  if (missing.length) {
    throw failureOf(missing);
  }
  return false;
};

/** Whether the school has every answer of a test that it refuses to end: it may have ended before. */
export const haveArrived = (missing: readonly Missing[]) =>
  missing.length > 0 && missing.every(({isOnlyEnd}) => isOnlyEnd);

/** Says what the school lacks of which test; `outlook` is what becomes of it. */
export const tellMissing = (test: string, missing: readonly Missing[], outlook = '') => {
  if (missing.length) {
    showDialog({
      title: haveArrived(missing)
        ? `Your answers to “${test}” have arrived`
        : `Not all of “${test}” could be sent`,
      message: [...linesOf(missing), outlook].filter(Boolean).join('\n'),
    });
  }
};
