import type {LocalAttachment} from '@/components/files/pickAttachments';
import {StoredFiles} from '@/components/files/StoredFiles';
import {TextAreaField} from '@/components/forms/TextAreaField';
import {Separator} from '@/components/headers/Separator';
import {HtmlBody} from '@/components/text/HtmlBody';
import type {ScreenProps} from '@/navigation/params';
import {useAppSelector} from '@/Store/hooks';

import {answers} from './mailboxes';
import {MailFormPage} from './MailFormPage';
import {useMailForm} from './useMailForm';

const empty = {message: '', files: [] as LocalAttachment[]};

/** The answer to a mail, which stands under it. */
export default function ReplyMail({navigation, route}: ScreenProps<'ReplyMail'>) {
  const {data} = route.params;
  const {read, send, mailbox} = answers[route.name];
  const {message, files} = read(data);
  const studentid = useAppSelector(state => state.dashboard.dashboardData?.studentid ?? '');
  const studentprofileid = useAppSelector(
    state => state.dashboard.dashboardData?.studentprofileid ?? '',
  );
  const mailForm = useMailForm(
    empty,
    {},
    values => send(data, values.message, values.files, {studentid, studentprofileid}),
    mailbox,
  );
  return (
    <MailFormPage
      {...mailForm}
      heading="Reply"
      title="Compose your mail and reply!"
      navigation={navigation}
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
        {...mailForm.form.field('message')}
        label="Message"
        placeholder="Compose your message here"
      />
    </MailFormPage>
  );
}
