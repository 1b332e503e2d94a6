import {UploadAttachmentCard} from '@/components/files/UploadAttachmentCard';
import {ChoiceField} from '@/components/forms/ChoiceField';
import {FormPage} from '@/components/forms/FormPage';
import {TextAreaField} from '@/components/forms/TextAreaField';
import {useForm} from '@/components/forms/useForm';
import {useSending} from '@/components/forms/useSending';
import {useAddOnce} from '@/components/forms/useSendOnce';
import {ShowAlert} from '@/components/popups/ShowAlert';
import {useLoad} from '@/components/states/useLoad';
import {returnTo} from '@/navigation/container';
import type {ScreenProps} from '@/navigation/params';
import {useEmployee} from '@/Store/people';

import {useOneFile} from '../useOneFile';
import {
  complaintRules,
  firstChoices,
  isComplaint,
  photoName,
  sentComplaint,
  valuesOf,
  type ComplaintValues,
} from './complaintForm';
import {complaintMasterData, complaintRows, SaveTeacherComplaint} from './complaintService';
import {PlaceFields} from './PlaceFields';

const sourceWords = {
  heading: 'Choose From :',
  camera: 'Open Camera',
  gallery: 'Choose from Gallary',
};

/** Each choice with the school's list for it, its label, and the title of its pop-up if that is another. */
const lists = [
  ['category', 'complaint_type_array', 'Complaint Category'],
  ['type', 'complaint_type_category_array', 'Complaint Type', 'Complaint type'],
  ['severity', 'severity_array', 'Severity', 'Select Severity'],
] as const;

/** Raises a complaint about the school's buildings, or corrects one. */
export default function TeacherCreateComplaint({
  navigation,
  route,
}: ScreenProps<'TeacherCreateComplaint'>) {
  const complaint = route.params?.itemData;
  const employee = useEmployee();
  const form = useForm<ComplaintValues>(complaintRules, {
    initial: valuesOf(complaint),
    alerts: true,
  });
  const {values, set, fill, choice, field} = form;
  const {data, ...load} = useLoad(complaintMasterData, [], reply => {
    const first = firstChoices(reply, complaint);
    fill({
      category: values.category ?? first.category,
      type: values.type ?? first.type,
      severity: values.severity ?? first.severity,
    });
  });
  const sending = useSending(
    useAddOnce(
      (sent: ComplaintValues) =>
        SaveTeacherComplaint(sentComplaint(sent, employee, complaint?.id), sent.files),
      {isEdit: Boolean(complaint), load: complaintRows, isIt: isComplaint},
    ),
    {
      isSent: reply => reply?.success === true,
      onSent: () => {
        ShowAlert('Complaint added successfully!');
        returnTo('Dashboard');
      },
    },
  );
  const pickActions = useOneFile(values.files, files => set('files', files), {
    camera: photoName,
    gallery: ({name}, held) => name || `file_${held + 1}`,
  });
  return (
    <FormPage
      heading="Create Complaint"
      navigation={navigation}
      form={form}
      sending={sending}
      buttonTitle="Submit"
      busyTitle="Saving..."
      notSent="The complaint was not saved."
    >
      {lists.map(([name, list, label, popupTitle = label]) => (
        <ChoiceField
          key={name}
          {...choice(name)}
          label={label}
          placeholder={`Select ${label}`}
          popupTitle={popupTitle}
          isRequired
          data={data?.data?.[list]}
          load={load}
        />
      ))}
      <PlaceFields form={form} />
      <TextAreaField
        {...field('description')}
        label="Description"
        placeholder="Enter Your Description Here.."
        isRequired
      />
      <UploadAttachmentCard
        label="Upload"
        title={values.files[0]?.name ?? 'Upload Your Image'}
        words={sourceWords}
        {...pickActions}
      />
      <TextAreaField {...field('remark')} label="Comment" placeholder="Enter Comment" />
    </FormPage>
  );
}
