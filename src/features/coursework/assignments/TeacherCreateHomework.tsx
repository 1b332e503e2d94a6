import headerPicture from '@/Assets/Images/homeworkHeader.png';
import type {FormFile} from '@/components/files/pickAttachments';
import {PickedFiles} from '@/components/files/PickedFiles';
import {UploadAttachmentCard} from '@/components/files/UploadAttachmentCard';
import {usePickActions} from '@/components/files/usePickActions';
import {ChoiceField, MultipleChoiceField} from '@/components/forms/ChoiceField';
import {DayField, TimeField} from '@/components/forms/DayField';
import {FormPage} from '@/components/forms/FormPage';
import {TextAreaField} from '@/components/forms/TextAreaField';
import {TextField} from '@/components/forms/TextField';
import {useChoices} from '@/components/forms/useChoices';
import {required, useForm, written, type Schema} from '@/components/forms/useForm';
import {saysYes, useSending} from '@/components/forms/useSending';
import {useAddOnce} from '@/components/forms/useSendOnce';
import {ScreenHeader} from '@/components/headers/ScreenHeader';
import {useToday} from '@/components/text/useToday';
import {sameId} from '@/lib/sameId';
import {returnTo} from '@/navigation/container';
import type {ScreenProps} from '@/navigation/params';
import {classSubjects} from '@/services/classSubjects';
import {useEmployee} from '@/Store/people';

import {numbered} from './assignmentFacts';
import {fetchHomeworkList, saveHomework} from './assignmentService';
import {
  emptyForm,
  formOf,
  isSet,
  refusedDate,
  refusedDueDate,
  sentForm,
  type HomeworkValues,
} from './homeworkForm';

const saved = 'Successfully data saved';

const rules: Partial<Schema<HomeworkValues>> = {
  class: [required],
  sections: [required],
  subject: [required],
  kind: [required],
  name: [written('Required')],
  date: [required],
};

/** Sets a homework for one or more sections of a class, or changes one. */
export default function TeacherCreateHomework({
  navigation,
  route,
}: ScreenProps<'TeacherCreateHomework'>) {
  const {data, isEdit} = route.params ?? {};
  const record = isEdit ? data : undefined;
  const employee = useEmployee();
  const today = useToday();
  const form = useForm(rules, {
    initial: record ? formOf(record) : emptyForm,
    showsFrom: 'submit',
  });
  const {values, set} = form;
  const classid = values.class?.id;
  const subjects = useChoices(() => classSubjects(classid), [classid]);
  const sections = employee.sectionarray?.filter(section => sameId(section.classid, classid));
  const {currentacademicyearid: academicyearid, employeeId: employeeid} = employee;
  const save = async (values: HomeworkValues) => {
    const reply = await saveHomework(sentForm(values, academicyearid, record?.id), values.files);
    return reply && {...reply, success: reply.message === saved};
  };
  const saveOnce = useAddOnce(save, {
    isEdit: Boolean(record),
    load: async () => (await fetchHomeworkList({academicyearid, employeeid})).data?.assignments,
    isIt: isSet,
  });
  const sending = useSending(saveOnce, {
    isSent: saysYes,
    confirmation: 1000,
    onSent: () => returnTo('Dashboard'),
  });
  const pickActions = usePickActions<FormFile>(values.files, files =>
    set('files', numbered(files, values.files)),
  );

  return (
    <FormPage
      header={
        <ScreenHeader source={headerPicture} text3="Homework" onPress={() => navigation.goBack()} />
      }
      form={form}
      sending={sending}
      buttonTitle="Submit"
      busyTitle="Saving..."
      doneTitle={saved}
      notSent="The homework was not saved."
    >
      <ChoiceField
        isRequired
        label="Class"
        placeholder="Select Class"
        data={employee.classarray}
        {...form.choice('class')}
        setSelectedValue={chosen => set('class', chosen, {sections: []})}
      />
      <MultipleChoiceField
        isRequired
        label="Section"
        placeholder="Select Section"
        notYet={values.class ? undefined : 'Select Class'}
        data={sections}
        withApply
        {...form.choice('sections')}
        setSelectedValue={chosen => set('sections', chosen, {subject: undefined})}
      />
      <ChoiceField
        isRequired
        label="Subjects"
        placeholder="Select Subject"
        notYet={values.class ? undefined : 'Please Select class first'}
        none="No Data Found"
        {...subjects}
        {...form.choice('subject')}
      />
      <ChoiceField
        isRequired
        label="Assignments"
        placeholder="Select Assignment"
        data={employee.assigntypearray}
        {...form.choice('kind')}
      />
      <TextField
        isRequired
        label="Title"
        placeholder="Enter assignment title"
        {...form.field('name')}
      />
      <DayField
        isRequired
        label="Date"
        placeholder="Select Date"
        pattern="MMM DD, YY"
        {...form.choice('date')}
        closesRefused
        // Nor may it move past a due date that stands already.
        refusal={day =>
          refusedDate(day, today) ?? (values.duedate && refusedDueDate(values.duedate, day))
        }
      />
      <DayField
        label="Due Date"
        placeholder="Select Due Date"
        pattern="MMM DD, YY"
        {...form.choice('duedate')}
        refusal={day => refusedDueDate(day, values.date)}
      />
      <TimeField label="Due Time" placeholder="Select Time" {...form.choice('duetime')} />
      <TextAreaField
        label="Description"
        placeholder="Minimum 250 words"
        {...form.field('description')}
      />
      <UploadAttachmentCard title="Upload Attachment" {...pickActions} />
      {values.files.length > 0 && (
        <PickedFiles files={values.files} setFiles={files => set('files', files)} />
      )}
    </FormPage>
  );
}
