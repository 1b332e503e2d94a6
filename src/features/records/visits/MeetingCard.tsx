import {StyleSheet, Text, View} from 'react-native';

import {PrimaryButton} from '@/components/forms/PrimaryButton';
import {ListCard} from '@/components/lists/ListCard';
import {ProfileImageView} from '@/components/lists/ProfileImageView';
import {StatusChip} from '@/components/lists/StatusChip';
import {DateTimeRow} from '@/components/text/DateTimeRow';
import type {VisitorMeeting} from '@/contract/admin';
import {GetMonth, GetTime} from '@/lib/dates';
import {chipColours} from '@/styling/statusColours';
import {texts} from '@/styling/texts';
import {useLargeLetters} from '@/styling/useLargeLetters';
import {Colors} from '@/styling/variables';

import {decisions, meetingLooks, type Decision} from './meetings';

type Props = {
  meeting: VisitorMeeting;
  /** opens it */
  onPress?: () => void;
  /** renders the two buttons of a request that waits, in place of its status */
  onDecide?: (decision: Decision) => void;
};

/** A visitor's request for a meeting. */
export const MeetingCard = ({meeting, onPress, onDecide}: Props) => {
  const isLarge = useLargeLetters();
  return (
    <ListCard
      onPress={onPress}
      footer={
        onDecide &&
        (Object.keys(decisions) as Decision[]).map(decision => {
          const {color} = chipColours[decision === 'Reject' ? 'bad' : 'good'];
          return (
            <PrimaryButton
              key={decision}
              buttonTitle={decision}
              onPress={() => onDecide(decision)}
              buttonStyle={[styles.button, {borderColor: color}]}
              buttonTextStyle={{color}}
            />
          );
        })
      }
    >
      <View style={styles.row}>
        <ProfileImageView image_url={meeting.visitor_image} />
        <View style={styles.texts}>
          <View style={[styles.top, isLarge && styles.below]}>
            <Text style={styles.name}>{meeting.name}</Text>
            {!onDecide && Boolean(meeting.status_name) && (
              <StatusChip
                text={meeting.status_name!}
                colours={meetingLooks[meeting.status_name!]}
              />
            )}
          </View>
          <Text style={texts.detail}>Mobile No.: {meeting.mobileno || 'N/A'}</Text>
          <View style={styles.moment}>
            <Text style={texts.detail}>Check In: </Text>
            <DateTimeRow
              date={GetMonth(meeting.intime, 'DDMM,YY')}
              time={GetTime(meeting.intime)}
            />
          </View>
        </View>
      </View>
      <Text style={texts.fact}>Regarding: {meeting.purpose || 'N/A'}</Text>
    </ListCard>
  );
};

const styles = StyleSheet.create({
  row: {flexDirection: 'row', gap: 12},
  texts: {flex: 1, gap: 2},
  top: {flexDirection: 'row', alignItems: 'flex-start', gap: 8},
  below: {flexDirection: 'column'},
  name: {...texts.name, flexGrow: 1, flexShrink: 1},
  moment: {flexDirection: 'row', flexWrap: 'wrap', alignItems: 'center'},
  button: {flexGrow: 1, flexBasis: 0, borderWidth: 1, backgroundColor: Colors.white},
});
