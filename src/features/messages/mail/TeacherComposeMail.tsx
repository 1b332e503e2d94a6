import {StyleSheet, Text} from 'react-native';

import closeIcon from '@/Assets/Images/cancel-white.png';
import type {LocalAttachment} from '@/components/files/pickAttachments';
import {ChoiceField, MultipleChoiceField} from '@/components/forms/ChoiceField';
import {StudentsField} from '@/components/forms/StudentsField';
import {TextAreaField} from '@/components/forms/TextAreaField';
import {TextField} from '@/components/forms/TextField';
import {needed, type Schema} from '@/components/forms/useForm';
import {HeaderBar} from '@/components/headers/HeaderBar';
import type {Choice, Id} from '@/contract/common';
import type {SchoolSection} from '@/contract/employee';
import {returnTo} from '@/navigation/container';
import type {ScreenProps} from '@/navigation/params';
import {fileParts} from '@/services/http/uploadForm';
import type {StudentChoice} from '@/services/studentList';
import {useEmployee} from '@/Store/people';
import {texts} from '@/styling/texts';
import {Colors} from '@/styling/variables';

import {forwardedByStaff} from './forwardMail';
import {MailFormPage} from './MailFormPage';
import {teachercomposeMail} from './mailService';
import {useMailForm} from './useMailForm';

const teachers = {id: '2', name: 'Teacher'};
const students = {id: '1', name: 'Student'};

const empty = {
  kind: teachers as Choice,
  departments: [] as Choice[],
  teachers: [] as Choice[],
  classes: [] as SchoolSection[],
  /** the classes whose students are offered: the ticks count once their list has closed */
  sections: '',
  group: undefined as Choice | undefined,
  students: [] as StudentChoice[],
  type: undefined as Choice | undefined,
  subject: '',
  message: '',
  files: [] as LocalAttachment[],
};
type Values = typeof empty;

const idsOf = (rows: readonly {id?: Id}[]) => rows.map(({id}) => id).join();

/** One of the lists that a kind of recipient needs; the other kind leaves it out. */
const some = (kind: Choice, message: string) =>
  [
    [
      message,
      (rows: readonly unknown[], values: Values) => values.kind.id !== kind.id || rows.length > 0,
    ],
  ] as const;

/** Subject and message may be empty. */
const schema: Partial<Schema<Values>> = {
  departments: some(teachers, 'Please select department'),
  teachers: some(teachers, 'Please select teacher'),
  classes: some(students, 'Please select class'),
  students: some(students, 'Please select student'),
  type: [needed('Please select communication type')],
  message: [],
};

/** A new mail from the staff, to colleagues or to pupils, or one that is forwarded to them. */
export default function TeacherComposeMail({route}: ScreenProps<'TeacherComposeMail'>) {
  const employee = useEmployee();
  const forwarded = route.params?.data;
  const mailForm = useMailForm(
    forwarded ? {...empty, ...forwardedByStaff(forwarded)} : empty,
    schema,
    values =>
      teachercomposeMail([
        ['mul_studentid', values.kind.id === students.id ? idsOf(values.students) : ''],
        ['subject', values.subject],
        ['message', values.message],
        ['communicationtypeid', values.type?.id ?? ''],
        ['totypeid', values.kind.id ?? ''],
        ['mul_teacherid', values.kind.id === teachers.id ? idsOf(values.teachers) : ''],
        ['employeeid', employee.employeeId],
        ['ismultiple', 1],
        ...fileParts('files', values.files),
      ]),
    'TeacherMailBox',
    {alerts: true, isSent: reply => reply?.success === true, confirmation: 1000},
  );
  const {values, fill, field, choice} = mailForm.form;

  /** All students of the chosen classes are offered anew; without a change the ticks stay. */
  const openClasses = (classes: readonly SchoolSection[]) => {
    const sections = idsOf(classes);
    if (sections !== values.sections || values.group) {
      fill({sections, group: undefined, students: []});
    }
  };

  return (
    <MailFormPage
      {...mailForm}
      header={
        <HeaderBar source={closeIcon} name="Close" onPress={() => returnTo('TeacherMailBox')}>
          <Text accessibilityRole="header" style={styles.heading}>
            Compose
          </Text>
        </HeaderBar>
      }
      title="Compose your mail !"
      busyTitle="Sending..."
      notSent="Failed to send the mail."
      attachmentsTitle="Attachment"
    >
      <ChoiceField {...choice('kind')} label="To" isRequired data={[teachers, students]} />
      {values.kind.id === teachers.id ? (
        <>
          <MultipleChoiceField
            {...choice('departments')}
            label="Department"
            isRequired
            placeholder="Select department"
            data={employee.departmentlist}
          />
          <MultipleChoiceField
            {...choice('teachers')}
            label="Select Teacher"
            isRequired
            placeholder="Select Teacher"
            isShowSubTitle
            data={employee.teacherarray}
          />
        </>
      ) : (
        <>
          <MultipleChoiceField
            {...choice('classes')}
            label="Class"
            isRequired
            placeholder="Select class type"
            isShowFullName
            data={employee.teacher_section_array}
            onClosed={openClasses}
          />
          <ChoiceField
            {...choice('group')}
            label="Group"
            placeholder="Select group type"
            data={employee.group_arary}
            setSelectedValue={group => fill({group, students: []})}
          />
          <StudentsField
            {...choice('students')}
            isRequired
            of={{
              sections: values.sections,
              academicyearid: employee.currentacademicyearid,
              groupid: values.group?.id ?? '',
            }}
          />
        </>
      )}
      <ChoiceField
        {...choice('type')}
        label="Communication Type"
        isRequired
        placeholder="Select communication type"
        data={employee.communication_type_array}
      />
      <TextField {...field('subject')} label="Subject" placeholder="Enter subject " />
      <TextAreaField
        {...field('message')}
        label="Message"
        placeholder="Enter Your message..."
        numberOfLines={8}
      />
    </MailFormPage>
  );
}

const styles = StyleSheet.create({
  heading: {...texts.title, marginLeft: 10, color: Colors.white},
});
