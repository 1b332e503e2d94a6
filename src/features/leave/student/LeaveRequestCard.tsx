import {Image, Pressable, StyleSheet, Text, View} from 'react-native';

import clipIcon from '@/Assets/Images/attachment-theme-icon.png';
import calendarIcon from '@/Assets/Images/calendar-theme-icon.png';
import dotsIcon from '@/Assets/Images/Homework/HomeworkDots.png';
import {readStoredFiles} from '@/components/files/readStoredFiles';
import {PictureButton} from '@/components/forms/PictureButton';
import {ListCard} from '@/components/lists/ListCard';
import {StatusChip} from '@/components/lists/StatusChip';
import type {ServerAttachment} from '@/contract/common';
import type {StudentLeaveRecord} from '@/contract/leave';
import {texts} from '@/styling/texts';

import {coloursOf, isNew, statusOf} from './leaveFacts';

type Props = {
  leave: StudentLeaveRecord;
  onDelete: () => void;
  onFilePress: (file: ServerAttachment) => void;
};

/** One request for leave; a new one can be taken back. */
export const LeaveRequestCard = ({leave, onDelete, onFilePress}: Props) => {
  const photo = leave.attachment?.student_photo;
  return (
    <ListCard>
      <View style={styles.head}>
        <Image source={calendarIcon} style={styles.icon} />
        <Text style={styles.days}>{leave.from_date_to_date}</Text>
        {leave.statusname && (
          <View>
            <StatusChip text={statusOf(leave)} colours={coloursOf(leave)} />
          </View>
        )}
        {isNew(leave) && (
          <PictureButton
            name={`Delete leave ${leave.from_date_to_date}`}
            source={dotsIcon}
            size={20}
            onPress={onDelete}
          />
        )}
      </View>
      <Text style={texts.body}>{leave.reason}</Text>
      {photo && readStoredFiles(photo).length > 0 && (
        <Pressable
          accessibilityRole="button"
          onPress={() => onFilePress(photo)}
          style={({pressed}) => [styles.file, pressed && styles.pressed]}
        >
          <Image source={clipIcon} style={styles.icon} />
          <Text style={texts.link}>1 Attachment</Text>
        </Pressable>
      )}
    </ListCard>
  );
};

const styles = StyleSheet.create({
  head: {flexDirection: 'row', alignItems: 'center', gap: 8, minHeight: 32},
  icon: {width: 16, height: 16},
  days: {...texts.value, flex: 1},
  file: {
    flexDirection: 'row',
    alignItems: 'center',
    alignSelf: 'flex-start',
    gap: 6,
    minHeight: 44,
    marginVertical: -8,
    paddingRight: 20,
  },
  pressed: {opacity: 0.5},
});
