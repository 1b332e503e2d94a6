import {NotSent} from '@/components/states/failureText';
import {showAlert} from '@/platform/alert';

import {isRefusal, quizReason} from '../quizReply';

/** A part of a test that the school lacks, by the name that the student knows: "Question 4". */
export type Part = readonly [name: string, send: () => Promise<void>];

/** Names of parts by the reason for which they were not sent. */
export type Unsent = ReadonlyMap<string, readonly string[]>;

const lineOf = (names: readonly string[], reason: string) =>
  names.length ? `${names.join(', ')}: ${reason}` : reason;

/** Sends one part after the other; what fails without having to hold up the rest is given back. */
export const sendParts = async (
  parts: readonly Part[],
  holdsUp: (failure: unknown) => boolean = () => false,
): Promise<Unsent> => {
  const unsent = new Map<string, string[]>();
  for (const [name, send] of parts) {
    try {
      await send();
    } catch (failure) {
      const reason = quizReason(failure);
      if (holdsUp(failure)) {
        throw isRefusal(failure) ? new NotSent(lineOf([name], reason)) : failure;
      }
      unsent.set(reason, [...(unsent.get(reason) ?? []), name]);
    }
  }
  return unsent;
};

/** Says what the school lacks of which test; `outlook` is what becomes of it. */
export const tellUnsent = (test: string, unsent: Unsent, outlook = '') => {
  if (unsent.size) {
    const lines = [...unsent].map(([reason, names]) => lineOf(names, reason));
    showAlert({
      title: `Not all of “${test}” could be sent`,
      message: [...lines, outlook].filter(Boolean).join('\n'),
    });
  }
};
