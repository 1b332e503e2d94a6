import {useState} from 'react';

import type {LocalAttachment} from '@/components/files/pickAttachments';
import {PickedFiles} from '@/components/files/PickedFiles';
import {UploadAttachmentCard} from '@/components/files/UploadAttachmentCard';
import {usePickActions} from '@/components/files/usePickActions';
import {ChoiceField, MultipleChoiceField} from '@/components/forms/ChoiceField';
import {DayField} from '@/components/forms/DayField';
import {FormPage} from '@/components/forms/FormPage';
import {StudentsField} from '@/components/forms/StudentsField';
import {TextField} from '@/components/forms/TextField';
import {needed, useForm} from '@/components/forms/useForm';
import {saysYes, useSending} from '@/components/forms/useSending';
import {useAddOnce} from '@/components/forms/useSendOnce';
import {ShowAlert} from '@/components/popups/ShowAlert';
import type {Id} from '@/contract/common';
import type {SchoolSection} from '@/contract/employee';
import {returnTo} from '@/navigation/container';
import {showToast} from '@/platform/toast';
import type {StudentChoice} from '@/services/studentList';
import {useEmployee} from '@/Store/people';

import {isAlbumOf} from './isAlbumOf';
import {fetchSchoolAlbums, uploadPhotos} from './photoService';
import {UploadHeader} from './UploadHeader';

const empty = {
  year: undefined as {id?: Id; name?: string} | undefined,
  classes: [] as SchoolSection[],
  /** the classes whose students are offered: the ticks count once their list has closed */
  sections: '',
  students: [] as StudentChoice[],
  title: '',
  date: '',
  photos: [] as LocalAttachment[],
};

/** Without pupils the school would show the photos to whole classes. */
const rules = {
  classes: [needed('Please select class')],
  students: [needed('Please select student')],
  date: [needed('Please select date')],
  photos: [needed('Please add a photo')],
} as const;

const idsOf = (rows: readonly {id: Id}[]) => rows.map(({id}) => id).join(', ');

/** Hands photos to the students of the chosen classes. */
export default function UploadImageScreen() {
  const employee = useEmployee();
  const form = useForm(rules, {
    initial: {
      ...empty,
      year: {id: employee.currentacademicyearid, name: employee.currentacademicyear},
    },
    alerts: true,
  });
  const {values, set, fill, field, choice} = form;
  const academicyearid = values.year?.id ?? '';

  const loadAlbums = async () => {
    const reply = await fetchSchoolAlbums({academicyearid, employeeid: employee.employeeId});
    return reply?.data?.gallary_data;
  };
  const [progress, setProgress] = useState(0);
  const upload = useAddOnce(
    async ({title, date, classes, students, photos}: typeof empty) => {
      setProgress(0);
      const reply = await uploadPhotos(
        {
          title,
          academicyearid,
          sectionid: idsOf(classes),
          imageDate: date,
          studentprofileid: students.map(({studentprofileid}) => studentprofileid).join(),
          createdby: employee.employeeId,
        },
        photos,
        setProgress,
      );
      return reply && {...reply, success: reply.message === 'Data Saved'};
    },
    {load: loadAlbums, isIt: isAlbumOf, deps: [academicyearid]},
  );
  const sending = useSending(upload, {
    isSent: saysYes,
    onSent: () => {
      showToast({text: 'Your photos are in the gallery.', kind: 'success'});
      returnTo('Dashboard');
    },
    onRefused: (reason, kind) =>
      ShowAlert(kind === 'unsure' ? reason : `Failed  To Save data, due to Error: ${reason}`),
  });
  const pickActions = usePickActions(values.photos, photos => set('photos', photos), {
    several: false,
    frame: 'whole',
    namedByPath: true,
  });

  return (
    <FormPage
      header={<UploadHeader />}
      form={form}
      sending={sending}
      buttonTitle="Upload"
      busyTitle={`Uploading ${Math.floor(progress * 10) * 10} %`}
    >
      <ChoiceField
        {...choice('year')}
        label="Academic Year"
        data={employee.academicyear_array}
        setSelectedValue={year => set('year', year, {classes: [], sections: '', students: []})}
      />
      <MultipleChoiceField
        {...choice('classes')}
        label="Class"
        isRequired
        placeholder="Select Class"
        data={employee.teacher_section_array}
        isShowFullName
        onClosed={classes => {
          const sections = idsOf(classes);
          if (sections !== values.sections) {
            fill({sections, students: []});
          }
        }}
      />
      <StudentsField
        {...choice('students')}
        isRequired
        of={{sections: values.sections, academicyearid}}
      />
      <TextField {...field('title')} label="Title" placeholder="Enter Tittle" />
      <DayField
        {...choice('date')}
        label="Date"
        isRequired
        placeholder="Select Date"
        pattern="DD-MM-YYYY"
      />
      <UploadAttachmentCard
        {...pickActions}
        title="Upload Attachment"
        words={{heading: 'Choose From :', gallery: 'Open Gallary'}}
      />
      <PickedFiles files={values.photos} setFiles={photos => set('photos', photos)} />
    </FormPage>
  );
}
