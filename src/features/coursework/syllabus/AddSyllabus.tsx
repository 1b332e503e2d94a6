import headerPicture from '@/Assets/Images/syllabusHeader.png';
import {nameInPath, type LocalAttachment} from '@/components/files/pickAttachments';
import {UploadAttachmentCard} from '@/components/files/UploadAttachmentCard';
import {usePickActions} from '@/components/files/usePickActions';
import {ChoiceField} from '@/components/forms/ChoiceField';
import {FormPage} from '@/components/forms/FormPage';
import {TextAreaField} from '@/components/forms/TextAreaField';
import {useChoices} from '@/components/forms/useChoices';
import {needed, useForm, written, type Schema} from '@/components/forms/useForm';
import {useSending} from '@/components/forms/useSending';
import {useAddOnce} from '@/components/forms/useSendOnce';
import {ScreenHeader} from '@/components/headers/ScreenHeader';
import type {Choice} from '@/contract/common';
import type {StaffSyllabusRecord} from '@/contract/syllabus';
import {choiceOf} from '@/lib/choiceOf';
import {isTextOf} from '@/lib/html/htmlText';
import {sameId} from '@/lib/sameId';
import type {ScreenProps} from '@/navigation/params';
import {classSubjects} from '@/services/classSubjects';
import {useEmployee} from '@/Store/people';

import {asEntry} from './syllabusFacts';
import {fetchTeacherSyllabus, saveSyllabus} from './syllabusService';

type Values = {
  year?: Choice;
  class?: Choice;
  section?: Choice;
  subject?: Choice;
  description: string;
  file?: LocalAttachment;
};

const rules: Partial<Schema<Values>> = {
  year: [needed('Please select Academic year')],
  class: [needed('Please select class')],
  section: [needed('Please select section')],
  subject: [needed('Please select subject')],
  description: [written('Please enter description')],
};

/** Whether the school has the entry that was sent. */
const isIt = (entry: StaffSyllabusRecord, sent: Values) =>
  sameId(entry.classid, sent.class?.id) &&
  sameId(entry.sectionid, sent.section?.id) &&
  sameId(entry.subjectid, sent.subject?.id) &&
  isTextOf(entry.description, sent.description);

/** Adds a subject's syllabus for one section, or changes it. */
export default function AddSyllabus({navigation, route}: ScreenProps<'AddSyllabus'>) {
  const {item = {}, isEdit, isAdmin = false} = route.params ?? {};
  const record = isEdit ? item : {};
  const {
    employeeId,
    currentacademicyearid,
    academicyear_array,
    classarray,
    sectionarray,
    employee_subject_array,
  } = useEmployee();
  const form = useForm<Values>(rules, {
    alerts: true,
    initial: {
      year: choiceOf({id: record.academicyearid}, academicyear_array),
      class: choiceOf({id: record.classid, name: record.classname}, classarray),
      section: choiceOf({id: record.sectionid}, sectionarray),
      subject: choiceOf({id: record.subjectid, name: record.subjectname}, employee_subject_array),
      description: record.description ?? '',
    },
  });
  const {values, set} = form;
  const classid = values.class?.id;
  const subjects = useChoices(() => classSubjects(classid), [classid]);
  const fileName = values.file
    ? nameInPath(values.file)
    : asEntry({id: '', ...record}).path || 'Upload file';

  const save = ({file, ...sent}: Values) =>
    saveSyllabus({
      file: {uri: file?.uri, name: fileName, type: file?.type},
      academicyearid: sent.year?.id ?? '',
      classid: sent.class?.id ?? '',
      sections: sent.section?.id ?? '',
      subjectid: sent.subject?.id ?? '',
      description: sent.description,
      oldfilepath: record.attachment ?? '',
      oldsections: record.sectionid ?? '',
      id: record.id ?? '',
    });
  const year = values.year?.id ?? currentacademicyearid;
  const load = async () =>
    (await fetchTeacherSyllabus(employeeId, year, isAdmin)).data?.sysllabus_array;
  const sending = useSending(useAddOnce(save, {isEdit, load, isIt, deps: [year]}), {
    isSent: reply => reply?.success === true,
    onSent: navigation.goBack,
  });
  const pickActions = usePickActions<LocalAttachment>([], files => set('file', files.at(-1)), {
    several: false,
  });

  return (
    <FormPage
      header={
        <ScreenHeader source={headerPicture} text3="Syllabus" onPress={() => navigation.goBack()} />
      }
      form={form}
      sending={sending}
      buttonTitle="SAVE"
      busyTitle="Loading..."
      notSent="The syllabus was not saved."
    >
      <ChoiceField
        isRequired
        label="Academic Year"
        placeholder="Select Academic Year"
        data={academicyear_array}
        {...form.choice('year')}
      />
      <ChoiceField
        isRequired
        label="Class"
        placeholder="Select Class"
        data={classarray}
        {...form.choice('class')}
        setSelectedValue={next => set('class', next, {section: undefined, subject: undefined})}
      />
      <ChoiceField
        isRequired
        label="Section"
        placeholder="Select Section"
        notYet={values.class ? undefined : 'Please Select Class'}
        data={sectionarray?.filter(section => sameId(section.classid, classid))}
        {...form.choice('section')}
      />
      <ChoiceField
        isRequired
        label="Subject Name"
        placeholder="Select Subject"
        notYet={values.section ? undefined : 'Please Select Section'}
        none="No Data Found"
        {...subjects}
        {...form.choice('subject')}
      />
      <TextAreaField
        isRequired
        label="Description"
        placeholder="Enter Your Description..."
        {...form.field('description')}
      />
      <UploadAttachmentCard
        title={fileName}
        words={{
          heading: ' Choose From: ',
          camera: 'Open Camera',
          gallery: 'Select From Gallery',
        }}
        {...pickActions}
      />
    </FormPage>
  );
}
