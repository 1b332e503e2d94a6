import type {ImageSourcePropType} from 'react-native';

import schoolPicture from '@/Assets/Images/mailBoxHeader.png';
import type {LocalAttachment} from '@/components/files/pickAttachments';
import type {ApiReply, Id} from '@/contract/common';
import type {MailRecord} from '@/contract/messages';
import type {FileAddress} from '@/lib/readStoredFiles';
import {fileParts} from '@/services/http/uploadForm';

import {MailCard, TeacherMailCard} from './MailCard';
import {
  emailInBox,
  emailOutBox,
  fetchInbox,
  fetchOutbox,
  inboxservice,
  outboxservice,
  reply,
  replycommunication_teacher,
  seeMail,
  seeTeacherMail,
} from './mailService';

/** The two lists of a mailbox, in the order of its tabs. */
export const boxes = ['inbox', 'outbox'] as const;
export type Box = (typeof boxes)[number];

/** What sets one mailbox apart from the others; the screens themselves are the same for all. */
export type Mailbox = {
  title?: string;
  /** the feature whose name is the title */
  appId?: string;
  /** a picture header that shrinks and leads to the dashboard, in place of the bar */
  picture?: ImageSourcePropType;
  /** what stands over the tabs while no filter is set; staff have search and filter beside it */
  allMails: string;
  hasLineActions: boolean;
  /** the tabs on which its filter is offered */
  filtered: readonly Box[];
  /** Each mailbox that can stand over another one has lists of its own. */
  slice: 'mail' | 'schoolMails';
  /** undefined where an answer has no list */
  fetch: Record<Box, () => Promise<MailRecord[] | undefined>>;
  /** the lists that are kept fresh while it stands */
  polled: readonly Box[];
  Card: typeof MailCard;
  search: 'MailSearch' | 'AdminMailSearch';
  /** whether its search leads back to the staff's mailbox */
  fromTeacher: boolean;
  detail: 'CardDetails' | 'TeacherCardDetails' | 'SchoolCardDetail';
  compose?: 'ComposeMail' | 'TeacherComposeMail';
};

export type MailboxRoute = 'MailBox' | 'TeacherMailBox' | 'SchoolMailBox';

/** The mailboxes under their routes. */
export const mailboxes: Record<MailboxRoute, Mailbox> = {
  MailBox: {
    appId: 'mail_box',
    allMails: 'All Mails',
    hasLineActions: false,
    filtered: ['inbox'],
    slice: 'mail',
    fetch: {
      inbox: async () => (await fetchInbox())?.data?.datamap,
      outbox: async () => (await fetchOutbox())?.data?.communicationarray,
    },
    polled: boxes,
    Card: MailCard,
    search: 'MailSearch',
    fromTeacher: false,
    detail: 'CardDetails',
    compose: 'ComposeMail',
  },
  TeacherMailBox: {
    title: 'Mail Box',
    allMails: 'All Mails',
    hasLineActions: true,
    filtered: boxes,
    slice: 'mail',
    fetch: {
      inbox: async () => (await inboxservice(0)).data?.staff_inbox_list,
      outbox: async () => (await outboxservice(0)).data?.staff_outbox_list,
    },
    polled: ['inbox'],
    Card: TeacherMailCard,
    search: 'MailSearch',
    fromTeacher: true,
    detail: 'TeacherCardDetails',
    compose: 'TeacherComposeMail',
  },
  SchoolMailBox: {
    title: 'School Mail Box',
    picture: schoolPicture,
    allMails: 'All Mail',
    hasLineActions: true,
    filtered: ['inbox'],
    slice: 'schoolMails',
    fetch: {
      inbox: async () => (await emailInBox()).data?.datamap,
      outbox: async () => (await emailOutBox()).data?.communicationarray,
    },
    polled: boxes,
    Card: MailCard,
    search: 'AdminMailSearch',
    fromTeacher: false,
    detail: 'SchoolCardDetail',
  },
};

/** One mail as its page shows it, whichever shape its record has. */
export type ShownMail = {
  subject?: string;
  /** who is on the other side */
  name?: string;
  photo?: string;
  date?: string;
  message?: string;
  files?: MailRecord['image_array'];
  address?: FileAddress;
  thread?: MailRecord['old_communications'];
};

const studentMail = (mail: MailRecord): ShownMail => ({
  subject: mail.subject,
  name: mail.employeename,
  photo: mail.employeename_img_path,
  date: mail.date,
  message: mail.message_html,
  files: mail.image_array,
  thread: mail.old_communications,
});

const staffMail = (mail: MailRecord, isOutbox = false): ShownMail => ({
  subject: mail.subject,
  name: isOutbox ? mail.employeename : mail.from,
  photo: isOutbox ? mail.from_image : mail.from_img_path,
  date: mail.creationdatetime,
  message: mail.message,
  files: mail.image_array,
  address: 'cloud_front_serving_url',
});

type MailPage = {
  read: (mail: MailRecord, isOutbox: boolean) => ShownMail;
  see: (mail: MailRecord) => Promise<unknown>;
  reply: 'ReplyMail' | 'TeacherReplyMail';
  /** where an answer leads, if not to the mailbox that the form knows */
  mailbox?: 'SchoolMailBox';
  forward?: 'TeacherComposeMail';
};

/** The pages of single mails under their routes. */
export const mailPages: Record<Mailbox['detail'], MailPage> = {
  CardDetails: {read: studentMail, see: ({id}) => seeMail({id}), reply: 'ReplyMail'},
  TeacherCardDetails: {
    read: staffMail,
    see: ({communicationteacherid = '', communicationstudentid = ''}) =>
      seeTeacherMail({communicationteacherid, communicationstudentid}),
    reply: 'TeacherReplyMail',
    forward: 'TeacherComposeMail',
  },
  SchoolCardDetail: {
    read: studentMail,
    see: ({id}) => seeMail({id}),
    reply: 'ReplyMail',
    mailbox: 'SchoolMailBox',
  },
};

/** Whoever is signed in, as the forms name them to the server. */
export type Writer = {studentid: Id; studentprofileid: Id; employeeId: Id};

type Answer = {
  read: (mail: MailRecord) => ShownMail;
  send: (
    mail: MailRecord,
    text: string,
    files: readonly LocalAttachment[],
    writer: Writer,
  ) => Promise<ApiReply | undefined>;
  /** where the user goes after it */
  mailbox: MailboxRoute;
};

/** The forms that answer a mail under their routes. */
export const answers: Record<MailPage['reply'], Answer> = {
  ReplyMail: {
    read: studentMail,
    send: ({id = '', communicationstudentid = ''}, text, files, writer) =>
      reply([
        ...fileParts('file', files),
        ['communicationstudentid', communicationstudentid],
        ['reply', text],
        ['studentid', writer.studentid],
        ['studentprofileid', writer.studentprofileid],
        ['id', id],
      ]),
    mailbox: 'MailBox',
  },
  TeacherReplyMail: {
    read: staffMail,
    send: ({communicationid = '', communicationteacherid = ''}, text, files, writer) =>
      replycommunication_teacher([
        ['id', communicationid],
        ['communicationteacherid', communicationteacherid],
        ['reply', text],
        ['teacherid', writer.employeeId],
        ...fileParts('files', files),
      ]),
    mailbox: 'TeacherMailBox',
  },
};
