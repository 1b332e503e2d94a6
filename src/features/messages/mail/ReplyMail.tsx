import {StoredFiles} from '@/components/files/StoredFiles';
import {TextAreaField} from '@/components/forms/TextAreaField';
import type {Schema} from '@/components/forms/useForm';
import {Separator} from '@/components/headers/Separator';
import {HtmlBody} from '@/components/text/HtmlBody';
import type {ScreenProps} from '@/navigation/params';
import {useAppSelector} from '@/Store/hooks';

import {answers} from './mailboxes';
import {MailFormPage} from './MailFormPage';
import {required, useMailForm} from './useMailForm';

const schema: Schema<{message: string}> = {message: required};

/** The answer to a mail, which stands under it. */
export default function ReplyMail({navigation, route}: ScreenProps<'ReplyMail'>) {
  const {data} = route.params;
  const {read, send, mailbox} = answers[route.name];
  const {message, files} = read(data);
  const studentid = useAppSelector(state => state.dashboard.dashboardData?.studentid ?? '');
  const studentprofileid = useAppSelector(
    state => state.dashboard.dashboardData?.studentprofileid ?? '',
  );
  const form = useMailForm(
    schema,
    (values, picked) => send(data, values.message, picked, {studentid, studentprofileid}),
    mailbox,
  );
  return (
    <MailFormPage
      heading="Reply"
      title="Compose your mail and reply!"
      navigation={navigation}
      form={form}
      busyTitle="Loading"
      below={
        <>
          <Separator />
          <HtmlBody html={message} keepsLineBreaks />
          <StoredFiles files={files} />
        </>
      }
    >
      <TextAreaField
        {...form.field('message')}
        label="Message"
        placeholder="Compose your message here"
      />
    </MailFormPage>
  );
}
