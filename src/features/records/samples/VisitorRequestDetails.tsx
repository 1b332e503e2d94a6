import {ScrollView, StyleSheet, Text, View} from 'react-native';

import {DrawnButton} from '@/components/forms/Drawn';
import {TextAreaField} from '@/components/forms/TextAreaField';
import {HeaderWithOutIcon} from '@/components/headers/HeaderWithOutIcon';
import {ListCard} from '@/components/lists/ListCard';
import {ProfileImageView} from '@/components/lists/ProfileImageView';
import {StatusChip} from '@/components/lists/StatusChip';
import {SampleNote} from '@/components/states/SampleNote';
import {LabelValue} from '@/components/text/LabelValue';
import type {ScreenProps} from '@/navigation/params';
import {globalStyles} from '@/styling/shared';
import {texts} from '@/styling/texts';
import {useLargeLetters} from '@/styling/useLargeLetters';
import {Colors} from '@/styling/variables';

import {lookOf} from './visitorSamples';

const titles = {
  MeetingRemarksDetails: 'Meeting Remarks',
  AppointmentRemarkDetails: 'Appointment Remarks',
};

const facts = [
  ['Address:', 'Address'],
  ['Mobile:', 'PhoneNumber'],
  ['In Time:', 'TimeIn'],
  ['Out Time:', 'TimeOut'],
  ['Purpose:', 'Regarding'],
] as const;

/** One of the sample requests. Its remark is kept nowhere. */
export default function VisitorRequestDetails({
  navigation,
  route,
}: ScreenProps<'MeetingRemarksDetails' | 'AppointmentRemarkDetails'>) {
  const request = route.params ?? {};
  const isLarge = useLargeLetters();
  const status = request.Status && (
    <StatusChip text={request.Status} colours={lookOf(request.Status)} />
  );
  return (
    <View style={globalStyles.page}>
      <HeaderWithOutIcon text3={titles[route.name]} onPress={() => navigation.goBack()} />
      <ScrollView keyboardShouldPersistTaps="handled" contentContainerStyle={styles.content}>
        <SampleNote />
        <ListCard isRow>
          <ProfileImageView />
          <View style={globalStyles.mainView}>
            <Text style={styles.name}>{request.Name}</Text>
            <Text style={texts.detail}>Visitor Pass: {request.VisitorPass}</Text>
            {isLarge && status}
          </View>
          {!isLarge && status}
        </ListCard>
        <Text accessibilityRole="header" style={styles.heading}>
          Visitor Detail
        </Text>
        <ListCard>
          {facts.map(([label, field]) => (
            <LabelValue key={field} inColumns label={label} value={request[field]} />
          ))}
        </ListCard>
        <View style={styles.remark}>
          <TextAreaField label="Remark" placeholder="Enter your remark here..." numberOfLines={5} />
          <DrawnButton>SAVE</DrawnButton>
        </View>
      </ScrollView>
    </View>
  );
}

const styles = StyleSheet.create({
  content: {paddingBottom: 24},
  name: {...texts.name, color: Colors.primaryText},
  heading: {...texts.heading, marginTop: 20, marginHorizontal: 16},
  remark: {gap: 20, marginTop: 24, marginHorizontal: 16},
});
