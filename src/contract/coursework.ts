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

export type HomeworkReply = ApiReply<{homework_array?: HomeworkRecord[]}>;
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

export type SyllabusReply = ApiReply<{syllabus_array?: SyllabusRecord[]}>;

/** One homework as the staff see it: one class section, whoever set it. */
export type AssignmentRecord = {
  id: Id;
  name?: string;
  subjectid?: Id;
  subjectname?: string;
  classid?: Id;
  classname?: string;
  sectionid?: Id;
  sectionname?: string;
  assignmenttypeid?: Id;
  assignmenttype?: string;
  /** the day it is set for: "05-03-2026" to teachers, "2026-03-05" to administrators */
  date?: string;
  /** to teachers: "05-03-2026 09:15" */
  created_on?: string;
  /** to administrators: "05-03-2026 09:15:00.0" */
  createdon?: string;
  /** "DD-MM-YYYY"; empty when there is no end */
  deadlinedate?: string;
  /** "HH:mm", also with seconds */
  deadlinetime?: string;
  /** HTML */
  description?: string;
  attachment_array?: ServerAttachment[];
  createdbyname?: string;
  /** the author's photo, to teachers · to administrators */
  employeeimage?: string;
  employeeimagefilepath?: string;
};

export type AssignmentsReply = ApiReply<{assignments?: AssignmentRecord[]}>;

/** Whether a pupil has seen and answered a homework. */
export type HomeworkStudentStatus = {
  studentid?: Id;
  studentname?: string;
  studentimage?: string;
  /** "Seen" or "Not Seen" */
  seen_status?: string;
  seendatetime?: string;
  /** "Submitted" or "Not Submitted" */
  submit_status?: string;
  submitdatetime?: string;
};

export type HomeworkStudentsReply = ApiReply<{homework_array?: HomeworkStudentStatus[]}>;

/** What a pupil handed in, as the teacher checks it. */
export type StudentSubmissionDetail = {
  submit_status?: string;
  /** may hold HTML */
  description?: string;
  /** JSON text of an object whose `image_array` lists the pupil's files */
  attachment?: string;
  /** JSON text of the corrections by their slots, "{}" for none */
  staff_correction_attachment?: string;
  remarks?: string;
  /** "DD-MM-YYYY HH:mm" */
  submitdatetime?: string;
};

export type SubmissionDetailReply = ApiReply<{homework_array?: StudentSubmissionDetail[]}>;

/** The payload of the administrators' homework requests is the first row of a list. */
type Listed<Payload> = ApiReply<Payload[]>;

export type ClassSubjectCountEntry = {
  classSection?: string;
  subjectcount?: number | string;
  classid?: Id;
  sectionid?: Id;
};
export type SubjectHomeworkCountEntry = {
  subjectid?: Id;
  subjectname?: string;
  homeworkcount?: number | string;
};
export type ClassCountsReply = Listed<{
  classwisesubjectcountlist?: ClassSubjectCountEntry[];
}>;
export type SubjectCountsReply = Listed<{
  classwisesubjectHomeworklist?: SubjectHomeworkCountEntry[];
}>;
export type HomeworkInfoReply = Listed<{assignments?: AssignmentRecord[]}>;

/** One subject's syllabus for a section, as the staff edit it. */
export type StaffSyllabusRecord = {
  id: Id;
  academicyearid?: Id;
  classid?: Id;
  classname?: string;
  sectionid?: Id;
  subjectid?: Id;
  subjectname?: string;
  description?: string;
  /** "DD-MM-YYYY" */
  createdon?: string;
  /** JSON text of its one file, with `filename` and `servingUrl`; it goes back as it came */
  attachment?: string;
};

export type StaffSyllabusReply = ApiReply<{
  /** The server spells it so. */
  sysllabus_array?: StaffSyllabusRecord[];
}>;
