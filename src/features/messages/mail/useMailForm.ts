import {useState} from 'react';

import type {LocalAttachment} from '@/components/files/pickAttachments';
import {useForm, type Schema} from '@/components/forms/useForm';
import {noConnection, wentWrong} from '@/components/states/failureText';
import type {Failure} from '@/components/states/useLoad';
import {openRoute} from '@/navigation/container';
import type {RouteName} from '@/navigation/routes';

const reasonOf = ({status, body}: Failure) => body?.message || (status ? wentWrong : noConnection);

/** How long a sent mail is confirmed before the mailbox returns, in ms. */
const confirmation = 2000;

/**
 * What all forms for mails do: texts and files stay until the mail has left. A request that the
 * server accepts counts as sent, whatever its reply says.
 */
export const useMailForm = <Values extends Record<string, string>>(
  schema: Schema<Values>,
  post: (values: Values, files: readonly LocalAttachment[]) => Promise<unknown>,
  mailbox: RouteName,
) => {
  const form = useForm(schema);
  const [files, setFiles] = useState<LocalAttachment[]>([]);
  const [step, setStep] = useState<'writing' | 'sending' | 'sent'>('writing');
  /** why the last attempt failed */
  const [refusal, setRefusal] = useState('');

  const send = form.submit(async values => {
    setStep('sending');
    setRefusal('');
    try {
      await post(values, files);
    } catch (failure) {
      setStep('writing');
      setRefusal(reasonOf(failure as Failure));
      return;
    }
    setStep('sent');
    setTimeout(() => {
      form.clear();
      setFiles([]);
      setStep('writing');
      openRoute(mailbox);
    }, confirmation);
  });
  return {...form, files, setFiles, step, refusal, send};
};

export const required = [['Required', (text: string) => text !== '']] as const;
