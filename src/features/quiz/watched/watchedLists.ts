import type {QuizQuestion} from '@/contract/quiz';
import {sameId} from '@/lib/sameId';
import type {RootState} from '@/Store/reducer';
import {Colors} from '@/styling/variables';

/** A watched test keeps lists of its questions, and those of earlier tests are still among them. */
type Lists = Pick<RootState['quiz'], 'answeredList' | 'reviewLater' | 'unVisitedQuestion'>;

export const isIn = (list: readonly QuizQuestion[], question: QuizQuestion) =>
  list.some(({id}) => sameId(id, question.id));

/** What the summary shows. */
export const countsOf = (
  {answeredList, reviewLater, unVisitedQuestion}: Lists,
  paper: readonly QuizQuestion[],
) => {
  const count = (isCounted: (question: QuizQuestion) => boolean) => paper.filter(isCounted).length;
  return {
    answeredCount: count(question => isIn(answeredList, question)),
    reviewLaterCount: count(question => isIn(reviewLater, question)),
    notVisitedCount: count(question => isIn(unVisitedQuestion, question)),
    notAnsweredCount: count(
      question => !isIn(answeredList, question) && !isIn(unVisitedQuestion, question),
    ),
  };
};

/** The theme's colours, dark enough for small letters. */
export const tileColour = (
  {answeredList, reviewLater, unVisitedQuestion}: Lists,
  question: QuizQuestion,
) => {
  const [, colour = Colors.text] =
    (
      [
        [reviewLater, Colors.primaryText],
        [answeredList, Colors.successText],
        [unVisitedQuestion, Colors.warningText],
      ] as const
    ).find(([list]) => isIn(list, question)) ?? [];
  return colour;
};
