import type {Id} from '@/contract/common';
import type {QuizQuestion} from '@/contract/quiz';

import {nothingIn} from '../quizReply';
import {startGroupQuiz, startQuiz} from '../quizService';

/** A plain paper is one section without a limit. */
export type Section = {name: string; id: Id; limit: number; questions: QuizQuestion[]};

/** "Question 4", or "Physics, question 4" where the numbers begin anew. */
export const questionName = ({name, questions}: Section, at: number) =>
  name ? `${name}, question ${at + 1}` : `Question ${questions[at]?.sequnce ?? at + 1}`;

export type Starter = {quizid: Id; studentid: Id; studentprofileid: Id};

export const startSinglePaper = async (ids: Starter) => {
  const reply = await startQuiz(ids);
  if (!reply?.data?.question_array) {
    throw nothingIn(reply);
  }
  const questions = reply.data.question_array;
  return {data: reply.data, sections: [{name: '', id: '', limit: Infinity, questions}]};
};

export const startGroupPaper = async (ids: Starter) => {
  const reply = await startGroupQuiz(ids);
  const groups = reply?.data?.question_array ?? [];
  if (!reply?.data || !groups.length) {
    throw nothingIn(reply);
  }
  const sections = groups.map(
    ({group_name, question_paper_group_id, max_attempt_question, listAllChapterQuestion}) => ({
      name: group_name ?? '',
      id: question_paper_group_id,
      // A limit that cannot be read lets no new question be answered.
      limit: parseInt(String(max_attempt_question), 10) || 0,
      questions: listAllChapterQuestion ?? [],
    }),
  );
  return {data: reply.data, sections};
};
