/*
 * Draws two boxes side by side, the total of the students and the inactive ones, from counts that
 * may still be absent.
 */
import {StyleSheet, Text, View} from 'react-native';

import {chipColours} from '@/styling/statusColours';
import {texts} from '@/styling/texts';

/**
 * Counts are displayed and not reckoned with here, so a string from the server can stay a string.
 */
type Count = number | string;

/**
 * Without isGood the box takes the 'bad' colours, as the second box does. An undefined count
 * leaves the figure blank, which is how the boxes look without a school year. The accessible View
 * makes a screen reader treat label and figure as one element.
 */
const Box = ({label, count, isGood}: {label: string; count?: Count; isGood?: boolean}) => (
  <View accessible style={[styles.box, isGood ? styles.good : styles.bad]}>
    <Text style={[texts.fact, {color: chipColours[isGood ? 'good' : 'bad'].color}]}>
      {`${label}\nStudents`}
    </Text>
    <Text style={texts.figure}>{count}</Text>
  </View>
);

/** How many students the school has, and how many of them don't come any more. */
export const CountView = (props: {total_student?: Count; inactive_student?: Count}) => (
  <View style={styles.row}>
    <Box isGood label="Total" count={props.total_student} />
    <Box label="Incactive" count={props.inactive_student} />
  </View>
);

const styles = StyleSheet.create({
  row: {flexDirection: 'row', gap: 12},
  box: {
    flex: 1,
    flexDirection: 'row',
    flexWrap: 'wrap',
    alignItems: 'center',
    justifyContent: 'space-between',
    columnGap: 8,
    minHeight: 68,
    padding: 12,
    borderWidth: 1,
    borderRadius: 10,
  },
  good: {backgroundColor: '#ECFFEF', borderColor: '#1FC44D33'},
  bad: {backgroundColor: '#FFEFF0', borderColor: '#FF515D33'},
});
