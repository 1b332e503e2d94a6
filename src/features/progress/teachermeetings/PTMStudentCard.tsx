import {Pressable, StyleSheet, Text} from 'react-native';

import {ListCard} from '@/components/lists/ListCard';
import {PersonRow} from '@/components/lists/PersonRow';
import {StatusChip} from '@/components/lists/StatusChip';
import {FoldingText} from '@/components/text/FoldingText';
import type {PtmStudentRecord} from '@/contract/meetings';
import {chipColours} from '@/styling/statusColours';
import {texts} from '@/styling/texts';

type Props = {student: PtmStudentRecord; isMarked: boolean; onPress: () => void};

/** A pupil of a meeting, with what the teacher has said so far. */
export const PTMStudentCard = ({student, isMarked, onPress}: Props) => {
  const {name, enrollmentno, imageurl, status, teacher_remarks: remarks} = student;
  return (
    <ListCard
      isMarked={isMarked}
      style={styles.card}
      footer={
        remarks ? (
          // The row above is the button that screen readers know.
          <Pressable accessible={false} tabIndex={-1} onPress={onPress} style={styles.remarks}>
            <Text style={texts.label}>Remarks: </Text>
            <FoldingText text={remarks} />
          </Pressable>
        ) : undefined
      }
    >
      <PersonRow
        image_url={imageurl}
        name={name ?? ''}
        lines={[`Adm. No.: ${enrollmentno ?? ''}`]}
        status={
          status ? (
            <StatusChip
              text={status}
              colours={status === 'Pending' ? chipColours.bad : chipColours.good}
            />
          ) : undefined
        }
        onPress={onPress}
      />
    </ListCard>
  );
};

const styles = StyleSheet.create({
  card: {padding: 0},
  // as wide and high as the foot of the card
  remarks: {
    flex: 1,
    marginVertical: -6,
    marginHorizontal: -14,
    paddingVertical: 10,
    paddingHorizontal: 14,
  },
});
