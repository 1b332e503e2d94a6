import {StyleSheet, Text, View} from 'react-native';

import type {StaffLeaveRecord} from '@/contract/leave';
import {mostGrowth} from '@/styling/responsive';
import {texts} from '@/styling/texts';
import {useLargeLetters} from '@/styling/useLargeLetters';
import {Colors} from '@/styling/variables';

import {filterOwn, type OwnFilter} from '../staffLeaves';

const counters: [name: string, filter: OwnFilter, colour: string][] = [
  ['Total', '', Colors.primary],
  ['New', 'New', Colors.themeWarning],
  ['Approved', 'Approved', Colors.themeSuccess],
  ['Reject', 'Rejected', Colors.error],
];

/** How many of one's own requests have each status, whatever the list below is filtered by. */
export const LeaveCounters = ({leaves}: {leaves: readonly StaffLeaveRecord[]}) => {
  const isLarge = useLargeLetters();
  return (
    <View style={styles.row}>
      {counters.map(([name, filter, colour]) => (
        <View key={name} style={[styles.card, isLarge && styles.half, {borderColor: colour}]}>
          <Text maxFontSizeMultiplier={mostGrowth} style={[styles.band, {backgroundColor: colour}]}>
            {name}
          </Text>
          <Text maxFontSizeMultiplier={mostGrowth} style={[styles.count, {color: colour}]}>
            {filterOwn(leaves, filter).length}
          </Text>
          <Text maxFontSizeMultiplier={mostGrowth} style={styles.unit}>
            LEAVES
          </Text>
        </View>
      ))}
    </View>
  );
};

const styles = StyleSheet.create({
  row: {flexDirection: 'row', flexWrap: 'wrap', gap: 8},
  card: {
    flex: 1,
    overflow: 'hidden',
    alignItems: 'center',
    paddingBottom: 8,
    borderWidth: 1,
    borderRadius: 8,
    backgroundColor: Colors.white,
  },
  half: {flexBasis: '45%'},
  band: {
    ...texts.value,
    alignSelf: 'stretch',
    paddingVertical: 5,
    textAlign: 'center',
    color: Colors.white,
  },
  count: {...texts.figure, marginTop: 6},
  unit: texts.small,
});
