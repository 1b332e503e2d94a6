import type {ApiReply} from '../../src/contract/common';
import type {
  feedbackQuestionRecord,
  feedbackRecord,
  feedbackReply,
  submittedFeedbackReply,
} from '../../src/contract/feedback';
import type {Sent} from '../../src/contract/kinds';
import {done, type Endpoints} from '../core/endpoints';
import {refuse} from '../core/request';
import {kept, type Student} from '../core/schools';
import {choices} from '../core/text';
import {choiceGroups, questionnaires, type SampleQuestion} from '../data/feedback';

type Question = Sent<typeof feedbackQuestionRecord>;
type Questionnaire = Sent<typeof feedbackRecord>;
type Kept = Questionnaire & {questions: Question[]; isSubmitted: boolean};

const questionOf = (
  [question_type, question_name, group = '', answer]: SampleQuestion,
  id: number,
): Question => ({
  id: id % 2 ? id : String(id),
  question_name,
  question_type,
  answer: answer ?? null,
  choice_array: choiceGroups[group] ? choices(choiceGroups[group]) : [],
});

const feedbackOf = kept((_student: Student): Kept[] =>
  questionnaires.map(({name, questions, isSubmitted = false, islocked = false}, place) => ({
    ...{id: 610 + place, questiontemplateid: 40 + place, name, islocked, isSubmitted},
    questions: questions.map((question, at) => questionOf(question, (place + 1) * 1000 + at)),
  })),
);

const listOf = (student: Student, submitted: boolean): Questionnaire[] =>
  feedbackOf(student)
    .filter(one => one.isSubmitted === submitted)
    .map(({questions, isSubmitted: _, ...one}) => ({...one, question_array: questions}));

const keyOf = ({id, question_type}: Question) =>
  `${question_type === 1 ? 'answer' : 'choicegroupid'}_${id}`;

/** Whether this is how the app sends an answer to the question. */
const isAnswer = ({question_type, choice_array}: Question, answer: unknown) => {
  const ids = (choice_array ?? []).map(({id}) => String(id));
  if (question_type === 2) {
    return answer === null || (typeof answer === 'number' && ids.includes(String(answer)));
  }
  const isChosen = (id: string) => typeof answer === 'string' && answer.split(',').includes(id);
  return (
    typeof answer === 'string' && (question_type === 1 || answer === ids.filter(isChosen).join())
  );
};

export const feedback: Endpoints = {
  student: {
    'GET api/mobile/StudentFeedbackList': ({student}): Sent<typeof feedbackReply> => ({
      ...done,
      data: {feedback_array: listOf(student, false)},
    }),
    'GET api/mobile/SubmittedStudentFeedbackList': ({
      student,
    }): Sent<typeof submittedFeedbackReply> => ({
      ...done,
      data: {submit_feedback_array: listOf(student, true)},
    }),
    'POST api/mobile/UpdateStudentFeedBack': ({student, fields, names}): ApiReply => {
      const one = feedbackOf(student).find(({id}) => id === fields.feedbackid);
      if (!one || one.isSubmitted || fields.questiontemplateid !== one.questiontemplateid) {
        return refuse(400, 'There is no such feedback to be answered');
      }
      const answered = one.questions.filter(question => keyOf(question) in fields);
      const ids = ['studentprofileid', 'feedbackid', 'questiontemplateid'];
      if (names.join() !== [...ids, ...answered.map(keyOf)].join()) {
        refuse(400, 'The answers are others, or in another order');
      }
      if (!answered.every(question => isAnswer(question, fields[keyOf(question)]))) {
        refuse(400, 'An answer does not fit its question');
      }
      for (const question of one.questions) {
        question.answer = fields[keyOf(question)] as string | undefined;
      }
      one.isSubmitted = true;
      return done;
    },
  },
};
