import type {QuizStartData} from '@/contract/quiz';
import {useAppSelector} from '@/Store/hooks';

/** What the school says of the running paper. Before it `isStarted`, the slice holds an earlier one. */
export const useStartedPaper = (isStarted: boolean): Omit<QuizStartData, 'question_array'> => {
  const started = useAppSelector(({quiz}) => quiz.quizStartData);
  return isStarted && !Array.isArray(started) ? started : {};
};
