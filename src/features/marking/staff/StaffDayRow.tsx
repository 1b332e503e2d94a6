import type {Dayjs} from 'dayjs';
import {Image, Pressable, StyleSheet, Text, View} from 'react-native';

import arrowIcon from '@/Assets/Images/arrow-right-icon.png';
import type {StaffAttendanceDay} from '@/contract/staffAttendance';
import {texts} from '@/styling/texts';
import {useLargeLetters} from '@/styling/useLargeLetters';
import {Colors} from '@/styling/variables';

import {DayStatus} from './DayStatus';
import {statusInList, workedInList} from './staffDays';

type Props = {date: Dayjs; day: StaffAttendanceDay; onPress?: () => void};

/** A day of the month with the time worked and its status. */
export const StaffDayRow = ({date, day, onPress}: Props) => {
  const isLarge = useLargeLetters();
  return (
    <Pressable
      accessibilityRole={onPress ? 'button' : undefined}
      disabled={!onPress}
      onPress={onPress}
      style={({pressed}) => [styles.row, pressed && styles.pressed]}
    >
      <View style={[styles.facts, isLarge && styles.column]}>
        <View style={[styles.times, !isLarge && styles.room]}>
          <Text style={[texts.fact, styles.date]}>{date.format('ddd, DD MMM')}</Text>
          <Text style={texts.small}>|</Text>
          <Text style={texts.fact}>{workedInList(day)}</Text>
        </View>
        <DayStatus status={day.actual_status} text={statusInList(day)} />
      </View>
      <Image
        source={arrowIcon}
        resizeMode="contain"
        style={[styles.arrow, !onPress && styles.no]}
      />
    </Pressable>
  );
};

const styles = StyleSheet.create({
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 10,
    minHeight: 52,
    paddingVertical: 8,
    paddingHorizontal: 16,
    borderBottomWidth: 1,
    borderColor: Colors.line,
  },
  pressed: {backgroundColor: Colors.tint},
  facts: {flex: 1, flexDirection: 'row', alignItems: 'center', gap: 10},
  column: {flexDirection: 'column', alignItems: 'flex-start'},
  times: {flexDirection: 'row', alignItems: 'center', gap: 8},
  room: {flex: 1},
  date: {minWidth: 80}, // the bars stand below one another
  arrow: {width: 14, height: 14, opacity: 0.5},
  no: {opacity: 0},
});
