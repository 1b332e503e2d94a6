import type {AcademicSession, ApiReply, Choice, Id, ServerAttachment} from './common';

export type {AcademicSession} from './common';

/** `createdon` is "DD-MM-YYYY", a blank and the time as the server writes it. */
export type CircularRecord = {
  id: Id;
  name?: string;
  /** the body as HTML; `discription_wh` is the same text without markup */
  discription?: string;
  discription_wh?: string;
  academicyearname?: string;
  createdby?: string;
  createdby_image?: string;
  createdon?: string;
  status?: string;
  attachment?: {image_array?: ServerAttachment[]};
};

export type CircularReply = ApiReply<{
  circular_array?: CircularRecord[];
  academicYearsList?: AcademicSession[];
}>;

export type SeeCircularRequest = {id: Id; studentprofileid: Id};

/** `creationdatetime` begins "YYYY-MM-DD"; `filepath` is the JSON text of a stored file or "{}". */
export type NewsRecord = {
  newssubject?: string;
  newssdescription?: string;
  creationdatetime?: string;
  newsdate?: string;
  employeename?: string | null;
  employeeimage?: string | null;
  filename?: string;
  filepath?: string;
};

export type NewsReply = ApiReply<NewsRecord[]>;

/** An earlier message of a mail's thread. */
export type OldCommunication = {from?: string; date?: string; message?: string};

/** One mail, in the student's or the staff's shape; a field that a shape lacks is absent. */
export type MailRecord = {
  id?: Id;
  subject?: string;
  message?: string;
  message_html?: string;
  date?: string;
  creationdatetime?: string;
  /** of received mails: "Un-Read", "Read" or "Replied" */
  status?: string;
  employeename?: string;
  employeename_img_path?: string;
  from?: string;
  from_img_path?: string;
  from_image?: string;
  /** a list for students, the JSON text of one for staff */
  image_array?: ServerAttachment[] | string;
  old_communications?: OldCommunication[];
  no_reply?: boolean;
  communicationstudentid?: Id;
  communicationteacherid?: Id;
  communicationid?: Id;
};

export type InboxReply = ApiReply<{datamap?: MailRecord[]}>;
export type OutboxReply = ApiReply<{communicationarray?: MailRecord[]}>;
export type StaffInboxReply = ApiReply<{staff_inbox_list?: MailRecord[]}>;
export type StaffOutboxReply = ApiReply<{staff_outbox_list?: MailRecord[]}>;

/** What a new mail can be addressed to: the values of `confiurationtomap` are the recipient kinds. */
export type ComposeDetails = {
  confiurationtomap?: Record<string, string>;
  communicationTypeList?: Choice[];
  employee_subject_array?: {
    name?: string;
    subjectid?: Id;
    subjectname?: string;
    employeeid?: Id;
    subject?: string;
  }[];
};

export type ComposeDetailsReply = ApiReply<ComposeDetails>;

/** `messagedate` is "YYYY-MM-DD"; `time` is shown as it comes. */
export type SmsHistoryRecord = {
  mobileno?: string;
  message?: string;
  messagedate?: string;
  time?: string;
};

export type SmsHistoryReply = ApiReply<{smshistrorylist?: SmsHistoryRecord[]}>;
