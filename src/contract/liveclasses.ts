import type {ApiReply, Id, ServerAttachment} from './common';

/** An online class. */
export type LiveClassRecord = {
  subjectName?: string;
  /** the topic */
  subject?: string;
  description?: string;
  /** DD-MM-YYYY */
  meeting_date?: string;
  /** HH:mm or HH:mm:ss */
  meeting_start_time?: string;
  employeename?: string;
  /** "true" while the class runs and can be joined */
  is_start_meeting?: string;
  /** may hold blanks between groups of digits */
  zoom_meeting_number?: string;
  zoom_meeting_passcode?: string;
  meeting_url?: string;
};

/** Today's classes, and those that are over, oldest first. */
export type LiveClassesReply = ApiReply<{
  student_live_classes?: {
    live_classes?: LiveClassRecord[];
    upcomming_live_classes?: LiveClassRecord[];
    past_live_classes?: LiveClassRecord[];
  };
}>;

export type UpcomingClassesReply = ApiReply<{upcomming_live_classes?: LiveClassRecord[]}>;

/** A topic of discussion. */
export type DiscussionRecord = {
  id: Id;
  topic_title?: string;
  content?: string;
  /** the address of its file */
  attachment_path?: string;
  /** D-M-YYYY HH:mm */
  created_on?: string;
  created_by_name?: string;
  created_by_image?: string;
};

export type DiscussionsReply = ApiReply<{
  discussion_list_mobile?: DiscussionRecord[];
  discussion_list?: unknown[];
}>;

/** What somebody wrote or sent; a teacher has no `studentprofileid`. */
export type DiscussionCommentRecord = {
  studentprofileid?: Id;
  comment?: string;
  /** D-M-YYYY HH:mm */
  created_on?: string;
  student_image_file_universalurl?: string;
  /** empty text or an empty record when there is none */
  attachment?: ServerAttachment | '';
};

export type DiscussionCommentsReply = ApiReply<{
  comment_array?: DiscussionCommentRecord[];
  discussion_object?: {topic_title?: string};
}>;

/** An online session as the staff plan it. */
export type StaffSessionRecord = {
  id: Id;
  subject_name?: string;
  /** the topic */
  subject?: string;
  description?: string;
  /** DD-MM-YYYY */
  meeting_date?: string;
  /** 24 hours with leading zeros, HH:mm:ss or HH:mm */
  meeting_time?: string;
  meeting_end_time?: string;
  meeting_url?: string;
  /** class and sections, the invited staff: "-" or empty when there are none */
  classsectionname?: string;
  employee_name?: string;
  employee_image?: string;
  created_by?: string;
  classid?: Id;
  /** ids joined by a comma, with or without a blank */
  sectionids?: string;
  employeeids?: string;
};

export type StaffSessionsReply = ApiReply<{e_connect_teacher_array?: StaffSessionRecord[]}>;
export type UpcomingStaffSessionsReply = ApiReply<{
  upcoming_e_connect_teacher_array?: StaffSessionRecord[];
}>;

/** A session as its form sends it; each audience has fields of its own. */
export type StaffSessionFields = {
  academicyearid?: Id;
  classid?: Id;
  subjectid?: Id;
  employeeid?: Id;
  sectionids?: string;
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
  teacherid?: string;
  is_recurring_meeting?: 0 | 1;
  additional_employeeid?: string;
};

/** Saved or deleted with `code` 200; a recorded join has `success` 1. Both may be texts. */
export type SessionReply = Omit<ApiReply, 'success'> & {
  code?: number | string;
  success?: number | string | boolean;
};
