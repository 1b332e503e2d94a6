/*
 * Draws one month with a ring around each marked day and steps to the months beside it. The month
 * belongs to the parent: a step reports the new one through onMonth, and the parent passes it back
 * with the marks that go with it. What is kept here is just the short lock on the way back and its
 * timer.
 */
import dayjs, {type Dayjs} from 'dayjs';
import {useEffect, useRef, useState} from 'react';
import {StyleSheet, Text, View} from 'react-native';

import {MonthGrid} from '@/components/popups/MonthGrid';
import {MonthHead} from '@/components/popups/MonthHead';
import {useToday} from '@/components/text/useToday';
import {weeksOf} from '@/lib/days';
import {mostGrowth} from '@/styling/responsive';
import {texts} from '@/styling/texts';
import {Colors} from '@/styling/variables';

import type {marksOf} from './attendanceMonth';

type Props = {
  month: Dayjs;
  /**
   * Looked up by day of the month, without month or year, so they have to be those of the month
   * shown.
   */
  marks: ReturnType<typeof marksOf>;
  onMonth: (month: Dayjs) => void;
};

/** After a step the way back is closed for a moment, so that a hurried finger doesn't undo it. */
const lockTime = 3000;

/** A month whose days are ringed in the colour of their mark. */
export const AttendanceCalendar = ({month, marks, onMonth}: Props) => {
  const today = useToday();
  // The direction that is closed: -1 for back, 1 for forward, 0 for neither.
  const [locked, setLocked] = useState(0);
  const timer = useRef<ReturnType<typeof setTimeout>>(undefined);
  // Stops a timer still running when the calendar goes away, so that it sets no state afterwards.
  useEffect(() => () => clearTimeout(timer.current), []);
  const step = (by: 1 | -1) => {
    // Without this an earlier timer would open the way back too soon: with steps at 0 and 2000 ms
    // the first would fire at 3000, just 1000 ms after the second step.
    clearTimeout(timer.current);
    timer.current = setTimeout(() => setLocked(0), lockTime);
    // A step forward (1) closes -1 and a step back closes 1. Going on in the same direction stays
    // possible and starts the time anew.
    setLocked(-by);
    onMonth(month.add(by, 'month'));
  };
  return (
    <View style={styles.card}>
      <MonthHead onStep={step} isOut={by => by === locked}>
        <Text accessibilityRole="header" style={styles.title}>
          {month.format('MMMM YYYY')}
        </Text>
      </MonthHead>
      <View style={styles.grid}>
        <MonthGrid weeks={weeksOf(month.year(), month.month())}>
          {date => {
            // A day without a mark has a transparent ring, and its spoken label is the date alone,
            // with no comma left over. The label has to name the mark, as the ring tells it by
            // colour only.
            const mark = marks.get(date.getDate());
            const isToday = today.isSame(date, 'day');
            return (
              <View
                accessible
                accessibilityLabel={[dayjs(date).format('D MMMM'), mark?.name]
                  .filter(Boolean)
                  .join(', ')}
                style={styles.cell}
              >
                <View
                  style={[
                    styles.day,
                    mark && {borderColor: `${mark.colour}B3`},
                    isToday && styles.today,
                  ]}
                >
                  <Text maxFontSizeMultiplier={mostGrowth} style={texts.value}>
                    {date.getDate()}
                  </Text>
                </View>
              </View>
            );
          }}
        </MonthGrid>
      </View>
    </View>
  );
};

/**
 * The pairs after the colours are opacity in hex: B3 is 179 of 255, about 70 percent, and 33 is 51
 * of 255, 20 percent. Today is a fill and a mark is a ring, so one day can show both.
 */
const styles = StyleSheet.create({
  card: {
    marginTop: 14,
    marginHorizontal: 16,
    padding: 8,
    borderWidth: 1,
    borderRadius: 12,
    borderColor: Colors.line,
    backgroundColor: Colors.white,
  },
  title: {...texts.heading, textAlign: 'center', color: Colors.primaryText},
  grid: {height: 30 + 6 * 44}, // the same for every month, so that nothing below it jumps
  cell: {flex: 1, alignItems: 'center', justifyContent: 'center'},
  day: {
    width: 36,
    height: 36,
    alignItems: 'center',
    justifyContent: 'center',
    borderWidth: 2,
    borderRadius: 18,
    borderColor: Colors.transparent,
  },
  today: {backgroundColor: `${Colors.primary}33`},
});
