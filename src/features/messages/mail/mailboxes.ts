import type {LocalAttachment} from '@/components/files/pickAttachments';
import type {Id} from '@/contract/common';
import type {MailRecord, OldCommunication} from '@/contract/messages';
import {fileParts} from '@/services/http/uploadForm';

import {fetchInbox, fetchOutbox, reply, seeMail} from './mailService';

/** The two lists of a mailbox, in the order of its tabs. */
export const boxes = ['inbox', 'outbox'] as const;
export type Box = (typeof boxes)[number];

/** What sets one mailbox apart from the others; the screens themselves are the same for all. */
export type Mailbox = {
  /** the feature that gives it its title */
  appId: string;
  fetch: Record<Box, () => Promise<MailRecord[]>>;
  /** the lists that are kept fresh while it stands */
  polled: readonly Box[];
  search: 'MailSearch';
  /** whether its search leads back to the staff's mailbox */
  fromTeacher: boolean;
  detail: 'CardDetails';
  compose: 'ComposeMail';
};

/** The mailboxes under their routes. */
export const mailboxes: Record<'MailBox', Mailbox> = {
  MailBox: {
    appId: 'mail_box',
    fetch: {
      inbox: async () => (await fetchInbox())?.data?.datamap ?? [],
      outbox: async () => (await fetchOutbox())?.data?.communicationarray ?? [],
    },
    polled: boxes,
    search: 'MailSearch',
    fromTeacher: false,
    detail: 'CardDetails',
    compose: 'ComposeMail',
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
  thread?: OldCommunication[];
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

type MailPage = {
  read: (mail: MailRecord, isOutbox: boolean) => ShownMail;
  see: (mail: MailRecord) => Promise<unknown>;
  reply: 'ReplyMail';
};

/** The pages of single mails under their routes. */
export const mailPages: Record<'CardDetails', MailPage> = {
  CardDetails: {read: studentMail, see: ({id}) => seeMail({id}), reply: 'ReplyMail'},
};

/** The signed-in student, as the forms name it to the server. */
export type Writer = {studentid: Id; studentprofileid: Id};

type Answer = {
  read: (mail: MailRecord) => ShownMail;
  send: (
    mail: MailRecord,
    text: string,
    files: readonly LocalAttachment[],
    writer: Writer,
  ) => Promise<unknown>;
  /** where the user goes after it */
  mailbox: keyof typeof mailboxes;
};

/** The forms that answer a mail under their routes. */
export const answers: Record<'ReplyMail', Answer> = {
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
};
