/*
 * Lets an employee fill in a request for leave and sends it with at most one photo. The form's
 * values hold the choice of days, and leaveDays turns that choice into a first and a last day.
 * Before sending, every choice is rewritten as days of one's own, so the request and the later
 * search for it in the school's list work on plain dates. The form is also tied to a draft, which
 * is adjusted when a new day begins.
 */
import {StyleSheet, View} from 'react-native';

import {nameInPath, type LocalAttachment} from '@/components/files/pickAttachments';
import {UploadAttachmentCard} from '@/components/files/UploadAttachmentCard';
import {usePickActions} from '@/components/files/usePickActions';
import {ChoiceField} from '@/components/forms/ChoiceField';
import {DayField} from '@/components/forms/DayField';
import {FieldPair} from '@/components/forms/FieldPair';
import {FormPage} from '@/components/forms/FormPage';
import {TextAreaField} from '@/components/forms/TextAreaField';
import {needed, useForm, type Schema} from '@/components/forms/useForm';
import {useFormDraft} from '@/components/forms/useFormDraft';
import {useSending} from '@/components/forms/useSending';
import {useAddOnce} from '@/components/forms/useSendOnce';
import {ShowAlert} from '@/components/popups/ShowAlert';
import {useToday} from '@/components/text/useToday';
import type {Choice} from '@/contract/common';
import {noPeriod, type Period} from '@/lib/period';
import type {ScreenProps} from '@/navigation/params';
import {useEmployee} from '@/Store/people';

import {DayChoices} from '../DayChoices';
import {chosenOnNewDay, daysOfLeave, isLeaveFor, withDay, type DayChoice} from '../leaveDays';
import {leaveWindow} from '../staffLeaves';
import {createStaffLeave, getStaffLeaves} from '../staffLeaveService';

/**
 * The ids are what is sent for the first and the last day; the names are only shown.
 */
const partsOfDay: Choice[] = [
  {id: 1, name: 'First Half'},
  {id: 2, name: 'Second Half'},
  {id: 3, name: 'Full day'},
];

/**
 * The casts widen the types: without them the compiler would take a field that starts undefined as
 * never holding a choice.
 */
const initial = {
  choice: 'Today' as DayChoice | undefined,
  own: noPeriod,
  type: undefined as Choice | undefined,
  fromPart: undefined as Choice | undefined,
  toPart: undefined as Choice | undefined,
  reason: '',
  files: [] as LocalAttachment[],
};
type Values = typeof initial;

/**
 * Only "Custom" has a second field for the part of the day. For the other choices the first field
 * speaks for both ends, as the leave is a single day.
 */
const isOwn = ({choice}: Values) => choice === 'Custom';
/** What of the last day is taken: "Today" and "Tomorrow" have one field for it. */
const lastPart = (values: Values) => (isOwn(values) ? values.toPart : values.fromPart);

/**
 * The two checks on the days pass at once unless the choice is "Custom", since the other choices
 * need no picked dates.
 */
const rules: Partial<Schema<Values>> = {
  own: [
    ['Please select from date', ({from}, values) => !isOwn(values) || from !== ''],
    ['Please select to date', ({to}, values) => !isOwn(values) || to !== ''],
  ],
  type: [needed('Please select leave type')],
  fromPart: [needed('Please select first half or second half or full day type.')],
};

/**
 * As constants, so that 'from' and 'to' keep their literal types and can index the period.
 */
const ends = [
  ['from', 'From'],
  ['to', 'To'],
] as const;

