import {choice, joined, nonZeroText, storedFiles, type ServerAttachment} from './common';
import {
  amount,
  anything,
  id,
  list,
  number,
  record,
  reply,
  text,
  truthy,
  type Kind,
  type Of,
} from './kinds';

/** A test in the student's lists. Start and end are "DD-MM-YYYY HH:mm"; the `_obj` fields are for the eye. */
export const quizRecord = record(
  {
    subject_name: text,
    title: text,
    quiz_start_date_time: text,
    quiz_end_date_time: text,
    quiz_start_date_time_obj: text,
    quiz_end_date_time_obj: text,
    /** minutes */
    duration: number,
    total_question: amount,
    total_marks: amount,
    is_consolidate_view: truthy,
    is_group_wise_quiz: truthy,
    is_live_proctoring: truthy,
  },
  {quizid: id},
);
export interface QuizRecord extends Of<typeof quizRecord> {}

const quizzes = list(quizRecord);
export const quizLists = record({lstLiveQuizes: quizzes, lstCompletedQuizes: quizzes});
export interface QuizLists extends Of<typeof quizLists> {}
export const quizListsReply = reply(quizLists);

/** A test in the teacher's lists, which stand beside `data`. */
export const staffQuizRecord = record(
  {
    /** the subject */
    name: text,
    title: text,
    exam_date: text,
    starttime: text,
    endtime: text,
    /** minutes */
    exam_time: number,
    total_question: amount,
    total_marks: amount,
  },
  {id},
);
export interface StaffQuizRecord extends Of<typeof staffQuizRecord> {}

const staffQuizzes = list(staffQuizRecord);
export const staffQuizReply = reply(anything, {
  listAllQuizes: staffQuizzes,
  listCompletedQuizes: staffQuizzes,
});

export const quizInstructionReply = reply(record({instruction: text}));

/** A file that was picked for an answer and named after its slot: "image_2". */
export type NewSlotFile = {
  name: string;
  type: string;
  size: number;
  uri: string;
  is_new_file: true;
};

/** The files of an answer by slot, "image_1" and on, in the order in which they came. */
export type AttachmentSlots = Record<string, ServerAttachment | NewSlotFile>;

/** Stored files by slot, or the JSON text of them, which `readSlots` reads; without files "{}" or an empty text. */
const storedSlots = anything as Kind<Record<string, ServerAttachment> | string>;

/** Both answers go back as they came. */
export const quizAnswer = record({
  option_contents: id,
  optionids: joined(id),
  student_attachment_object: storedSlots,
});
export interface QuizAnswer extends Of<typeof quizAnswer> {}

export const quizOption = record({option_value: text}, {id});
export interface QuizOption extends Of<typeof quizOption> {}

/** `questiontypeid` is 1 for a written answer and 2 for one of `optionlist`. Texts are HTML. */
export const quizQuestion = record(
  {
    sequnce: id,
    /** they go back with the answer */
    marks: amount,
    question_content: text,
    /** one file */
    question_pdf: storedFiles,
    optionlist: list(quizOption),
    studentQuizQuestionAnswer: quizAnswer,
    /** only in the result */
    solution_content: text,
  },
  {id, questiontypeid: id},
);
export interface QuizQuestion extends Of<typeof quizQuestion> {}

/** A section of a group test, of which so many questions may be answered. */
export const quizQuestionGroup = record(
  {group_name: text, max_attempt_question: amount, listAllChapterQuestion: list(quizQuestion)},
  {question_paper_group_id: id},
);

const startData = {
  question_type_array: list(choice),
  questionpapername: text,
  /** below 0 when the time had run out before */
  examtime_seconds: number,
  /** minutes */
  totaltime: number,
  is_hide_marks: truthy,
  is_attachment_reqired: truthy,
  all_type_attachment_in_mobile: truthy,
  /** the answer sheets of a consolidated test */
  student_attachment: storedSlots,
};
export const quizStartData = record({question_array: list(quizQuestion), ...startData});
export interface QuizStartData extends Of<typeof quizStartData> {}
export const quizStartReply = reply(quizStartData);
export const groupQuizStartData = record({question_array: list(quizQuestionGroup), ...startData});
export interface GroupQuizStartData extends Of<typeof groupQuizStartData> {}
export const groupQuizStartReply = reply(groupQuizStartData);

/** More time was given when `examtime_minute` is above 0; then the countdown starts at `examtime_seconds`. */
export const quizTimeReply = reply(record({examtime_minute: number, examtime_seconds: number}));

type Refusal = {message?: string};
const hasMessage = (value: unknown) =>
  typeof value === 'object' && value !== null && 'message' in value;
const refusals = list(record({message: text}));

/** A saved answer says "Successfully"; the reason of a refusal stands in one of the other fields. */
export const quizSaveReply = reply(record({msg: nonZeroText}), {
  /** some servers send one without a list */
  errors: (value => refusals(hasMessage(value) ? [value] : value)) as Kind<
    Refusal[],
    Refusal | Refusal[]
  >,
});
export interface QuizSaveReply extends Of<typeof quizSaveReply> {}

export const quizResult = record({
  quiz_name: text,
  subjectname: text,
  /** "DD-MM-YYYY HH:mm" */
  quiz_date_time: text,
  time: text,
  attempt_percentage: amount,
  total_quiz_marks_obtain: amount,
  total_quiz_marks: amount,
  total_questions: amount,
  total_answered: amount,
  total_not_answered: amount,
  chapter_question_array: list(quizQuestion),
});
export interface QuizResult extends Of<typeof quizResult> {}
export const quizResultReply = reply(quizResult);

/** 2 lets the student in. */
export const quizVerification = record({varification_status_id: id});
export interface QuizVerification extends Of<typeof quizVerification> {}
export const quizVerificationReply = reply(quizVerification);
