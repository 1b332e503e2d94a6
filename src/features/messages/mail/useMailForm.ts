import type {LocalAttachment} from '@/components/files/pickAttachments';
import {required, useForm, type Form, type Schema} from '@/components/forms/useForm';
import {useSending, type Sending} from '@/components/forms/useSending';
import type {ApiReply} from '@/contract/common';
import {openRoute} from '@/navigation/container';
import type {PlainRoute} from '@/navigation/params';

export type MailValues = {message: string; files: LocalAttachment[]};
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

/** What all forms for mails do: texts and files stay until the mail has left. */
export const useMailForm = <Values extends MailValues>(
  initial: Values,
  schema: Partial<Schema<Values>>,
  post: (values: Values) => Promise<Reply>,
  mailbox: PlainRoute,
  {isSent, alerts, confirmation = 2000}: Options = {},
): MailForm<Values> => {
  const form = useForm<Values>({message: [required], ...schema}, {initial, alerts});
  const sending = useSending(post, {
    isSent,
    confirmation,
    onSent: () => {
      form.clear();
      openRoute(mailbox);
    },
  });
  return {form, sending};
};
