import {ScrollView, StyleSheet, Text, View} from 'react-native';

import {BottomModal} from '@/components/popups/BottomModal';
import {HangingCard} from '@/components/popups/HangingCard';
import type {SubActivityRow} from '@/contract/progress';
import {mostGrowth} from '@/styling/responsive';
import {texts} from '@/styling/texts';
import {Colors} from '@/styling/variables';

const widths = ['16%', '36%', '24%', '24%'] as const;

const Line = ({cells, isHead}: {cells: (string | number | undefined)[]; isHead?: boolean}) => (
  <View style={[styles.line, isHead && styles.head]}>
    {cells.map((cell, place) => (
      <Text
        key={place}
        maxFontSizeMultiplier={mostGrowth}
        style={[isHead ? texts.value : texts.fact, styles.cell, {width: widths[place]}]}
      >
        {cell ?? '-'}
      </Text>
    ))}
  </View>
);

type Props = {rows: readonly SubActivityRow[]; isOpen: boolean; onClose: () => void};

/** The marks that one subject's result is made of. */
export const SubActivityTable = ({rows, isOpen, onClose}: Props) => (
  <BottomModal
    isModalVisible={isOpen}
    toggleModal={onClose}
    isCrossButtonActive
    label="Sub-Activity"
  >
    <HangingCard scrolls>
      <Line isHead cells={['Sr. No.', 'Activity', 'Max Marks', 'Marks']} />
      <ScrollView style={styles.rows}>
        {rows.map(({activity, max_marks, marks}, place) => (
          <Line key={place} cells={[place + 1, activity, max_marks, marks]} />
        ))}
      </ScrollView>
    </HangingCard>
  </BottomModal>
);

const styles = StyleSheet.create({
  rows: {flexGrow: 0, flexShrink: 1},
  line: {flexDirection: 'row', paddingVertical: 12, borderTopWidth: 1, borderColor: Colors.line},
  head: {borderTopWidth: 0, backgroundColor: Colors.tint},
  cell: {paddingHorizontal: 6, textAlign: 'center'},
});
