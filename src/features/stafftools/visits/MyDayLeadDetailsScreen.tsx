/*
 * Lays out a page for the end of a visit with fields that can be typed in and a calendar to pick
 * from. The text fields get only a label and a placeholder, so what is typed does not reach this
 * component. Its own state is the chosen day and whether the calendar is open: a tap on a field of
 * the pair opens the calendar, and a choice there stores the day and closes it.
 */
import {useState} from 'react';
import {ScrollView, StyleSheet, View} from 'react-native';

import calendarIcon from '@/Assets/Images/calendar-theme-icon.png';
import uploadIcon from '@/Assets/Images/uploadIcon.png';
import meetingIcon from '@/Assets/Images/Myday/myday_meeting_icon.png';
import {FieldPair} from '@/components/forms/FieldPair';
import {PageFoot} from '@/components/forms/PageFoot';
import {PickField} from '@/components/forms/PickField';
import {TextField} from '@/components/forms/TextField';
import {BlueHeader} from '@/components/headers/BlueHeader';
import {CalendarPickerView} from '@/components/popups/CalendarPickerView';
import {SampleNote} from '@/components/states/SampleNote';
import type {ScreenProps} from '@/navigation/params';
import {DrawnButton, DrawnField} from '@/components/forms/Drawn';
import {globalStyles} from '@/styling/shared';

/**
 * Pairs of label and placeholder, drawn in this order. The label is also the React key of its
 * field, so no two may be alike.
 */
const fields = [
  ['School Name  ', 'Enter School Name'],
  ['Start Date & Time  ', 'Enter Start Date & Time'],
  ['Person Name  ', 'Enter Person Name'],
  ['Mobile Number  ', 'Enter Mobile Number'],
  ['Purpose  ', 'Enter Purpose'],
  ['Address  ', 'Enter Address'],
  ['Remark  ', 'Enter your Remark'],
  ['Expenses Amount  ', 'Enter Expenses Amount'],
  ['Action  ', 'Enter Action'],
] as const;

/** A sample of a visit's page: nothing of it is read or sent. */
export default function MyDayLeadDetailsScreen({
  navigation,
}: ScreenProps<'MyDayLeadDetailsScreen'>) {
  // Empty until a day is chosen, then the text from the calendar as it was handed over.
  const [day, setDay] = useState('');
  // The calendar is mounted only while this is true, so each opening starts it anew.
  const [isOpen, setIsOpen] = useState(false);
  // With `keyboardShouldPersistTaps` set to "handled", a tap on a field or button works at once
  // while the keyboard is open; by default the first tap would only close the keyboard.
  return (
    <View style={globalStyles.page}>
      <BlueHeader heading="Achievements" navigation={navigation} />
      <SampleNote>What is typed here is not saved yet.</SampleNote>
      <ScrollView keyboardShouldPersistTaps="handled" contentContainerStyle={styles.fields}>
        <DrawnField label="Going To  " text="Mettings" icon={meetingIcon} />
        {fields.map(([label, placeholder]) => (
          <TextField key={label} label={label} placeholder={placeholder} />
        ))}
        <FieldPair>
          {['End Date  ', 'End Time  '].map(label => (
            <PickField
              key={label}
              label={label}
              placeholder="Select Date"
              value={day}
              icon={calendarIcon}
              onPress={() => setIsOpen(true)}
            />
          ))}
        </FieldPair>
        <DrawnField label="" text="Upload Attachment" icon={uploadIcon} />
      </ScrollView>
      <PageFoot>
        <DrawnButton>END NOW</DrawnButton>
      </PageFoot>
      {isOpen && (
        <CalendarPickerView
          selectedDate={chosen => {
            setDay(chosen);
            // The calendar is shown by this flag alone, so it has to be cleared both here, after a
            // choice, and in `onClose`, where the day stays as it was.
            setIsOpen(false);
          }}
          onClose={() => setIsOpen(false)}
        />
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  fields: {gap: 24, paddingTop: 24, paddingBottom: 30, paddingHorizontal: 16},
});
