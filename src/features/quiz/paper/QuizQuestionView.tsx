/*
 * Shows a paper without sections, one question at a time. The engine puts all questions into a
 * single section, so this screen reads section 0 and moves by position alone. Back, next and
 * submit all go through the run's save, and PaperPage draws everything around the question.
 */
import type {ScreenProps} from '@/navigation/params';
import {useAppSelector} from '@/Store/hooks';

import {MoveButtons} from '../run/MoveButtons';
import {PaperPage} from './PaperPage';
import {QuizReviewSheet} from './QuizReviewSheet';
import {ShownQuestion} from './ShownQuestion';
import {useQuizEngine} from './useQuizEngine';

/** A plain test, taken question by question. */
export default function QuizQuestionView({navigation}: ScreenProps<'QuizQuestionView'>) {
  const engine = useQuizEngine(navigation, 'plain');
  const {run, state, paper} = engine;
  const statuses = useAppSelector(({quiz}) => quiz.quizQuestionStatus);
  // Empty until the paper arrives; question is then undefined and no ShownQuestion is drawn.
  const questions = state.sections[0]?.questions ?? [];
  const position = state.question;
  const question = questions[position];
  const isLast = position === questions.length - 1;

  // "Submit" on the last question saves it and opens the summary; it does not hand in the paper
  // itself. In the review a question without a sequnce is numbered by its place, so index 4
  // becomes 5.
  return (
    <PaperPage
      {...engine}
      review={
        <QuizReviewSheet
          run={run}
          numbers={questions.map(({sequnce}, at) => sequnce ?? at + 1)}
          statuses={statuses}
        />
      }
    >
      {question && (
        <ShownQuestion
          key={position}
          run={run}
          paper={paper}
          question={question}
          position={position}
          total={questions.length}
        >
          <MoveButtons
            onBack={
              position > 0 ? () => void run.saveCurrentAnswer({isGoingForward: false}) : undefined
            }
            onClear={run.clear}
            next={isLast ? 'Submit' : 'Next'}
            isLast={isLast}
            onNext={() =>
              void run.saveCurrentAnswer(isLast ? {isLastQuestion: true} : {isGoingForward: true})
            }
          />
        </ShownQuestion>
      )}
    </PaperPage>
  );
}
