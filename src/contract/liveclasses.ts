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
