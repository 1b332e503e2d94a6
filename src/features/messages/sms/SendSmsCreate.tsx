import {useState} from 'react';
import {StyleSheet, Text, View} from 'react-native';

import calendarIcon from '@/Assets/Images/calendar-theme-icon.png';
import clockIcon from '@/Assets/Images/clock-theme-icon.png';
import smsPicture from '@/Assets/Images/smsHeader.png';
import {DrawnButton, DrawnField} from '@/components/forms/Drawn';
import {TextAreaField} from '@/components/forms/TextAreaField';
import {ToggleSwitch} from '@/components/forms/ToggleSwitch';
import {TwoBoxes} from '@/components/forms/TwoBoxes';
import {CollapsibleHeaderLayout} from '@/components/headers/CollapsibleHeaderLayout';
import {SampleNote} from '@/components/states/SampleNote';
import type {ScreenProps} from '@/navigation/params';
import {texts} from '@/styling/texts';

const Fact = ({name, value}: {name: string; value: string}) => (
  <View style={styles.line}>
    <Text style={texts.label}>{name}</Text>
    <Text style={texts.name}>{value}</Text>
  </View>
);

/** An SMS to students, to teachers or to both, now or later. The school's server has no request for it yet. */
export default function SendSmsCreate({navigation}: ScreenProps<'SendSmsCreate'>) {
  const [audience, setAudience] = useState<readonly [boolean, boolean]>([true, false]);
  const [isLater, setIsLater] = useState(false);
  const [isForStudents, isForTeachers] = audience;
  return (
    <CollapsibleHeaderLayout source={smsPicture} text3="Send SMS" onPress={navigation.goBack}>
      <SampleNote>SMS can’t be sent from the app yet.</SampleNote>
      <View style={styles.fields}>
        <TwoBoxes
          label="User Type"
          boxes={['Student', 'Teacher']}
          ticks={audience}
          setTicks={setAudience}
          notBoth="you can't uncheck Both"
        />
        {isForStudents && (
          <>
            <DrawnField label="Class & Section" text="Select Class" />
            <DrawnField label="Students" text="Select Student" />
            <Fact name="Total Students" value="40" />
          </>
        )}
        {isForTeachers && (
          <>
            <DrawnField label="Department" text="All" />
            <DrawnField label="Employee" text="Select Employee" />
            <Fact name="Total Employees" value="40" />
          </>
        )}
        <DrawnField label="Template" text="Select Template" />
        <TextAreaField label="Compose SMS" placeholder="Type here..." />
        <Fact name="Counts" value="60 Characters" />
        <View>
          <View style={styles.line}>
            <Text style={texts.name}>SMS Later</Text>
            <ToggleSwitch name="SMS Later" onChange={setIsLater} />
          </View>
          <Text style={texts.fact}>Send SMS later as per schedule.</Text>
        </View>
        {isLater && (
          <>
            <DrawnField label="Date" text="Select Date" icon={calendarIcon} />
            <DrawnField label="Time" text="Select Time" icon={clockIcon} />
          </>
        )}
        <DrawnButton>SEND</DrawnButton>
      </View>
    </CollapsibleHeaderLayout>
  );
}

const styles = StyleSheet.create({
  fields: {gap: 24, padding: 16, paddingBottom: 30},
  line: {flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between', gap: 12},
});
