import {View} from 'react-native';

import {DropdownSelect} from '@/components/forms/DropdownSelect';
import {TextAreaField} from '@/components/forms/TextAreaField';
import {TextField} from '@/components/forms/TextField';
import type {Schema} from '@/components/forms/useForm';
import {ActionHeader} from '@/components/headers/ActionHeader';
import {IllustrationMessage} from '@/components/states/IllustrationMessage';
import {messages} from '@/components/states/messages';
import {useLoad} from '@/components/states/useLoad';
import type {ScreenProps} from '@/navigation/params';
import {useAppDispatch, useAppSelector} from '@/Store/hooks';
import {mail} from '@/Store/slices/mail';

import {fileParts} from './mailboxes';
import {MailFormPage} from './MailFormPage';
import {composeMail, getComposeDetails} from './mailService';
import {required, useMailForm} from './useMailForm';

type Texts = Record<
  'teachertype' | 'communicationtypeid' | 'teacher' | 'subject' | 'message',
  string
>;

const schema: Schema<Texts> = {
  teachertype: required,
  communicationtypeid: required,
  teacher: [],
  subject: required,
  message: required,
};

/** A new mail to the school. */
export default function ComposeMail({navigation}: ScreenProps<'ComposeMail'>) {
  const dispatch = useAppDispatch();
  const details = useAppSelector(state => state.mail.details);
  const studentid = useAppSelector(state => state.dashboard.dashboardData?.studentid ?? '');
  const {failure, reload} = useLoad(getComposeDetails, [], reply =>
    dispatch(mail.actions.setComposeDetails(reply?.data ?? {})),
  );

  const recipients = Object.values(details.confiurationtomap ?? {}).map(name => ({id: name, name}));
  const teachers = (details.employee_subject_array ?? []).map(({subjectid = '', name = ''}) => ({
    id: `${subjectid} ${name}`, // a subject may have several teachers
    name,
    subjectid,
  }));
  const form = useMailForm(
    schema,
    (values, files) =>
      composeMail([
        ['studentid', studentid],
        ['subject', values.subject],
        ['message', values.message],
        ['communicationtypeid', values.communicationtypeid],
        ['subjectid', teachers.find(({id}) => id === values.teacher)?.subjectid ?? ''],
        ['teachertype', values.teachertype],
        ...fileParts('files', files),
      ]),
    'MailBox',
  );
  const {values, set, field} = form;

  // Without anybody to write to the form leads nowhere; what was typed meanwhile comes back with it.
  if (failure && !recipients.length) {
    return (
      <View style={{flex: 1}}>
        <ActionHeader heading="Compose" navigation={navigation} />
        <IllustrationMessage
          {...(failure.status ? messages.failed : messages.offline)}
          btnOnPress={() => void reload()}
        />
      </View>
    );
  }
  return (
    <MailFormPage
      heading="Compose"
      title="Compose your mail !"
      navigation={navigation}
      form={form}
      busyTitle="Sending..."
    >
      <DropdownSelect
        {...field('teachertype')}
        label="To"
        placeholder="Select recipients from below"
        data={recipients}
        selectedValue={{id: values.teachertype}}
        setSelectedValue={({id}) => set('teachertype', id)}
      />
      <DropdownSelect
        {...field('communicationtypeid')}
        label="Communication Type"
        placeholder="Select Communication Type"
        data={details.communicationTypeList}
        selectedValue={{id: values.communicationtypeid}}
        setSelectedValue={({id}) => set('communicationtypeid', String(id))}
      />
      {values.teachertype === 'Subject Teacher' && (
        <DropdownSelect
          label="Subject Teacher"
          placeholder="Select Subject Teacher"
          data={teachers}
          selectedValue={{id: values.teacher}}
          setSelectedValue={({id}) => set('teacher', id)}
        />
      )}
      <TextField {...field('subject')} label="Subject" placeholder="Enter subject here" />
      <TextAreaField
        {...field('message')}
        label="Message"
        placeholder="Compose your message here"
      />
    </MailFormPage>
  );
}
