/*
 * Shows one leave request: its period, status, reason and attachment. What it says of the status
 * comes from leaveFacts, where "New" reads as "Pending" but alone allows deletion. The card
 * changes nothing itself and reports presses through its two callbacks.
 */
import {StyleSheet, Text, View} from 'react-native';

import clipIcon from '@/Assets/Images/attachment-theme-icon.png';
import calendarIcon from '@/Assets/Images/calendar-theme-icon.png';
import dotsIcon from '@/Assets/Images/Homework/HomeworkDots.png';
import {PictureButton} from '@/components/forms/PictureButton';
import {ListCard} from '@/components/lists/ListCard';
import {StatusChip} from '@/components/lists/StatusChip';
import {IconText} from '@/components/text/IconText';
import type {StudentLeaveRecord} from '@/contract/leave';
import {inCapitals} from '@/lib/inCapitals';
import {readStoredFiles} from '@/lib/readStoredFiles';
import {texts} from '@/styling/texts';
import {useLargeLetters} from '@/styling/useLargeLetters';

import {coloursOf, isNew, statusOf, wholeDays} from './leaveFacts';

type Props = {
  leave: StudentLeaveRecord;
  /**
   * Only tells that deletion was asked for; in LeaveMainScreen it opens the confirming dialog.
   */
  onDelete: () => void;
  /** gets the stored file */
  onFilePress: (file: unknown) => void;
};

/** One request for leave; a new one can be taken back. */
export const LeaveRequestCard = ({leave, onDelete, onFilePress}: Props) => {
  // Passed on as it is stored. `readStoredFiles` serves here only to find out whether it holds a
  // file at all, and without one the attachment line is left out.
  const photo = leave.attachment?.student_photo;
  const isLarge = useLargeLetters();
  // Built once and placed in one of two spots. With large letters the period gets a line of its
  // own above the head; otherwise it shares the row and grows, which pushes the status and the
  // dots to the end.
  const days = (
    <IconText icon={calendarIcon} textStyle={texts.value} style={!isLarge && styles.grow}>
      {wholeDays(leave.from_date_to_date)}
    </IconText>
  );
  return (
    <ListCard>
      {isLarge && days}
      <View style={styles.head}>
        {!isLarge && days}
        {leave.statusname && (
          <View style={isLarge && styles.grow}>
            <StatusChip text={inCapitals(statusOf(leave))} colours={coloursOf(leave)} />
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
        <IconText icon={clipIcon} onPress={() => onFilePress(photo)}>
          1 Attachment
        </IconText>
      )}
    </ListCard>
  );
};

/**
 * `minHeight` keeps the head row equally tall whether or not the delete button stands in it.
 */
const styles = StyleSheet.create({
  head: {flexDirection: 'row', alignItems: 'center', gap: 8, minHeight: 32},
  grow: {flex: 1},
});
