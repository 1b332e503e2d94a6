import {Pressable, StyleSheet, Text} from 'react-native';

import clipIcon from '@/Assets/Images/attachment-theme-icon.png';
import dotsIcon from '@/Assets/Images/Homework/HomeworkDots.png';
import {PictureButton} from '@/components/forms/PictureButton';
import type {ChipColours} from '@/components/lists/StatusChip';
import {FoldingText} from '@/components/text/FoldingText';
import {IconText} from '@/components/text/IconText';
import type {StaffLeaveRecord} from '@/contract/leave';
import {formatDay} from '@/lib/dates';
import {groundColours, shadowColours} from '@/styling/colours';
import {chipColours} from '@/styling/statusColours';
import {texts} from '@/styling/texts';
import {Colors} from '@/styling/variables';

import {LeaveCard, LeaveReason} from '../LeaveCard';
import {lengthOf, photoOf} from '../staffLeaves';

const colours: Record<string, ChipColours> = {
  Approved: chipColours.good,
  Pending: chipColours.waiting,
  Rejected: chipColours.bad,
};

type Props = {
  leave: StaffLeaveRecord;
  isMenuOpen: boolean;
  toggleMenu: () => void;
  onDelete: () => void;
  /** gets the stored file */
  onPhotoPress: (photo: unknown) => void;
};

/** One of the employee's own requests. */
export const OwnLeaveCard = ({leave, isMenuOpen, toggleMenu, onDelete, onPhotoPress}: Props) => {
  const {statusname = '', fromdate, todate, reason = ''} = leave;
  const photo = photoOf(leave);
  const isNew = statusname === 'New';
  return (
    <LeaveCard
      leave={{
        name: leave.employeename,
        photo: leave.imagefilepath,
        idLine: `EmpID:${leave.employeeid ?? ''}`,
        statusname,
        colours: colours[statusname] ?? chipColours.info,
        title: leave.applyleavetype,
        length: lengthOf(leave),
        fromdate,
        todate,
        dateLabel: 'Leave Date',
      }}
      action={
        isNew && (
          <PictureButton
            name={`More about the leave from ${formatDay(fromdate)}`}
            source={dotsIcon}
            size={20}
            onPress={toggleMenu}
          />
        )
      }
    >
      {photo ? (
        <IconText icon={clipIcon} onPress={() => onPhotoPress(photo)}>
          1 Attachment
        </IconText>
      ) : null}
      <LeaveReason reason={reason}>
        <FoldingText
          text={reason}
          lines={3}
          shortest={100}
          more="Read More"
          less="Read Less"
          style={texts.fact}
        />
      </LeaveReason>
      {isNew && isMenuOpen && (
        <Pressable
          role="button"
          onPress={onDelete}
          style={({pressed}) => [styles.menu, pressed && styles.pressed]}
        >
          <Text style={styles.delete}>Delete</Text>
        </Pressable>
      )}
    </LeaveCard>
  );
};

const styles = StyleSheet.create({
  // hangs under its three dots
  menu: {
    position: 'absolute',
    top: 4,
    right: 10,
    minWidth: 130,
    minHeight: 48,
    justifyContent: 'center',
    paddingHorizontal: 18,
    borderRadius: 8,
    backgroundColor: Colors.white,
    boxShadow: `0px 4px 16px ${shadowColours.strong}`,
  },
  pressed: {backgroundColor: groundColours.refusal},
  delete: {...texts.name, color: Colors.errorText},
});
