/*
 * Draws the current question with its head, answer field, file slots and the buttons passed as
 * children. It reads answer, files and status from the store by position and sends changes to the
 * run, which writes them back, so no draft is kept here.
 */
import type {ReactNode} from 'react';

import {SlotFiles} from '@/components/files/SlotFiles';
import type {QuizQuestion, QuizStartData} from '@/contract/quiz';
import {answerSlots} from '@/lib/slots';
import {useAppSelector} from '@/Store/hooks';

import {isStatus, isWritten, Status} from '../run/paperRules';
import {QuestionBody} from '../run/QuestionBody';
import {QuestionHead} from '../run/QuestionHead';
import {QuestionPage} from '../run/QuestionPage';
import type {PaperRun} from './paperRun';

type Props = {
  run: PaperRun;
  paper: Omit<QuizStartData, 'question_array'>;
  question: QuizQuestion;
  /**
   * Counts from 0, as the store's arrays do; the head shows it plus 1. There is no section in the
   * lookup, so those arrays must hold the shown section, which the run switches before it changes
   * the section.
   */
  position: number;
  total: number;
  /** stands in place of the answer */
  notice?: ReactNode;
  /** the buttons */
  children: ReactNode;
};

/** The question that is being answered. While somebody types, only this renders. */
export const ShownQuestion = ({run, paper, question, position, total, notice, children}: Props) => {
  const answer = useAppSelector(({quiz}) => quiz.quizAnswerData[position] ?? '');
  // The fallback stands outside the selector on purpose: a new {} made inside would differ at each
  // store change and render this again for nothing.
  const slots = useAppSelector(({quiz}) => quiz.quizAttachmentJsonArray[position]) ?? {};
  const status = useAppSelector(({quiz}) => quiz.quizQuestionStatus[position]);
  return (
    <QuestionPage>
      <QuestionHead
        number={position + 1}
        total={total}
        marks={paper.is_hide_marks ? undefined : question.marks}
        isMarked={isStatus(status, Status.later)}
        onMark={run.toggleMark}
      />
      <QuestionBody question={question} answer={answer} onAnswer={run.answer} notice={notice}>
        {isWritten(question) && paper.is_attachment_reqired && (
          <SlotFiles
            slots={slots}
            takesDocuments={paper.all_type_attachment_in_mobile}
            max={answerSlots}
            onFill={run.setFiles}
            onRemove={run.removeFile}
          />
        )}
      </QuestionBody>
      {children}
    </QuestionPage>
  );
};
