import {AttachmentUploadGrid} from '@/components/files/AttachmentUploadGrid';
import type {LocalAttachment} from '@/components/files/pickAttachments';
import {DropdownSelect} from '@/components/forms/DropdownSelect';
import {FormPage} from '@/components/forms/FormPage';
import {TextAreaField} from '@/components/forms/TextAreaField';
import {required, useForm, type Schema} from '@/components/forms/useForm';
import {useFormDraft} from '@/components/forms/useFormDraft';
import {useSending} from '@/components/forms/useSending';
import {useAddOnce} from '@/components/forms/useSendOnce';
import {PeriodFields} from '@/components/popups/PeriodFields';
import {ShowAlert} from '@/components/popups/ShowAlert';
import {useMasterData} from '@/components/states/useMasterData';
import {useToday} from '@/components/text/useToday';
import type {Choice} from '@/contract/common';
import {noPeriod} from '@/lib/period';
import {returnTo} from '@/navigation/container';
import type {ScreenProps} from '@/navigation/params';

import {DayChoices} from '../DayChoices';
import {chosenOnNewDay, daysOfLeave, isLeaveFor, type DayChoice} from '../leaveDays';
import {createLeaves, fetchLeaves} from './studentLeaveService';

const empty = {
  choice: undefined as DayChoice | undefined,
  own: noPeriod,
  title: undefined as Choice | undefined,
  reason: '',
  files: [] as LocalAttachment[],
};
type Values = typeof empty;

const ApplyLeaveSchema: Partial<Schema<Values>> = {
  title: [required],
  reason: [['Required', reason => reason.length >= 3]],
};

/** A request for leave: the days, why, and photos of a note. */
export default function ApplyLeaveScreen({navigation}: ScreenProps<'ApplyLeaveScreen'>) {
  const {masterData, load} = useMasterData();
  const form = useForm(ApplyLeaveSchema, {initial: empty, showsFrom: 'submit'});
  const {values, set, field, choice} = form;
  const today = useToday();
  const days = daysOfLeave(values.choice, values.own, today);
  const send = useAddOnce(
    ({own, reason, title, files}: Values) =>
      createLeaves(
        {
          fromdate: own.from,
          todate: own.to,
          reason,
          oldfilepath: '',
          leave_title_id: title?.id ?? '',
        },
        files,
      ),
    {
      load: async () => (await fetchLeaves()).data?.student_leave_array,
      isIt: (leave, {own, reason}) => isLeaveFor(leave, own, reason),
    },
  );
  const sending = useSending(send, {
    confirmation: 1000,
    onSent: () => {
      form.clear();
      returnTo('LeaveMainScreen');
    },
  });
  useFormDraft('ApplyLeaveScreen', {form, sending, sendOnce: send, onNewDay: chosenOnNewDay});
  // By its days alone a leave that was sent before midnight is known again.
  const submit = form.submit(
    entered => void sending.run({...entered, choice: 'Custom', own: days}),
  );
  const apply = () => (days.from && days.to ? submit() : ShowAlert('Please Select Date.'));

  return (
    <FormPage
      heading="Apply Leaves"
      navigation={navigation}
      form={form}
      sending={sending}
      buttonTitle="Apply"
      onPress={apply}
      doneTitle="Leave Applied Successfully"
      notSent="Your leave was not sent."
    >
      <DayChoices
        chosen={values.choice}
        onChoose={name => name !== values.choice && set('choice', name, {own: noPeriod})}
        today={today}
      >
        <PeriodFields
          isBounded
          isTitled
          period={values.own}
          setPeriod={period => set('own', period)}
        />
      </DayChoices>
      <DropdownSelect
        {...choice('title')}
        label="Title"
        placeholder="Select Leave Type"
        data={masterData.student_leave_titlelist}
        load={load}
      />
      <TextAreaField
        {...field('reason')}
        label="Reason"
        placeholder="Write your reason here..."
        numberOfLines={8}
      />
      <AttachmentUploadGrid
        uploadFiles={values.files}
        setUploadFiles={files => set('files', files)}
      />
    </FormPage>
  );
}
