import {academicSession, choice, fileList, fileText, storedFiles, type Id} from './common';
import {id, list, map, record, reply, text, yes, type Of} from './kinds';

export type {AcademicSession} from './common';

/** `createdon` is "DD-MM-YYYY", a blank and the time as the server writes it. */
export const circularRecord = record(
  {
    name: text,
    /** the body as HTML; `discription_wh` is the same text without markup */
    discription: text,
    discription_wh: text,
    academicyearname: text,
    createdby: text,
    createdby_image: text,
    createdon: text,
    status: text,
    attachment: record({image_array: fileList()}),
  },
  {id},
);
export interface CircularRecord extends Of<typeof circularRecord> {}

export const circularReply = reply(
  record({circular_array: list(circularRecord), academicYearsList: list(academicSession)}),
);
export interface CircularReply extends Of<typeof circularReply> {}

export type SeeCircularRequest = {id: Id; studentprofileid: Id};

/** `creationdatetime` begins "YYYY-MM-DD"; `filepath` is the JSON text of a stored file or "{}". */
export const newsRecord = record({
  newssubject: text,
  newssdescription: text,
  creationdatetime: text,
  newsdate: text,
  employeename: text,
  employeeimage: text,
  filename: text,
  filepath: fileText,
});
export interface NewsRecord extends Of<typeof newsRecord> {}

export const newsReply = reply(list(newsRecord));
export interface NewsReply extends Of<typeof newsReply> {}

/** An earlier message of a mail's thread. */
export const oldCommunication = record({from: text, date: text, message: text});
export interface OldCommunication extends Of<typeof oldCommunication> {}

/** One mail, in the student's or the staff's shape; a field that a shape lacks is absent. */
export const mailRecord = record({
  id,
  subject: text,
  message: text,
  message_html: text,
  date: text,
  creationdatetime: text,
  /** of received mails: "Un-Read", "Read" or "Replied" */
  status: text,
  employeename: text,
  employeename_img_path: text,
  from: text,
  from_img_path: text,
  from_image: text,
  /** a list for students, the JSON text of one for staff */
  image_array: storedFiles,
  old_communications: list(oldCommunication),
  no_reply: yes,
  communicationstudentid: id,
  communicationteacherid: id,
  communicationid: id,
});
export interface MailRecord extends Of<typeof mailRecord> {}

const mails = list(mailRecord);
export const inboxReply = reply(record({datamap: mails}));
export interface InboxReply extends Of<typeof inboxReply> {}
export const outboxReply = reply(record({communicationarray: mails}));
export interface OutboxReply extends Of<typeof outboxReply> {}
export const staffInboxReply = reply(record({staff_inbox_list: mails}));
export interface StaffInboxReply extends Of<typeof staffInboxReply> {}
export const staffOutboxReply = reply(record({staff_outbox_list: mails}));
export interface StaffOutboxReply extends Of<typeof staffOutboxReply> {}

/** What a new mail can be addressed to: the values of `confiurationtomap` are the recipient kinds. */
export const composeDetails = record({
  confiurationtomap: map(text),
  communicationTypeList: list(choice),
  employee_subject_array: list(
    record({name: text, subjectid: id, subjectname: text, employeeid: id, subject: text}),
  ),
});
export interface ComposeDetails extends Of<typeof composeDetails> {}
export const composeDetailsReply = reply(composeDetails);
export interface ComposeDetailsReply extends Of<typeof composeDetailsReply> {}

/** `messagedate` is "YYYY-MM-DD"; `time` is shown as it comes. */
export const smsHistoryRecord = record({
  mobileno: text,
  message: text,
  messagedate: text,
  time: text,
});
export interface SmsHistoryRecord extends Of<typeof smsHistoryRecord> {}
export const smsHistoryReply = reply(record({smshistrorylist: list(smsHistoryRecord)}));
export interface SmsHistoryReply extends Of<typeof smsHistoryReply> {}
