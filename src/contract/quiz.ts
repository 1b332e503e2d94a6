import type {ApiReply, Choice, Id, ServerAttachment, Switch} from './common';

/** A test in the student's lists. Start and end are "DD-MM-YYYY HH:mm"; the `_obj` fields are for the eye. */
export type QuizRecord = {
  quizid: Id;
  subject_name?: string;
  title?: string;
  quiz_start_date_time?: string;
  quiz_end_date_time?: string;
  quiz_start_date_time_obj?: string;
  quiz_end_date_time_obj?: string;
  /** minutes */
  duration?: number | string;
  total_question?: number | string;
  total_marks?: number | string;
  is_consolidate_view?: Switch;
  is_group_wise_quiz?: Switch;
  is_live_proctoring?: Switch;
};

export type QuizLists = {lstLiveQuizes?: QuizRecord[]; lstCompletedQuizes?: QuizRecord[]};
export type QuizListsReply = ApiReply<QuizLists>;

/** A test in the teacher's lists, which stand beside `data`. */
export type StaffQuizRecord = {
  id: Id;
  /** the subject */
  name?: string;
  title?: string;
  exam_date?: string;
  starttime?: string;
  endtime?: string;
  exam_time?: number | string;
  total_question?: number | string;
  total_marks?: number | string;
};
export type StaffQuizReply = ApiReply & {
  listAllQuizes?: StaffQuizRecord[];
  listCompletedQuizes?: StaffQuizRecord[];
};

export type QuizInstructionReply = ApiReply<{instruction?: string}>;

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

export type QuizAnswer = {
  option_contents?: string;
  optionids?: Id;
  /** without files "{}" or an empty text */
  student_attachment_object?: Record<string, ServerAttachment> | string;
};

export type QuizOption = {id: Id; option_value?: string};

/** `questiontypeid` is 1 for a written answer and 2 for one of `optionlist`. Texts are HTML. */
export type QuizQuestion = {
  id: Id;
  sequnce?: Id;
  questiontypeid: Id;
  marks?: number | string;
  question_content?: string;
  /** JSON text of one stored file */
  question_pdf?: string;
  optionlist?: QuizOption[];
  studentQuizQuestionAnswer?: QuizAnswer | null;
  /** only in the result */
  solution_content?: string;
};

/** A section of a group test, of which so many questions may be answered. */
export type QuizQuestionGroup = {
  group_name?: string;
  question_paper_group_id: Id;
  max_attempt_question?: number | string;
  listAllChapterQuestion?: QuizQuestion[];
};

type StartData<Entry> = {
  question_array?: Entry[];
  question_type_array?: Choice[];
  questionpapername?: string;
  /** below 0 when the time had run out before */
  examtime_seconds?: number | string;
  /** minutes */
  totaltime?: number | string;
  is_hide_marks?: Switch;
  is_attachment_reqired?: Switch;
  all_type_attachment_in_mobile?: Switch;
  /** JSON text of the answer sheets of a consolidated test, by slot */
  student_attachment?: string;
};
export type QuizStartData = StartData<QuizQuestion>;
export type GroupQuizStartData = StartData<QuizQuestionGroup>;

/** More time was given when `examtime_minute` is above 0; then the countdown starts at `examtime_seconds`. */
export type QuizTimeReply = ApiReply<{
  examtime_minute?: number | string;
  examtime_seconds?: number | string;
}>;

/** A saved answer says "Successfully"; the reason of a refusal stands in one of the other fields. */
export type QuizSaveReply = ApiReply<{msg?: string}> & {
  errors?: {message?: string} | {message?: string}[];
};

export type QuizResult = {
  quiz_name?: string;
  subjectname?: string;
  /** "DD-MM-YYYY HH:mm" */
  quiz_date_time?: string;
  time?: string;
  attempt_percentage?: number | string;
  total_quiz_marks_obtain?: number | string;
  total_quiz_marks?: number | string;
  total_questions?: number | string;
  total_answered?: number | string;
  total_not_answered?: number | string;
  chapter_question_array?: QuizQuestion[];
};
export type QuizResultReply = ApiReply<QuizResult>;

/** 2 lets the student in. */
export type QuizVerification = {varification_status_id?: Id};
export type QuizVerificationReply = ApiReply<QuizVerification>;
