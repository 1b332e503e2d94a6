import {choice, joined, type Id} from './common';
import {id, list, record, reply, text, truthy, type Of} from './kinds';

export const feedbackQuestionRecord = record(
  {
    question_name: text,
    /** 1 for a free text, 2 for one of the choices, 3 for several; others take no answer */
    question_type: id,
    /** given before: the text, the id of the choice, or several ids joined by "," */
    answer: joined(id),
    choice_array: list(choice),
  },
  {id},
);
export interface FeedbackQuestionRecord extends Of<typeof feedbackQuestionRecord> {}

/** A questionnaire that the school has given to a student. */
export const feedbackRecord = record(
  {
    name: text,
    islocked: truthy,
    questiontemplateid: id,
    question_array: list(feedbackQuestionRecord),
  },
  {id},
);
export interface FeedbackRecord extends Of<typeof feedbackRecord> {}

export const feedbackReply = reply(record({feedback_array: list(feedbackRecord)}));
export const submittedFeedbackReply = reply(record({submit_feedback_array: list(feedbackRecord)}));

/**
 * What is sent, in this order: after the three ids, the answers in the order of the questions:
 * "answer_" and the question's id for a text, "choicegroupid_" and the id for chosen ones.
 */
export type FeedbackAnswers = {
  studentprofileid: Id;
  feedbackid: Id;
  questiontemplateid?: Id;
  [answer: `answer_${string}`]: string;
  [answer: `choicegroupid_${string}`]: string | number | null;
};
