import {id, list, record, reply, text, type Of} from './kinds';

/** A member of the family who came to a meeting. */
export const ptmAttendee = record({name: text}, {id});
export interface PtmAttendee extends Of<typeof ptmAttendee> {}

export const studentPtmRecord = record({
  teacher_remark: text,
  parent_remark: text,
  recommendation: text,
  /** the `id` of a `PtmAttendee` */
  ptmattendby: id,
});
export interface StudentPtmRecord extends Of<typeof studentPtmRecord> {}
export const studentPtmReply = reply(
  record({ptm_details_list: list(studentPtmRecord), ptmattendbylist: list(ptmAttendee)}),
);
export interface StudentPtmReply extends Of<typeof studentPtmReply> {}

/** A meeting with the parents of a section. */
export const ptmRecord = record(
  {
    ptmdate: text,
    ptmvenue: text,
    sectionid: id,
    classsection: text,
    employeename: text,
    imagefilepath: text,
  },
  {id},
);
export interface PtmRecord extends Of<typeof ptmRecord> {}
export const ptmListReply = reply(record({ptmlist: list(ptmRecord)}));

/** A pupil of a meeting; `status` is "Pending", "Completed" or a word of the school's own. */
export const ptmStudentRecord = record(
  {
    name: text,
    enrollmentno: text,
    imageurl: text,
    status: text,
    teacher_remarks: text,
    parent_remarks: text,
    recommendation: text,
    /** the `id` of a `PtmAttendee` */
    attendedby: id,
  },
  {studentid: id},
);
export interface PtmStudentRecord extends Of<typeof ptmStudentRecord> {}
export const ptmStudentsReply = reply(
  record({student_array: list(ptmStudentRecord), ptmattendbylist: list(ptmAttendee)}),
);
