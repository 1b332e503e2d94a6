import type {ReactNode} from 'react';
import {StyleSheet, Text, View} from 'react-native';

import {useLargeLetters} from '@/styling/useLargeLetters';
import {Colors, FontFamily} from '@/styling/variables';

const weekdays = ['Mon', 'Tue', 'Wed', 'Thu', 'Fri', 'Sat', 'Sun'];

type Props = {
  /** `weeksOf` a month, or `sixWeeksOf` it with the neighbours' days */
  weeks: (Date | undefined)[][];
  /** renders a day as high as its cell */
  children: (day: Date) => ReactNode;
};

/** The days of a month under the names of the weekdays. It fills its place, however many weeks there are. */
export const MonthGrid = ({weeks, children}: Props) => {
  const isLarge = useLargeLetters();
  return (
    <View style={styles.grid}>
      <View style={styles.row} aria-hidden>
        {weekdays.map(name => (
          <Text key={name} maxFontSizeMultiplier={1.6} style={styles.weekday}>
            {isLarge ? name[0] : name}
          </Text>
        ))}
      </View>
      {weeks.map((week, index) => (
        <View key={index} style={[styles.row, styles.week]}>
          {week.map((day, weekday) => (
            <View key={weekday} style={styles.cell}>
              {day && children(day)}
            </View>
          ))}
        </View>
      ))}
    </View>
  );
};

const styles = StyleSheet.create({
  grid: {flex: 1},
  row: {flexDirection: 'row'},
  week: {flex: 1},
  cell: {flex: 1},
  weekday: {
    flex: 1,
    height: 30,
    paddingTop: 3,
    fontFamily: FontFamily.pfBold,
    fontSize: 12,
    lineHeight: 18,
    textAlign: 'center',
    textTransform: 'uppercase',
    color: Colors.text,
    opacity: 0.5,
  },
});
