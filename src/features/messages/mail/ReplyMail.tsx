import type {LocalAttachment} from '@/components/files/pickAttachments';
import {StoredFiles} from '@/components/files/StoredFiles';
import {TextAreaField} from '@/components/forms/TextAreaField';
import {Separator} from '@/components/headers/Separator';
import {HtmlBody} from '@/components/text/HtmlBody';
import type {ScreenProps} from '@/navigation/params';
import {useEmployee, useStudent} from '@/Store/people';

import {answers} from './mailboxes';
import {MailFormPage} from './MailFormPage';
import {useMailForm} from './useMailForm';

const empty = {message: '', files: [] as LocalAttachment[]};

/** The answer to a mail, which stands under it. */
export default function ReplyMail({navigation, route}: ScreenProps<keyof typeof answers>) {
  const {data, mailbox} = route.params;
  const answer = answers[route.name];
  const {message, files, address} = answer.read(data);
  const {studentid, studentprofileid} = useStudent();
  const {employeeId} = useEmployee();
  const mailForm = useMailForm(
    empty,
    {},
    ({message: text, files: added}) =>
      answer.send(data, text, added, {studentid, studentprofileid, employeeId}),
    mailbox ?? answer.mailbox,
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
          <StoredFiles files={files} address={address} />
        </>
      }
    >
      <TextAreaField
        {...mailForm.form.field('message')}
        label="Message"
        placeholder="Compose your message here"
        numberOfLines={8}
      />
    </MailFormPage>
  );
}
