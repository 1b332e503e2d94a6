import {Image, StyleSheet, Text, View} from 'react-native';

import visitorPass from '@/Assets/Images/visitorPass.png';
import {FormPage} from '@/components/forms/FormPage';
import {TextAreaField} from '@/components/forms/TextAreaField';
import {useForm} from '@/components/forms/useForm';
import {useSending} from '@/components/forms/useSending';
import {BlueHeader} from '@/components/headers/BlueHeader';
import {ProfileImageView} from '@/components/lists/ProfileImageView';
import {StatusChip} from '@/components/lists/StatusChip';
import {DateTimeRow} from '@/components/text/DateTimeRow';
import {LabelValue} from '@/components/text/LabelValue';
import type {ScreenProps} from '@/navigation/params';
import {showDialog} from '@/platform/alert';
import {texts} from '@/styling/texts';
import {Colors} from '@/styling/variables';

import {dayOf, maskedNumber, meetingLooks, timeOf} from './meetings';
import {isSaved, UpdateVisitorMeetingRemarks} from './meetingRemarksService';

const Moment = ({label, of}: {label: string; of?: string}) => (
  <View>
    <Text style={texts.label}>{label}</Text>
    <DateTimeRow date={dayOf(of)} time={timeOf(of)} />
  </View>
);

/** One visitor's request. An approved one takes remarks on the meeting. */
export default function MeetingRemarkDetail({
  navigation,
  route,
}: ScreenProps<'MeetingRemarkDetail'>) {
  const {navigationData: meeting} = route.params;
  const {name, status_name = '', purpose = ''} = meeting;
  const isApproved = status_name === 'Approved';
  const form = useForm({}, {initial: {remarks: purpose}});
  const {remarks} = form.values;
  const sending = useSending(() => UpdateVisitorMeetingRemarks({...meeting, remarks}), {
    isSent: isSaved,
    onSent: () =>
      showDialog({
        title: 'Reamrk',
        message: 'Remarks saved successfully',
        buttons: [{text: 'OK', onPress: navigation.goBack}],
      }),
  });
  return (
    <FormPage
      header={<BlueHeader heading="Meeting Remarks" navigation={navigation} />}
      form={form}
      sending={sending}
      buttonTitle={isApproved ? 'Save' : undefined}
    >
      <View style={styles.person}>
        <View style={styles.texts}>
          <Text accessibilityRole="header" style={texts.title}>
            {name || 'N/A'}
          </Text>
          {status_name !== '' && (
            <StatusChip text={status_name} colours={meetingLooks[status_name]} />
          )}
        </View>
        <ProfileImageView image_url={meeting.visitor_image} imageHeight={84} imageWidth={84} />
      </View>
      <View style={styles.band}>
        <Text accessibilityRole="header" style={texts.heading}>
          Visitor Details
        </Text>
        <Image source={visitorPass} style={styles.pass} />
      </View>
      <View style={styles.facts}>
        <LabelValue
          inColumns
          label="Visitor Pass : "
          value={isApproved ? 'Available' : 'Not Available'}
        />
        <LabelValue inColumns label="Address : " value={meeting.address} missing="Not Available" />
        <LabelValue
          inColumns
          label="Mobile No.: "
          value={maskedNumber(meeting.mobileno)}
          missing="Not Available"
        />
        <Moment label="In Time : " of={meeting.intime} />
        <Moment label="Out Time : " of={meeting.outtime} />
      </View>
      {isApproved && (
        <TextAreaField
          {...form.field('remarks')}
          label="Purpose"
          placeholder="Enter Your Description..."
        />
      )}
    </FormPage>
  );
}

const styles = StyleSheet.create({
  person: {flexDirection: 'row', alignItems: 'center', gap: 14},
  texts: {flex: 1, gap: 8},
  band: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    marginHorizontal: -16,
    paddingVertical: 8,
    paddingHorizontal: 16,
    backgroundColor: Colors.tint,
  },
  pass: {width: 40, height: 40},
  facts: {gap: 12},
});
