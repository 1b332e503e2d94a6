import type {ApiReply, Choice, Id} from './common';

export type FeedbackQuestionRecord = {
  id: Id;
  question_name?: string;
  /** 1 for a free text, 2 for one of the choices, 3 for several; others take no answer */
  question_type?: Id;
  /** given before: the text, the id of the choice, or several ids joined by "," */
  answer?: Id;
  choice_array?: Choice[];
};

/** A questionnaire that the school has given to a student. */
export type FeedbackRecord = {
  id: Id;
  name?: string;
  islocked?: boolean;
  questiontemplateid?: Id;
  question_array?: FeedbackQuestionRecord[];
};

export type FeedbackReply = ApiReply<{feedback_array?: FeedbackRecord[]}>;
export type SubmittedFeedbackReply = ApiReply<{submit_feedback_array?: FeedbackRecord[]}>;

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
