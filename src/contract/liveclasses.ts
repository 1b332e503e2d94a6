import {joined, nonZeroText, storedFiles, type Id} from './common';
import {anything, id, list, number, record, reply, text, yes, type Of} from './kinds';

/** An online class. */
export const liveClassRecord = record({
  subjectName: text,
  /** the topic */
  subject: text,
  description: text,
  /** DD-MM-YYYY */
  meeting_date: text,
  /** HH:mm or HH:mm:ss */
  meeting_start_time: text,
  employeename: text,
  /** while the class runs and can be joined */
  is_start_meeting: yes,
  /** may hold blanks between groups of digits */
  zoom_meeting_number: text,
  zoom_meeting_passcode: text,
  meeting_url: text,
});
export interface LiveClassRecord extends Of<typeof liveClassRecord> {}

const classes = list(liveClassRecord);
/** Today's classes, and those that are over, oldest first. */
export const liveClassesReply = reply(
  record({
    student_live_classes: record({
      live_classes: classes,
      upcomming_live_classes: classes,
      past_live_classes: classes,
    }),
  }),
);

export const upcomingClassesReply = reply(record({upcomming_live_classes: classes}));

/** A topic of discussion. */
export const discussionRecord = record(
  {
    topic_title: text,
    content: text,
    /** the address of its file */
    attachment_path: nonZeroText,
    /** D-M-YYYY HH:mm */
    created_on: text,
    created_by_name: text,
    created_by_image: text,
  },
  {id},
);
export interface DiscussionRecord extends Of<typeof discussionRecord> {}

export const discussionsReply = reply(
  record({discussion_list_mobile: list(discussionRecord), discussion_list: list(anything)}),
);
export interface DiscussionsReply extends Of<typeof discussionsReply> {}

/** What somebody wrote or sent; a teacher has no `studentprofileid`. */
export const discussionCommentRecord = record({
  studentprofileid: id,
  comment: text,
  /** D-M-YYYY HH:mm */
  created_on: text,
  student_image_file_universalurl: text,
  /** empty text or an empty record when there is none */
  attachment: storedFiles,
});
export interface DiscussionCommentRecord extends Of<typeof discussionCommentRecord> {}

export const discussionCommentsReply = reply(
  record({
    comment_array: list(discussionCommentRecord),
    discussion_object: record({topic_title: text}),
  }),
);
export interface DiscussionCommentsReply extends Of<typeof discussionCommentsReply> {}

/** An online session as the staff plan it. */
export const staffSessionRecord = record(
  {
    subject_name: text,
    /** the topic */
    subject: text,
    description: text,
    /** DD-MM-YYYY */
    meeting_date: text,
    /** 24 hours with leading zeros, HH:mm:ss or HH:mm */
    meeting_time: text,
    meeting_end_time: text,
    meeting_url: text,
    /** class and sections, the invited staff: "-" or empty when there are none */
    classsectionname: text,
    employee_name: text,
    employee_image: text,
    created_by: text,
    classid: id,
    /** ids joined by a comma, with or without a blank; they go back as they came */
    sectionids: joined(id),
    employeeids: joined(id),
  },
  {id},
);
export interface StaffSessionRecord extends Of<typeof staffSessionRecord> {}

export const staffSessionsReply = reply(
  record({e_connect_teacher_array: list(staffSessionRecord)}),
);
export interface StaffSessionsReply extends Of<typeof staffSessionsReply> {}
export const upcomingStaffSessionsReply = reply(
  record({upcoming_e_connect_teacher_array: list(staffSessionRecord)}),
);
export interface UpcomingStaffSessionsReply extends Of<typeof upcomingStaffSessionsReply> {}

/** A session as its form sends it; each audience has fields of its own. */
export type StaffSessionFields = {
  academicyearid?: Id;
  classid?: Id;
  subjectid?: Id;
  employeeid?: Id;
  sectionids?: Id;
  subject: string;
  description: string;
  meeting_url: string;
  /** 1 for students, 2 for employees, none for both */
  meeting_to_typeid?: 1 | 2;
  groupid?: '';
  meeting_date: string;
  meeting_time: string;
  meeting_end_time: string;
  /** the last day of a series */
  meeting_to_date?: string;
  teacherid?: Id;
  is_recurring_meeting?: 0 | 1;
  additional_employeeid?: Id;
};

/** Saved or deleted with `code` 200; a recorded join has `success` 1. */
export const sessionReply = reply(anything, {code: number, success: yes});
export interface SessionReply extends Of<typeof sessionReply> {}
