/*
 * Shows the figures of an attendance summary in two forms: a card for each kind of mark with its
 * number of days, and bars for the school year. Both draw from the same summary object; marks says
 * which of its fields a card counts, and yearBars works out the bars. Bar values are percentages,
 * while ProgressBar gets a fraction, so 85 becomes 0.85. Without a summary the cards still stand,
 * with their numbers blank.
 */
import {StyleSheet, Text, View} from 'react-native';

import {ProgressBar} from '@/components/lists/ProgressBar';
import type {AttendanceSummary} from '@/contract/attendance';
import {mostGrowth} from '@/styling/responsive';
import {texts} from '@/styling/texts';
import {useLargeLetters} from '@/styling/useLargeLetters';
import {Colors, FontFamily} from '@/styling/variables';

import {marks, yearBars} from './attendanceMonth';

/**
 * A missing count leaves the number blank, while a 0 is shown as 0.
 */
type CellProps = {heading: string; count?: string | number; colour: string};

const AttendanceSummaryCell = ({heading, count, colour}: CellProps) => {
  // Large letters need wider cards: at a basis of 40 percent two fit in a row, as a third would
  // make 120, where 30 percent lets three fit. The heading may then grow up to mostGrowth; in the
  // narrow cards it keeps its size.
  const isLarge = useLargeLetters();
  // Read out as one label, such as "Present: 17 Days", instead of three separate texts. The test
  // of DayWise finds the cards by this wording.
  return (
    <View
      accessible
      accessibilityLabel={`${heading}: ${count ?? ''} Days`}
      style={[styles.cell, isLarge && styles.half]}
    >
      <Text
        maxFontSizeMultiplier={isLarge ? mostGrowth : 1}
        style={[styles.heading, {backgroundColor: `${colour}B3`}]}
      >
        {heading}
      </Text>
      <Text style={[texts.figure, styles.count, {color: colour}]}>{count}</Text>
      <Text style={styles.days}>Days</Text>
    </View>
  );
};

/** How often each mark stands in the month. */
export const AttendanceSummaryCards = ({summary = {}}: {summary?: AttendanceSummary}) => (
  <View style={styles.cells}>
    {Object.values(marks).map(({name, count, colour}) => (
      <AttendanceSummaryCell key={name} heading={name} count={summary[count]} colour={colour} />
    ))}
  </View>
);

/** The school year so far. */
export const AttendanceYear = ({summary}: {summary?: AttendanceSummary}) => (
  <View style={styles.year}>
    <Text accessibilityRole="header" style={texts.heading}>
      Your Attendance Summary
    </Text>
    {yearBars(summary).map(({title, value, figure}) => (
      <View key={title}>
        <Text style={texts.fact}>{title}</Text>
        <View style={styles.line}>
          <View style={styles.bar}>
            <ProgressBar value={value / 100} label={title} colour="#006CC9" height={10} />
          </View>
          <Text style={styles.number}>{figure}</Text>
        </View>
      </View>
    ))}
  </View>
);

/**
 * The count keeps the height of a line even when blank, so a card doesn't grow once its number
 * arrives. Hidden overflow cuts the heading's fill to the card's round corners. The figure beside
 * a bar has a least width, so that bars with short figures end at the same place.
 */
const styles = StyleSheet.create({
  cells: {flexDirection: 'row', flexWrap: 'wrap', margin: 11},
  cell: {
    // three in a row, whatever the phone's width
    flexBasis: '30%',
    flexGrow: 1,
    alignItems: 'center',
    margin: 5,
    paddingBottom: 10,
    overflow: 'hidden',
    borderWidth: 1,
    borderRadius: 12,
    borderColor: Colors.line,
    backgroundColor: Colors.white,
  },
  half: {flexBasis: '40%'},
  heading: {
    ...texts.fact,
    alignSelf: 'stretch',
    marginBottom: 8,
    paddingVertical: 6,
    paddingHorizontal: 4,
    fontFamily: FontFamily.pfBold,
    textAlign: 'center',
    color: Colors.white,
  },
  count: {minHeight: texts.figure.lineHeight},
  days: {...texts.small, textTransform: 'uppercase'},
  year: {gap: 14, marginHorizontal: 16, marginBottom: 24},
  line: {flexDirection: 'row', alignItems: 'center', gap: 12, marginTop: 4},
  bar: {flex: 1},
  number: {...texts.value, minWidth: 34, textAlign: 'right', color: Colors.primaryText},
});
