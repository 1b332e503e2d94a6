/*
 * Collects a hostel, floor, frequency and day, then opens the marking screen for exactly that
 * record. The master data fills the choice fields, and the schema holds the rules for the four
 * values. On submit, fetchStudents turns the values into a record and its students, and onSent
 * hands both to GroupHostelAttendance as route params.
 */
import {ChoiceField} from '@/components/forms/ChoiceField';
import {DayField} from '@/components/forms/DayField';
import {FormPage} from '@/components/forms/FormPage';
import {needed, useForm, type Rule} from '@/components/forms/useForm';
import {useSending} from '@/components/forms/useSending';
import {ShowAlert} from '@/components/popups/ShowAlert';
import {useReturn, useTellBelow} from '@/components/states/useReturn';
import type {Choice} from '@/contract/common';
import {sameId} from '@/lib/sameId';
import type {ScreenProps} from '@/navigation/params';

import {studentsOf} from './hostelService';
import {useHostelMaster} from './useHostelMaster';

type Values = {hostel: Choice; floor: Choice; frequency: Choice; date: string};

/**
 * Stands for "not chosen yet" in the three choice fields: isChosen turns it down, and the floor
 * goes back to it when another hostel is picked.
 */
const none: Choice = {id: '', name: ''};
const initial: Values = {hostel: none, floor: none, frequency: none, date: ''};

const missing = 'Please Select All fiels';
const isChosen: readonly Rule<Values, Choice>[] = [[missing, ({id}) => id !== '']];
const schema = {
  hostel: isChosen,
  floor: isChosen,
  frequency: isChosen,
  date: [needed(missing)],
} as const;

/** The students of the record that is kept; only where there are none, those for a new one. */
const fetchStudents = async ({hostel, floor, frequency, date}: Values) => {
  const record = {date, frequencyid: frequency.id, hostelid: hostel.id, floorid: floor.id};
  const kept = await studentsOf(record, 'view');
  // The second request leaves only after an empty first answer. A failed 'view' throws in
  // studentsOf and ends the submit, so a failure is never taken for a record that does not exist
  // yet.
  const students = kept.length ? kept : await studentsOf(record, 'insert');
  return {record, students, hostelName: hostel.name, floorName: floor.name};
};

/** Chooses which hostel attendance is marked: hostel, floor, frequency and day. */
export default function CreateHostelAttendance({
  navigation,
}: ScreenProps<'CreateHostelAttendance'>) {
  const {master, load} = useHostelMaster();
  const tellBelow = useTellBelow();
  // Only a return after something was sent is passed on; merely stepping back calls nothing.
  useReturn(wasSent => wasSent && tellBelow());
  const form = useForm(schema, {initial, alerts: true});
  const {hostel} = form.values;
  const sending = useSending(fetchStudents, {
    onRefused: ShowAlert,
    // The rest, `names`, holds hostelName and floorName, which already have the names of the route
    // params; the record's keys are renamed one by one.
    onSent: ({record, students, ...names}) =>
      navigation.navigate('GroupHostelAttendance', {
        ...names,
        groupData: students,
        createDate: record.date,
        frequencyId: record.frequencyid,
        hostelID: record.hostelid,
        floorId: record.floorid,
      }),
  });
  // Floors are narrowed to those whose hostelid matches the chosen hostel. Picking a hostel
  // therefore also clears the floor: otherwise a floor of the former hostel could stay in the
  // values and be submitted with the new one.
  return (
    <FormPage
      heading="Hostel Attendance"
      navigation={navigation}
      form={form}
      sending={sending}
      buttonTitle="SUBMIT"
    >
      <ChoiceField
        {...form.choice('hostel')}
        label="Hostel"
        placeholder="Select Hostel"
        data={master?.hostel_array}
        load={load}
        setSelectedValue={value => form.fill({hostel: value, floor: none})}
      />
      <ChoiceField
        {...form.choice('floor')}
        label="Floor"
        placeholder="Select Floor"
        notYet={hostel.id ? undefined : 'Select Hostel'}
        data={(master?.hostel_floor_array ?? []).filter(({hostelid}) =>
          sameId(hostelid, hostel.id),
        )}
      />
      <ChoiceField
        {...form.choice('frequency')}
        label="Frequencey"
        placeholder="Select Frequencey"
        data={master?.hostel_frequency_array}
        load={load}
      />
      <DayField
        {...form.choice('date')}
        label="Date"
        placeholder="Select Date"
        pattern="MMM DD, YY"
      />
    </FormPage>
  );
}
