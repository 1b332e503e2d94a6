/*
 * Puts one form to three uses, chosen by the visit in the route: no visit starts a new one, a
 * running visit is ended, and an ended visit is shown without a send button. The form's values
 * come from `valuesOf`, and on sending `startOf` or `endOf` turns them into a request together
 * with the position read as the form opened. A lead picked on the search screen comes back through
 * the route's parameters and is put into the same values. Once the sending has succeeded, the
 * screen goes back.
 */
import {useEffect, useState} from 'react';
import {View} from 'react-native';

import {PhotoField} from '@/components/files/PhotoField';
import {nameInPath} from '@/components/files/pickAttachments';
import {DayField, TimeField} from '@/components/forms/DayField';
import {FieldPair} from '@/components/forms/FieldPair';
import {FormPage} from '@/components/forms/FormPage';
import {PickField} from '@/components/forms/PickField';
import {TextField} from '@/components/forms/TextField';
import {useForm} from '@/components/forms/useForm';
import {useSending} from '@/components/forms/useSending';
import {useSendOnce} from '@/components/forms/useSendOnce';
import {BlueHeader} from '@/components/headers/BlueHeader';
import {ShowAlert} from '@/components/popups/ShowAlert';
import {SingleChoicePopup} from '@/components/popups/SingleChoicePopup';
import {useLoad} from '@/components/states/useLoad';
import type {ScreenProps} from '@/navigation/params';
import type {Place} from '@/platform/Map';
import {isExact, readPosition} from '@/platform/position';
import {useEmployee} from '@/Store/people';

import {useHandedBack} from '../useHandedBack';
import {
  endOf,
  endRules,
  hasEnded,
  hasStarted,
  iconOf,
  isRunning,
  isTravel,
  startOf,
  travelTypes,
  valuesOf,
  type VisitValues,
} from './visitFacts';
import {AddLeadTravel, LeadTravels, UpdateLeadTravel} from './visitService';

/**
 * Answers a tap on a field that is settled once the visit exists; the form shows it for ended
 * visits too.
 */
const fixed = 'You can not change this while end trip';
const fixedSchool = 'You can not this while end trip';

/**
 * Each row is a value's name, its label, its placeholder and, where needed, a keyboard. `as const`
 * keeps the names literal, so that `field(name)` and `values[name]` accept them as keys of the
 * form's values.
 */
const meetingFields = [
  ['person', 'Person Name ', 'Enter Person Name'],
  ['mobile', 'Mobile Number ', 'Enter Mobile Number', 'number-pad'],
  ['purpose', 'Purpose ', 'Enter Purpose'],
  ['address', 'Address ', 'Enter Address'],
] as const;
const travelFields = [['destination', 'Destination ', 'Enter destination']] as const;
const endFields = [
  ['remark', 'Remark ', 'Enter remark'],
  ['expense', 'Expense Amount ', 'Enter amount', 'number-pad'],
  ['nextAction', 'Next Action ', 'Enter next action'],
] as const;

/** Where the phone is as the form opens. Nothing waits for it, and a vague place is none. */
const useFirstPlace = (isWanted: boolean) => {
  const [place, setPlace] = useState<Place>();
  useEffect(() => {
    // Belongs to this one run of the effect. The cleanup sets it to false, so a position that
    // arrives after the form has closed is dropped.
    let isOpen = isWanted;
    if (isWanted) {
      void readPosition().then(found => {
        // `readPosition` can also give a text, which is no place; a position that is not exact
        // leaves `place` undefined, and the request then carries empty coordinates.
        if (isOpen && typeof found !== 'string' && isExact(found)) {
          setPlace(found);
        }
      });
    }
    return () => {
      isOpen = false;
    };
  }, [isWanted]);
  return place;
};

