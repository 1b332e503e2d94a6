import type {LocalAttachment} from '@/components/files/pickAttachments';
import type {MailRecord} from '@/contract/messages';
import {htmlLines} from '@/lib/html/htmlText';
import {readStoredFiles} from '@/lib/readStoredFiles';

type Forwarded = {subject: string; message: string; files: LocalAttachment[]};

const subjectOf = ({subject = ''}: MailRecord) => `FWD: ${subject}`;

/** What a family forwards: the mail under a line that names its sender, with its files. */
export const forwardedToSchool = (mail: MailRecord): Forwarded => ({
  subject: subjectOf(mail),
  message: [
    `Forwared From: ${mail.employeename ?? ''}`,
    `${'-'.repeat(35)} `,
    ' '.repeat(14),
    ` ${mail.message ?? ''}`,
  ].join('\n'),
  files: readStoredFiles(mail.image_array).map(({name, url, type}, id) => ({
    id,
    name,
    type,
    size: 0,
    uri: url,
  })),
});

/** What the staff forward: its text alone, without the files. */
export const forwardedByStaff = (mail: MailRecord): Forwarded => ({
  subject: subjectOf(mail),
  message: `FWD: ${htmlLines(mail.message)}`,
  files: [],
});
