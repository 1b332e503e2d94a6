import {useState} from 'react';
import {ScrollView, StyleSheet, View} from 'react-native';

import {DayField} from '@/components/forms/DayField';
import {DrawnButton, DrawnField} from '@/components/forms/Drawn';
import {TextField} from '@/components/forms/TextField';
import {SampleNote} from '@/components/states/SampleNote';
import {globalStyles} from '@/styling/shared';

import {UploadHeader} from './UploadHeader';

/** How a form for photos could look; only its day can be chosen. */
export default function UploadImage() {
  const [day, setDay] = useState('');
  return (
    <View style={globalStyles.page}>
      <UploadHeader />
      <SampleNote>This sample page sends nothing.</SampleNote>
      <ScrollView contentContainerStyle={styles.fields}>
        <DrawnField label="Academic Year" text="Select Academic Year" />
        <DrawnField label="Class" text="Select Class" />
        <DrawnField label="Student Name" text="Select Student Name" />
        <TextField label="Tittle" placeholder="Enter Tittle" />
        <DayField
          label="Date"
          placeholder="Select Date"
          selectedValue={day}
          setSelectedValue={setDay}
        />
        <DrawnField label="Upload Image" text="" />
        <DrawnButton>Submit</DrawnButton>
      </ScrollView>
    </View>
  );
}

const styles = StyleSheet.create({
  fields: {gap: 24, paddingVertical: 24, paddingHorizontal: 16},
});
