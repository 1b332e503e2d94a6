import type {LocalAttachment} from '@/components/files/pickAttachments';
import {UploadAttachmentCard} from '@/components/files/UploadAttachmentCard';
import {ChoiceField, MultipleChoiceField} from '@/components/forms/ChoiceField';
import {DayField} from '@/components/forms/DayField';
import {FormPage} from '@/components/forms/FormPage';
import {TextAreaField} from '@/components/forms/TextAreaField';
import {needed, useForm, type Schema} from '@/components/forms/useForm';
import {saysYes, useSending} from '@/components/forms/useSending';
import {useAddOnce} from '@/components/forms/useSendOnce';
import {useLoad} from '@/components/states/useLoad';
import type {Choice} from '@/contract/common';
import type {StaffInspection} from '@/contract/stafftools';
import {isTextOf} from '@/lib/html/htmlText';
import {toldApart} from '@/lib/toldApart';
import {returnTo} from '@/navigation/container';
import type {ScreenProps} from '@/navigation/params';
import {useAppDispatch, useAppSelector} from '@/Store/hooks';
import {useEmployee} from '@/Store/people';
import {inspection as slice} from '@/Store/slices/inspection';

import {useOneFile} from '../useOneFile';
import {createInspectionRequest, fetchTeacherInspection} from './inspectionService';

const initial = {
  day: '',
  employees: [] as Choice[],
  type: undefined as Choice | undefined,
  inspector: undefined as Choice | undefined,
  remark: '',
  files: [] as LocalAttachment[],
};
type Values = typeof initial;

const rules: Partial<Schema<Values>> = {
  day: [needed('Please Select Date')],
  employees: [needed('Please Select Employees Name')],
  type: [needed('Please Select Inspection Type')],
  inspector: [needed('Please Select Inspection By Name')],
  remark: [needed('Please Enter Your Remark')],
};

const saved = 'Successfully saved';

/** Whether the school's list has what was sent. */
const isInspection = (
  {creationdate, inspectedby, inspectiontype, remarks}: StaffInspection,
  {day, inspector, type, remark}: Values,
) =>
  creationdate === day &&
  `${inspector?.name} `.startsWith(`${inspectedby} `) && // a designation may follow
  inspectiontype === type?.name &&
  isTextOf(remarks, remark);

/** The types come with the list of inspections; a form that opens without them asks for them. */
const useInspectionTypes = () => {
  const dispatch = useAppDispatch();
  const {employeeId} = useEmployee();
  const types = useAppSelector(state => state.inspection.inspectionDataType);
  const load = useLoad(
    async () => (types.length ? undefined : fetchTeacherInspection(employeeId)),
    [],
    reply =>
      reply && dispatch(slice.actions.setInspectionType(reply.data?.inspection_type_list ?? [])),
  );
  return {data: types, load};
};

/** Notes what somebody has observed in the work of one or more colleagues. */
export default function TeacherCreateInspection({
  navigation,
}: ScreenProps<'TeacherCreateInspection'>) {
  const {employeeId, teacherarray} = useEmployee();
  const types = useInspectionTypes();
  const form = useForm(rules, {initial, alerts: true});
  const {values, set, choice, field} = form;
  const save = async ({day, employees, type, inspector, remark, files}: Values) => {
    const reply = await createInspectionRequest(
      {
        id: '',
        inspectiondate: day,
        inspectionby: inspector?.id ?? '',
        inspectiontypeid: type?.id ?? '',
        teacherid: employees.map(({id}) => id).join(', '),
        remarks: remark,
      },
      files,
    );
    return reply && {...reply, success: reply?.message === saved};
  };
  const load = async () => (await fetchTeacherInspection(employeeId)).data?.observation_data;
  const sending = useSending(useAddOnce(save, {load, isIt: isInspection}), {
    isSent: saysYes,
    confirmation: 1000,
    onSent: () => returnTo('Dashboard'),
  });
  const nameOf = (file: {name?: string}, number: number) => file.name || `file_${number}`;
  const pickActions = useOneFile(values.files, files => set('files', files), {
    camera: nameOf,
    gallery: nameOf,
    documents: (file, held) => nameOf(file, held + 1),
  });
  return (
    <FormPage
      heading="Inspections"
      navigation={navigation}
      form={form}
      sending={sending}
      buttonTitle="Save"
      busyTitle="Saving..."
      doneTitle={saved}
      notSent="The inspection was not saved."
    >
      <DayField {...choice('day')} label="Date" placeholder="Select Date" isRequired />
      <MultipleChoiceField
        {...choice('employees')}
        label="Employees"
        placeholder="Select Employee"
        isRequired
        withApply
        isShowSubTitle
        data={teacherarray}
      />
      <ChoiceField
        {...choice('type')}
        {...types}
        label="Inspection Type"
        placeholder="Select Inspection Type"
        isRequired
      />
      <ChoiceField
        {...choice('inspector')}
        label="Inspected by"
        placeholder="Inspected by"
        isRequired
        data={toldApart(teacherarray, 'designation')}
      />
      <TextAreaField
        {...field('remark')}
        label="Remark"
        placeholder="Enter you Remark"
        isRequired
      />
      <UploadAttachmentCard
        title={values.files[0]?.name ?? 'Upload File'}
        showDocumentAttachment
        {...pickActions}
      />
    </FormPage>
  );
}
