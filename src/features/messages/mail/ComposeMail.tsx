import type {LocalAttachment} from '@/components/files/pickAttachments';
import {DropdownSelect} from '@/components/forms/DropdownSelect';
import {TextAreaField} from '@/components/forms/TextAreaField';
import {TextField} from '@/components/forms/TextField';
import {required} from '@/components/forms/useForm';
import {useLoad} from '@/components/states/useLoad';
import type {Choice} from '@/contract/common';
import type {ScreenProps} from '@/navigation/params';
import {fileParts} from '@/services/http/uploadForm';
import {useAppDispatch, useAppSelector} from '@/Store/hooks';
import {mail} from '@/Store/slices/mail';

import {forwardedToSchool} from './forwardMail';
import {MailFormPage} from './MailFormPage';
import {composeMail, getComposeDetails} from './mailService';
import {subjectTeachers, type SubjectTeacher} from './subjectTeachers';
import {useMailForm} from './useMailForm';

const empty = {
  recipient: undefined as Choice | undefined,
  type: undefined as Choice | undefined,
  teacher: undefined as SubjectTeacher | undefined,
  subject: '',
  message: '',
  files: [] as LocalAttachment[],
};
const schema = {recipient: [required], type: [required], subject: [required]};
/** A mail that is forwarded may leave without recipient and type. */
const forwardSchema = {subject: [required]};

/** A new mail to the school, or one from there that is forwarded to somebody else. */
export default function ComposeMail({
  navigation,
  route,
}: ScreenProps<'ComposeMail' | 'ForwardMail'>) {
  const forwarded = route.params?.data;
  const dispatch = useAppDispatch();
  const details = useAppSelector(state => state.mail.details);
  const studentid = useAppSelector(state => state.dashboard.dashboardData?.studentid ?? '');
  const load = useLoad(getComposeDetails, [], reply =>
    dispatch(mail.actions.setComposeDetails(reply?.data ?? {})),
  );

  const recipients = Object.values(details.confiurationtomap ?? {}).map(name => ({id: name, name}));
  const teachers = subjectTeachers(details);
  const mailForm = useMailForm(
    forwarded ? {...empty, ...forwardedToSchool(forwarded)} : empty,
    forwarded ? forwardSchema : schema,
    ({recipient, type, teacher, subject, message, files}) =>
      composeMail([
        ['studentid', studentid],
        ['subject', subject],
        ['message', message],
        ['communicationtypeid', type?.id ?? ''],
        ...(forwarded ? [] : [['subjectid', teacher?.subjectid ?? ''] as const]),
        ['teachertype', recipient?.id ?? ''],
        ...fileParts('files', files),
      ]),
    'MailBox',
  );
  const {values, field, choice} = mailForm.form;

  const isLoading = !!forwarded && load.busy && !recipients.length;
  return (
    <MailFormPage
      {...mailForm}
      sending={{...mailForm.sending, busy: isLoading || mailForm.sending.busy}}
      heading="Compose"
      title="Compose your mail !"
      navigation={navigation}
      busyTitle={isLoading ? 'Loading...' : 'Sending...'}
      doneTitle={forwarded && 'Message Sent'}
    >
      <DropdownSelect
        {...choice('recipient')}
        label="To"
        placeholder="Select recipients from below"
        data={recipients}
        load={load}
      />
      <DropdownSelect
        {...choice('type')}
        label="Communication Type"
        placeholder="Select Communication Type"
        data={details.communicationTypeList}
        load={load}
      />
      {values.recipient?.id === 'Subject Teacher' && (
        <DropdownSelect
          {...choice('teacher')}
          label="Subject Teacher"
          placeholder="Select Subject Teacher"
          data={teachers}
          load={load}
        />
      )}
      <TextField {...field('subject')} label="Subject" placeholder="Enter subject here" />
      <TextAreaField
        {...field('message')}
        label="Message"
        placeholder="Compose your message here"
        numberOfLines={8}
      />
    </MailFormPage>
  );
}
