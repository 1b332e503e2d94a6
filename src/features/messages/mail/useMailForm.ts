import {useRoute} from '@react-navigation/native';

import type {LocalAttachment} from '@/components/files/pickAttachments';
import {required, useForm, type Form, type Schema} from '@/components/forms/useForm';
import {useFormDraft} from '@/components/forms/useFormDraft';
import {useSending, type Sending} from '@/components/forms/useSending';
import {useAddOnce} from '@/components/forms/useSendOnce';
import {useTellBelow} from '@/components/states/useReturn';
import type {ApiReply} from '@/contract/common';
import type {MailRecord} from '@/contract/messages';
import {isTextOf} from '@/lib/html/htmlText';
import {returnTo} from '@/navigation/container';
import type {ScreenProps} from '@/navigation/params';

import {mailboxes, type MailboxRoute} from './mailboxes';

export type MailValues = {subject?: string; message: string; files: LocalAttachment[]};
export type MailForm<Values> = {form: Form<Values>; sending: Sending<Values>};

type Reply = ApiReply | undefined;
type Options = {
  /** which answers mean yes */
  isSent?: (reply: Reply) => boolean;
  /** the first thing that is missing comes in an alert */
  alerts?: boolean;
  /** how long the success is shown, in ms */
  confirmation?: number;
};

/** An answer has no subject of its own. */
const isIt = (mail: MailRecord, {subject, message}: MailValues) =>
  isTextOf(mail.message, message) && (subject === undefined || isTextOf(mail.subject, subject));

type MailPage =
  'ComposeMail' | 'ForwardMail' | 'ReplyMail' | 'TeacherComposeMail' | 'TeacherReplyMail';

/** Tells a new mail from the answer to another one, or from one that is forwarded. */
const usePageName = (mailbox: MailboxRoute) => {
  const {name, params} = useRoute<ScreenProps<MailPage>['route']>();
  const {id, communicationid, communicationteacherid, communicationstudentid} = params?.data ?? {};
  return [name, mailbox, id, communicationid, communicationteacherid, communicationstudentid].join(
    ' ',
  );
};

/** What all forms for mails do: texts and files stay until the mail has left. */
export const useMailForm = <Values extends MailValues>(
  initial: Values,
  schema: Partial<Schema<Values>>,
  post: (values: Values) => Promise<Reply>,
  mailbox: MailboxRoute,
  {isSent, alerts, confirmation = 2000}: Options = {},
): MailForm<Values> => {
  const form = useForm<Values>({message: [required], ...schema}, {initial, alerts});
  const load = mailboxes[mailbox].fetch.outbox;
  const tellBelow = useTellBelow();
  const sendOnce = useAddOnce(post, {load, isIt});
  const sending = useSending(sendOnce, {
    isSent,
    confirmation,
    onSent: () => {
      tellBelow(mailbox); // an answer lies on top of the mail
      form.clear();
      returnTo(mailbox);
    },
  });
  useFormDraft(usePageName(mailbox), {form, sending, sendOnce});
  return {form, sending};
};
