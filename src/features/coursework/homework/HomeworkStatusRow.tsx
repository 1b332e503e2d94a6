import {StyleSheet, Text, View} from 'react-native';

import {DateTimeRow} from '@/components/text/DateTimeRow';
import {chipColours} from '@/styling/statusColours';
import {texts} from '@/styling/texts';
import {Colors} from '@/styling/variables';

type Props = {
  status: string;
  date: string;
  time?: string;
  isDue?: boolean;
  isSubmitted?: boolean;
};

/** When a homework was set, is due or was handed in. */
export const HomeworkStatusRow = ({status, date, time, isDue, isSubmitted}: Props) => (
  <View style={styles.row}>
    <Text style={[texts.fact, isDue ? styles.due : isSubmitted ? styles.submitted : styles.quiet]}>
      {status}
    </Text>
    <DateTimeRow date={date} time={time} />
  </View>
);

const styles = StyleSheet.create({
  row: {
    flexDirection: 'row',
    flexWrap: 'wrap',
    alignItems: 'center',
    justifyContent: 'space-between',
    columnGap: 12,
  },
  due: {color: Colors.errorText},
  submitted: {color: chipColours.good.color},
  quiet: {color: Colors.quietText},
});
