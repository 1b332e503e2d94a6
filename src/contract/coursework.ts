import {fileList, fileText, type Id, type ServerAttachment} from './common';
import {
  amount,
  anything,
  id,
  list,
  record,
  reply,
  text,
  word,
  yes,
  type Kind,
  type Of,
} from './kinds';

/** What a student has handed in. */
export const homeworkSubmission = record({
  description: text,
  /** the teacher's; empty until there is one */
  remarks: text,
  image_array: fileList(),
});
export interface HomeworkSubmission extends Of<typeof homeworkSubmission> {}

export const homeworkRecord = record(
  {
    assignmentname: text,
    subjectname: text,
    /** the day it was set: "05 Mar,26" */
    date: text,
    /** "DD-MM-YYYY"; empty when there is no end */
    deadlinedate: text,
    /** "HH:mm" */
    deadlinetime: text,
    /** HTML */
    description: text,
    /** the form of the description that lists show */
    description_wh: text,
    status: word<'Submit' | 'Not Submit'>(),
    submission_required: yes,
    /** "DD-MM-YYYY HH:mm" */
    submission_date_time: text,
    createdbyname: text,
    createdbyimage: text,
    attachment_array: record({image_array: fileList()}),
    student_submit_homework_data: homeworkSubmission,
  },
  {id},
);
export interface HomeworkRecord extends Of<typeof homeworkRecord> {}

export const homeworkReply = reply(record({homework_array: list(homeworkRecord)}));
export const homeworkSubmissionReply = reply(
  record({student_submit_homework_data: homeworkSubmission}),
);

/** The JSON text of the form's part "homeworkRequest", its fields in this order. */
export type HomeworkSubmitRequest = {
  studentid: Id;
  studentprofileid: Id;
  homeworkid: Id;
  description: string;
  student_remarks: '';
};

/** A stored file that goes back as it came, with all its fields. */
const wholeFile = record({}) as Kind<ServerAttachment>;

/** One homework as the staff see it: one class section, whoever set it. */
export const assignmentRecord = record(
  {
    name: text,
    subjectid: id,
    subjectname: text,
    classid: id,
    classname: text,
    sectionid: id,
    sectionname: text,
    assignmenttypeid: id,
    assignmenttype: text,
    /** the day it is set for: "05-03-2026" to teachers, "2026-03-05" to administrators */
    date: text,
    /** to teachers: "05-03-2026 09:15" */
    created_on: text,
    /** to administrators: "05-03-2026 09:15:00.0" */
    createdon: text,
    /** "DD-MM-YYYY"; empty when there is no end */
    deadlinedate: text,
    /** "HH:mm", also with seconds */
    deadlinetime: text,
    /** HTML */
    description: text,
    attachment_array: fileList(wholeFile),
    createdbyname: text,
    /** the author's photo, to teachers · to administrators */
    employeeimage: text,
    employeeimagefilepath: text,
  },
  {id},
);
export interface AssignmentRecord extends Of<typeof assignmentRecord> {}

const assignments = record({assignments: list(assignmentRecord)});
export const assignmentsReply = reply(assignments);

/** Whether a pupil has seen and answered a homework. */
export const homeworkStudentStatus = record({
  studentid: id,
  studentname: text,
  studentimage: text,
  /** "Seen" or "Not Seen" */
  seen_status: text,
  seendatetime: text,
  /** "Submitted" or "Not Submitted" */
  submit_status: text,
  submitdatetime: text,
});
export interface HomeworkStudentStatus extends Of<typeof homeworkStudentStatus> {}

export const homeworkStudentsReply = reply(record({homework_array: list(homeworkStudentStatus)}));

/** What a pupil handed in, as the teacher checks it. */
export const studentSubmissionDetail = record({
  submit_status: text,
  /** may hold HTML */
  description: text,
  /** JSON text of an `answerAttachment` */
  attachment: fileText,
  /** JSON text of the corrections by their slots, "{}" for none: `readSlots` reads it */
  staff_correction_attachment: anything,
  remarks: text,
  /** "DD-MM-YYYY HH:mm" */
  submitdatetime: text,
});
export interface StudentSubmissionDetail extends Of<typeof studentSubmissionDetail> {}

/** The pupil's files. */
export const answerAttachment = record({image_array: fileList()});

export const submissionDetailReply = reply(record({homework_array: list(studentSubmissionDetail)}));

export const classSubjectCountEntry = record({
  classSection: text,
  subjectcount: amount,
  classid: id,
  sectionid: id,
});
export interface ClassSubjectCountEntry extends Of<typeof classSubjectCountEntry> {}
export const subjectHomeworkCountEntry = record({
  subjectid: id,
  subjectname: text,
  homeworkcount: amount,
});

// The payload of the administrators' homework requests is the first row of a list.

export const classCountsReply = reply(
  list(record({classwisesubjectcountlist: list(classSubjectCountEntry)})),
);
export const subjectCountsReply = reply(
  list(record({classwisesubjectHomeworklist: list(subjectHomeworkCountEntry)})),
);
export const homeworkInfoReply = reply(list(assignments));
