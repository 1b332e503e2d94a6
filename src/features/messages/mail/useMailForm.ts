import type {LocalAttachment} from '@/components/files/pickAttachments';
import {required, useForm, type Form, type Schema} from '@/components/forms/useForm';
import {useSending, type Sending} from '@/components/forms/useSending';
import {openRoute} from '@/navigation/container';
import type {PlainRoute} from '@/navigation/params';

export type MailValues = {message: string; files: LocalAttachment[]};
export type MailForm<Values> = {form: Form<Values>; sending: Sending<Values>};

/** What all forms for mails do: texts and files stay until the mail has left. */
export const useMailForm = <Values extends MailValues>(
  initial: Values,
  schema: Partial<Schema<Values>>,
  post: (values: Values) => Promise<unknown>,
  mailbox: PlainRoute,
): MailForm<Values> => {
  const form = useForm<Values>({message: [required], ...schema}, {initial});
  const sending = useSending(post, {
    confirmation: 2000,
    onSent: () => {
      form.clear();
      openRoute(mailbox);
    },
  });
  return {form, sending};
};
