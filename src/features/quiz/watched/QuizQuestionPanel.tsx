/*
 * Draws one question of a test with its answer, its attachments and the buttons that move on. It
 * keeps no state of its own: answer and files come from `run.answers`, the review mark from the
 * store, and each change goes back through `run`, whose new state draws the panel again.
 */
import {AttachmentUploadGrid} from '@/components/files/AttachmentUploadGrid';
import {isPicked} from '@/components/files/pickAttachments';
import type {QuizQuestion} from '@/contract/quiz';
import {sameId} from '@/lib/sameId';
import {useAppSelector} from '@/Store/hooks';

import {MoveButtons} from '../run/MoveButtons';
import {useObserved} from '../run/observable';
import {QuestionBody} from '../run/QuestionBody';
import {QuestionHead} from '../run/QuestionHead';
import {QuestionPage} from '../run/QuestionPage';
import {useStartedPaper} from '../run/useStartedPaper';
import {storedAnswer, type WatchedRun} from './watchedRun';

type Props = {run: WatchedRun; question: QuizQuestion; position: number; total: number};

/** The shown question of a watched test, and what answers it. */
export const QuizQuestionPanel = ({run, question, position, total}: Props) => {
  const {held} = useObserved(run.answers);
  // A question without an entry in `held` falls back to what `storedAnswer` reads from the
  // question itself.
  const {answer, files, sent} = held[question.id] ?? storedAnswer(question);
  const {question_type_array, is_attachment_reqired} = useStartedPaper(true);
  // The selector gives a plain boolean, so marking another question does not redraw the panel
  // through it.
  const isMarked = useAppSelector(({quiz}) =>
    quiz.reviewLater.some(({id}) => sameId(id, question.id)),
  );
  // The kind decides what the body accepts. Without a type list or a matching id it is undefined,
  // and the question is shown but takes no answer and no files.
  const kind = question_type_array?.find(({id}) => sameId(id, question.questiontypeid))?.name;
  // With a total of 5, position 4 is the last: the button then reads Submit and calls `submitLast`
  // instead of `move(1)`. At position 0 there is no way back.
  const isLast = position === total - 1;
  return (
    <QuestionPage>
      <QuestionHead
        number={question.sequnce ?? position + 1}
        total={total}
        marks={question.marks}
        isMarked={isMarked}
        onMark={run.toggleMark}
      />
      <QuestionBody
        question={question}
        takes={kind === 'Objective' ? 'choice' : kind === 'Subjective' ? 'text' : 'nothing'}
        typesFreely
        answer={answer}
        onAnswer={next => run.change({answer: next})}
      >
        {kind === 'Subjective' && is_attachment_reqired && (
          <AttachmentUploadGrid
            uploadFiles={files}
            setUploadFiles={next => run.change({files: next})}
            // No request takes back what the school has.
            mayRemove={file => isPicked(file) && !sent?.includes(file.uri)}
          />
        )}
      </QuestionBody>
      <MoveButtons
        onBack={position > 0 ? () => void run.move(-1) : undefined}
        onClear={() => run.change({answer: ''})}
        next={isLast ? 'Submit' : 'Next'}
        isLast={isLast}
        onNext={() => void (isLast ? run.submitLast() : run.move(1))}
      />
    </QuestionPage>
  );
};
