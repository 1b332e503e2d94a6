import type {ApiReply, Id, ServerAttachment} from './common';

/** What a student has handed in. */
export type HomeworkSubmission = {
  description?: string;
  /** the teacher's; empty until there is one */
  remarks?: string;
  image_array?: ServerAttachment[];
};

export type HomeworkRecord = {
  id: Id;
  assignmentname?: string;
  subjectname?: string;
  /** the day it was set: "05 Mar,26" */
  date?: string;
  /** "DD-MM-YYYY"; empty when there is no end */
  deadlinedate?: string;
  /** "HH:mm" */
  deadlinetime?: string;
  /** HTML */
  description?: string;
  /** the form of the description that lists show */
  description_wh?: string;
  status?: 'Submit' | 'Not Submit';
  submission_required?: boolean;
  /** "DD-MM-YYYY HH:mm" */
  submission_date_time?: string;
  createdbyname?: string;
  createdbyimage?: string;
  attachment_array?: {image_array?: ServerAttachment[]};
  student_submit_homework_data?: HomeworkSubmission;
};

export type HomeworkReply = ApiReply<{homework_array?: (HomeworkRecord | null)[]}>;
export type HomeworkSubmissionReply = ApiReply<{student_submit_homework_data?: HomeworkSubmission}>;

/** The JSON text of the form's part "homeworkRequest", its fields in this order. */
export type HomeworkSubmitRequest = {
  studentid: Id;
  studentprofileid: Id;
  homeworkid: Id;
  description: string;
  student_remarks: '';
};

/** One subject's syllabus for a class. */
export type SyllabusRecord = {
  id: Id;
  subject?: string;
  /** "DD-MM-YYYY" */
  created_on?: string;
  description?: string;
  /** the address of its file; empty when it has none */
  serving_url?: string;
  path?: string;
};

export type SyllabusReply = ApiReply<{syllabus_array?: (SyllabusRecord | null)[]}>;
