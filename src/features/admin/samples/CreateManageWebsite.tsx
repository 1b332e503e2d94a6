import {Image, StyleSheet, Text, View} from 'react-native';

import calendarIcon from '@/Assets/Images/calendar-theme-icon.png';
import uploadIcon from '@/Assets/Images/uploadIcon.png';
import {DrawnButton, DrawnField} from '@/components/forms/Drawn';
import {TextAreaField} from '@/components/forms/TextAreaField';
import {TextField} from '@/components/forms/TextField';
import {CollapsibleHeaderLayout} from '@/components/headers/CollapsibleHeaderLayout';
import {SampleNote} from '@/components/states/SampleNote';
import {returnTo} from '@/navigation/container';
import type {ScreenProps} from '@/navigation/params';
import {texts} from '@/styling/texts';
import {Colors} from '@/styling/variables';

/** The form for the pop-up of the school's website. */
export default function CreateManageWebsite({route}: ScreenProps<'CreateManageWebsite'>) {
  const {title, heading} = route.params;
  return (
    <CollapsibleHeaderLayout text3={title} onPress={() => returnTo('Dashboard')}>
      <SampleNote>The website’s pop-up can’t be changed from the app yet.</SampleNote>
      <View style={styles.fields}>
        <Text accessibilityRole="header" style={texts.heading}>
          {heading}
        </Text>
        <DrawnField label="Title" text="Select recipients" />
        <TextField label="Sequence" placeholder="Fwd: Last Working Day" />
        <DrawnField label="Date" text="Select Date" icon={calendarIcon} />
        <TextAreaField label="Message" placeholder="Compose your message here…" />
        <Text accessibilityRole="header" style={texts.heading}>
          Attachments
        </Text>
        <View style={styles.upload}>
          <Image source={uploadIcon} resizeMode="contain" style={styles.icon} />
          <Text style={texts.fact}>Upload attachment</Text>
        </View>
        <DrawnButton>Submit</DrawnButton>
      </View>
    </CollapsibleHeaderLayout>
  );
}

const styles = StyleSheet.create({
  fields: {gap: 22, padding: 16, paddingBottom: 30},
  upload: {
    alignItems: 'center',
    gap: 8,
    padding: 20,
    borderWidth: 1,
    borderStyle: 'dashed',
    borderRadius: 10,
    borderColor: Colors.primary,
  },
  icon: {width: 32, height: 32},
});
