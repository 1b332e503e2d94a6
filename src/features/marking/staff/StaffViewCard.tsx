/*
 * Lays one attendance row out as a card, with the picture on the left and the name, status, detail
 * line and times beside it, and fills gaps in the row with fallbacks.
 */
import {StyleSheet, Text, View} from 'react-native';

import {ListCard} from '@/components/lists/ListCard';
import {ProfileImageView} from '@/components/lists/ProfileImageView';
import {StatusChip} from '@/components/lists/StatusChip';
import type {StaffAttendanceViewRow} from '@/contract/staffAttendance';
import {formatTime} from '@/lib/dates';
import {chipColours} from '@/styling/statusColours';
import {texts} from '@/styling/texts';
import {useLargeLetters} from '@/styling/useLargeLetters';

import {InAndOut} from './InAndOut';

/** An employee's day: who, when they came and went, and its status. */
export const StaffViewCard = ({row}: {row: StaffAttendanceViewRow}) => {
  const isLarge = useLargeLetters();
  // An empty short name must become false before the &&, as React Native refuses a bare string
  // outside a Text. Without a designation and a code the detail line reads "NA | ".
  return (
    <ListCard isRow>
      <ProfileImageView image_url={row.image_path} imageHeight={64} imageWidth={64} />
      <View style={styles.texts}>
        <View style={styles.top}>
          <Text numberOfLines={isLarge ? 2 : 1} style={[texts.name, styles.texts]}>
            {row.employeename}
          </Text>
          {!!row.status_short_name && (
            <StatusChip text={row.status_short_name} colours={chipColours.good} />
          )}
        </View>
        <Text numberOfLines={isLarge ? 2 : 1} style={texts.detail}>
          {`${row.designation_name || 'NA'} | ${row.biomatric_code ?? ''}`}
        </Text>
        <InAndOut from={formatTime(row.intime)} to={formatTime(row.outtime)} />
      </View>
    </ListCard>
  );
};

/**
 * The name shares the column's flex: 1, so it takes the width that the chip leaves.
 */
const styles = StyleSheet.create({
  texts: {flex: 1, gap: 2},
  top: {flexDirection: 'row', alignItems: 'center', gap: 8},
});