/** An employee asks for leave: the days or halves of them, the type, why, and a photo. */
export default function CreateLeave({navigation}: ScreenProps<'CreateLeave'>) {
  const today = useToday();
  const employee = useEmployee();
  // The field below shows each type with its short name added. A pick is therefore looked up here
  // by id, so that the form keeps the plain name, which isIt compares.
  const types = employee.employee_leave_type_array ?? [];
  const form = useForm(rules, {initial, alerts: true});
  const {values, set, choice} = form;
  const days = daysOfLeave(values.choice, values.own, today);
  // Sends the dates in own and doesn't look at the choice, so whoever calls it must have put the
  // resolved days there. A part or type that wasn't chosen goes out as an empty text.
  const send = useAddOnce(
    ({own, reason, fromPart, toPart, type, files}: Values) =>
      createStaffLeave(
        {
          reason,
          fromdate: own.from,
          todate: own.to,
          fromdayid: fromPart?.id ?? '',
          todayid: toPart?.id ?? '',
          leavetypeid: type?.id ?? '',
        },
        files,
      ),
    {
      load: async () => (await getStaffLeaves(leaveWindow(employee))).data?.leave_list,
      // The list holds the type by its name, not by its id, so the days, the reason and that name
      // together identify the leave.
      isIt: (leave, {own, reason, type}) =>
        isLeaveFor(leave, own, reason) && leave.applyleavetype === type?.name,
    },
  );
  const sending = useSending(send, {
    // Only an explicit true counts; a reply without it is treated as not sent.
    isSent: reply => reply?.success === true,
    confirmation: 1000,
    // The form is emptied before the page is left, so nothing of the sent leave remains in it.
    onSent: () => {
      form.clear();
      navigation.goBack();
    },
  });
  useFormDraft('CreateLeave', {
    form,
    sending,
    sendOnce: send,
    // The last day's part is read from the values as they were held. "Today" with "First Half",
    // begun on 31-12-2026, is "Custom" a day later, from and to 31-12-2026, and needs "First Half"
    // at both ends; its own toPart was never filled in.
    onNewDay: (held, ...days) => ({...chosenOnNewDay(held, ...days), toPart: lastPart(held)}),
  });
  // The days go into the form and also straight into the run, because the values read by this
  // render don't have them yet. The choice in the form stays as the user made it.
  const apply = form.submit(() => {
    set('own', days);
    // By its days alone a leave that was sent before midnight is known again.
    void sending.run({...values, choice: 'Custom', own: days, toPart: lastPart(values)});
  });
  // Makes the handler for one end of the period. A text from withDay is a refusal: it is shown,
  // and the field keeps its former day.
  const pickDay = (end: keyof Period) => (day: string) => {
    const own = withDay(values.own, end, day, today);
    if (typeof own === 'string') {
      ShowAlert(own);
    } else {
      // Sets both ends, as a new start can empty the end: 05-01-2027 picked beside an end of
      // 04-01-2027 leaves the end to be chosen again.
      set('own', own);
    }
  };
  // There is one at most: each pick keeps only the last file, so a new photo replaces the former.
  const [photo] = values.files;
  return (
    <FormPage
      heading="Apply Leave"
      navigation={navigation}
      form={form}
      sending={sending}
      buttonTitle="Apply"
      onPress={apply}
      busyTitle="Loading..."
      doneTitle="Leave Applied Successfully."
      notSent="Your leave was not sent."
    >
      <DayChoices chosen={values.choice} onChoose={name => set('choice', name)} today={today}>
        <View style={styles.ends}>
          <FieldPair>
            {ends.map(([end, label]) => (
              <DayField
                key={end}
                label={label}
                placeholder="Select a date"
                selectedValue={values.own[end]}
                setSelectedValue={pickDay(end)}
              />
            ))}
          </FieldPair>
        </View>
      </DayChoices>
      <ChoiceField
        {...choice('fromPart')}
        label={isOwn(values) ? 'Select From Full/Half' : 'Select Full/Half'}
        placeholder="Select Full/Half"
        isRequired
        popupTitle="Leave Type"
        data={partsOfDay}
      />
      {isOwn(values) && (
        <ChoiceField
          {...choice('toPart')}
          label="Select To Full/Half"
          placeholder="Select Full/Half"
          isRequired
          popupTitle="Leave Type"
          data={partsOfDay}
        />
      )}
      <ChoiceField
        selectedValue={values.type}
        setSelectedValue={({id}) =>
          set(
            'type',
            types.find(type => type.id === id),
          )
        }
        label="Select Leave Type"
        placeholder="Select Leave Type"
        isRequired
        popupTitle="Leave Type"
        data={types.map(({id, name, shortname = ''}) => ({id, name: `${name} (${shortname})`}))}
      />
      <TextAreaField
        {...form.field('reason')}
        label="Reason"
        placeholder="Enter Your Description Here.."
      />
      <UploadAttachmentCard
        title={photo ? nameInPath(photo) : 'Upload File'}
        words={{heading: 'Choose From :', gallery: 'Open Gallary'}}
        {...usePickActions<LocalAttachment>([], files => set('files', files.slice(-1)), {
          several: false,
          frame: {width: 300, height: 400},
        })}
      />
    </FormPage>
  );
}

/**
 * Adds to the gap of 10 between the choices, so the date fields stand 22 below the "Custom" card.
 */
const styles = StyleSheet.create({
  ends: {marginTop: 12},
});
