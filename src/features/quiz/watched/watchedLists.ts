import type {QuizQuestion} from '@/contract/quiz';
import type {RootState} from '@/Store/reducer';
import {Colors} from '@/styling/variables';

/** A watched test keeps lists of its questions, and those of earlier tests are still among them. */
type Lists = Pick<RootState['quiz'], 'answeredList' | 'reviewLater' | 'unVisitedQuestion'>;

/** Whether a list has a question. A paper of hundreds is looked up at each step. */
const lookUp = (list: readonly QuizQuestion[]) => {
  const ids = new Set(list.map(({id}) => String(id)));
  return ({id}: QuizQuestion) => ids.has(String(id));
};

/** What the summary shows. */
export const countsOf = (lists: Lists, paper: readonly QuizQuestion[]) => {
  const isAnswered = lookUp(lists.answeredList);
  const isUnvisited = lookUp(lists.unVisitedQuestion);
  return {
    answeredCount: paper.filter(isAnswered).length,
    reviewLaterCount: paper.filter(lookUp(lists.reviewLater)).length,
    notVisitedCount: paper.filter(isUnvisited).length,
    notAnsweredCount: paper.filter(question => !isAnswered(question) && !isUnvisited(question))
      .length,
  };
};

/** The theme's colours for each question, dark enough for small letters. */
export const tileColours = (lists: Lists, paper: readonly QuizQuestion[]) => {
  const colours = [
    [lookUp(lists.reviewLater), Colors.primaryText],
    [lookUp(lists.answeredList), Colors.successText],
    [lookUp(lists.unVisitedQuestion), Colors.warningText],
  ] as const;
  return paper.map(
    question => colours.find(([isListed]) => isListed(question))?.[1] ?? Colors.text,
  );
};
