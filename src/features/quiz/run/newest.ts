import type {Id} from '@/contract/common';
import type {QuizQuestion} from '@/contract/quiz';
import {isTextOf} from '@/lib/html/htmlText';
import {sameId} from '@/lib/sameId';

import {heldAtStart, isChoice} from './paperRules';

/** By the question's id: every answer that this phone has seen at the school or sent there. */
export type Seen = Readonly<Record<string, readonly Id[]>>;

export const withSeen = (seen: Seen, {id}: QuizQuestion, answer: Id): Seen => {
  const before = seen[id] ?? [];
  return before.includes(answer) ? seen : {...seen, [id]: [...before, answer]};
};

/** The school writes texts and options in a way of its own. */
const isSame = (question: QuizQuestion, stored: Id, known: Id) =>
  isChoice(question)
    ? sameId(parseInt(String(stored), 10), parseInt(String(known), 10))
    : isTextOf(String(stored), String(known));

/**
 * The kept answers that are newer than the school's. Where it holds one that this phone doesn't know,
 * the student has gone on with another phone.
 */
export const newest = <Answer>(
  kept: Readonly<Record<string, Answer>>,
  seen: Seen,
  questions: readonly QuizQuestion[],
) =>
  Object.fromEntries(
    questions.flatMap((question): [string, Answer][] => {
      const answer = kept[question.id];
      const stored = heldAtStart(question).answer;
      const isKnown = seen[question.id]?.some(known => isSame(question, stored, known));
      return answer && isKnown ? [[String(question.id), answer]] : [];
    }),
  );
