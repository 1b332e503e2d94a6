import {StyleSheet, Text, View} from 'react-native';

import {ListCard} from '@/components/lists/ListCard';
import {PersonRow} from '@/components/lists/PersonRow';
import {StatusChip} from '@/components/lists/StatusChip';
import {chipColours} from '@/components/text/colours';
import {FoldingText} from '@/components/text/FoldingText';
import type {PtmStudentRecord} from '@/contract/progress';
import {texts} from '@/styling/texts';
import {useLargeLetters} from '@/styling/useLargeLetters';

type Props = {student: PtmStudentRecord; isMarked: boolean; onPress: () => void};

/** A pupil of a meeting, with what the teacher has said so far. */
export const PTMStudentCard = ({student, isMarked, onPress}: Props) => {
  const {name, enrollmentno, imageurl, status, teacher_remarks: remarks} = student;
  const isLarge = useLargeLetters();
  const chip = status ? (
    <StatusChip text={status} colours={status === 'Pending' ? chipColours.bad : chipColours.good} />
  ) : undefined;
  return (
    <ListCard
      isMarked={isMarked}
      style={styles.card}
      footer={
        remarks ? (
          <View style={styles.remarks}>
            <Text style={texts.label}>Remarks: </Text>
            <FoldingText text={remarks} />
          </View>
        ) : undefined
      }
    >
      <PersonRow
        image_url={imageurl}
        name={name ?? ''}
        lines={[`Adm. No.: ${enrollmentno ?? ''}`]}
        right={isLarge ? undefined : chip}
        onPress={onPress}
      />
      {isLarge && <View style={styles.below}>{chip}</View>}
    </ListCard>
  );
};

const styles = StyleSheet.create({
  card: {padding: 0},
  below: {paddingVertical: 8, paddingHorizontal: 14},
  remarks: {flex: 1, paddingVertical: 4},
});
