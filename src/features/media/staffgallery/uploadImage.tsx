import {useState} from 'react';
import {ScrollView, StyleSheet, Text, View} from 'react-native';

import backIcon from '@/Assets/Images/back-white.png';
import {DayField} from '@/components/forms/DayField';
import {PickField} from '@/components/forms/PickField';
import {PrimaryButton} from '@/components/forms/PrimaryButton';
import {TextField} from '@/components/forms/TextField';
import {HeaderBar} from '@/components/headers/HeaderBar';
import {SampleNote} from '@/components/states/SampleNote';
import {openRoute} from '@/navigation/container';
import {globalStyles} from '@/styling/shared';
import {texts} from '@/styling/texts';
import {Colors} from '@/styling/variables';

/** How a form for photos could look; only its day can be chosen. */
export default function UploadImage() {
  const [day, setDay] = useState('');
  return (
    <View style={globalStyles.page}>
      <HeaderBar source={backIcon} onPress={() => openRoute('GalleryMain')}>
        <Text role="heading" style={styles.heading}>
          Upload Image
        </Text>
      </HeaderBar>
      <SampleNote>This sample page sends nothing.</SampleNote>
      <ScrollView contentContainerStyle={styles.fields}>
        <PickField label="Academic Year" placeholder="Select Academic Year" />
        <PickField label="Class" placeholder="Select Class" />
        <PickField label="Student Name" placeholder="Select Student Name" />
        <TextField label="Tittle" placeholder="Enter Tittle" />
        <DayField
          label="Date"
          placeholder="Select Date"
          selectedValue={day}
          setSelectedValue={setDay}
        />
        <PickField label="Upload Image" />
        <PrimaryButton buttonTitle="Submit" disabled />
      </ScrollView>
    </View>
  );
}

const styles = StyleSheet.create({
  heading: {...texts.title, marginLeft: 10, color: Colors.white},
  fields: {gap: 24, paddingVertical: 24, paddingHorizontal: 16},
});