/** Starts a visit, ends one that runs, or shows one that has ended. */
export default function MyDayStart({navigation, route}: ScreenProps<'MyDayStart'>) {
  // The route may come without parameters. The lead is renamed because `lead` below is the one
  // held in the form.
  const {data, lead: found} = route.params ?? {};
  // Turns null and other empty values into undefined, which the test for `isEnding` relies on.
  const visit = data || undefined;
  const isNew = !visit;
  // For an ended visit both this and `isNew` are false: no button, no fields for the end and no
  // reading of the position.
  const isEnding = visit !== undefined && isRunning(visit);
  const {employeeId} = useEmployee();
  const place = useFirstPlace(isNew || isEnding);
  const [isChoosingType, setIsChoosingType] = useState(false);
  // Only an end is checked before it goes out; the empty rules let a new visit start with blank
  // fields.
  const form = useForm<VisitValues>(isEnding ? endRules : {}, {
    initial: valuesOf(visit),
    alerts: true,
  });
  const {values, set, field, choice} = form;
  const {type, lead} = values;
  useHandedBack(found, chosen => set('lead', chosen));
  // Gives undefined when the reply holds no data. The same call serves for the list taken on
  // opening and for the later look at what the school has.
  const travels = async () => (await LeadTravels()).data?.lead_travels;
  // A visit that is to be ended has not ended yet.
  const {data: before} = useLoad(async () => (isNew ? travels() : []));
  // Sends an end or a start, depending on whether the form was opened with a visit. The photo
  // travels beside the fields of an end, and without one an empty text takes its place.
  const save = useSendOnce(
    async (sent: VisitValues) =>
      visit
        ? UpdateLeadTravel(
            endOf(sent, visit, employeeId, place),
            sent.file ? {...sent.file, name: nameInPath(sent.file)} : '',
          )
        : AddLeadTravel(startOf(sent, place)),
    {
      before,
      load: travels,
      // An end is recognised by its id and by no longer running; a start has no id yet, so it is
      // recognised by its lead, purpose and destination.
      isIt: (row, sent) => (visit ? hasEnded(row, visit) : hasStarted(row, sent)),
    },
  );
  const sending = useSending(save, {onSent: navigation.goBack});
  // A type that is not known counts as no travel, so the fields of a meeting are shown.
  const isTravelling = isTravel(type?.id);
  // The search is a screen of its own, and its choice returns through `useHandedBack`; a visit
  // that exists keeps its lead and answers with an alert.
  const pickLead = () =>
    isNew ? navigation.navigate('LeadSearch') : ShowAlert(isTravelling ? fixed : fixedSchool);
  return (
    <FormPage
      header={<BlueHeader heading="Start My Day" navigation={navigation} />}
      form={form}
      sending={sending}
      buttonTitle={isNew ? 'START NOW' : isEnding ? 'END TRIP' : undefined}
      busyTitle="Searching..."
      notSent={isNew ? 'The visit was not started.' : 'The visit was not ended.'}
    >
      <View>
        <PickField
          label="Going To "
          placeholder="Select Type"
          value={type?.name}
          icon={iconOf(type?.id)}
          onPress={() => (isNew ? setIsChoosingType(true) : ShowAlert(fixed))}
        />
        <SingleChoicePopup
          visible={isChoosingType}
          flatListData={travelTypes}
          onPressFlatlist={chosen => {
            setIsChoosingType(false);
            // Changes which fields are drawn below, but not their values: an address typed for a
            // meeting is still there after a change to travel and back.
            set('type', chosen);
          }}
          onCancelButton={() => setIsChoosingType(false)}
        />
      </View>
      <PickField
        label={isTravelling ? 'Lead ' : 'School Name '}
        placeholder="Enter school name"
        value={lead?.name}
        onPress={pickLead}
      />
      {(isTravelling ? travelFields : meetingFields).map(
        ([name, label, placeholder, keyboardType]) =>
          isNew ? (
            <TextField
              key={name}
              {...field(name)}
              label={label}
              placeholder={placeholder}
              keyboardType={keyboardType}
            />
          ) : (
            <PickField key={name} label={label} value={values[name]} placeholder="NA" />
          ),
      )}
      {isEnding && (
        <>
          {endFields.map(([name, label, placeholder, keyboardType]) => (
            <TextField
              key={name}
              {...field(name)}
              label={label}
              placeholder={placeholder}
              keyboardType={keyboardType}
            />
          ))}
          <FieldPair>
            <DayField
              {...choice('nextDate')}
              label="Next Date"
              placeholder="Select Date"
              pattern="DD MMM, YY"
            />
            <TimeField {...choice('nextTime')} label="Next Time " placeholder="Select Time" />
          </FieldPair>
          <PhotoField {...choice('file')} />
        </>
      )}
    </FormPage>
  );
}
