import {StyleSheet, Text, View} from 'react-native';

import type {FeeDashboard} from '@/contract/fees';
import {dueFrame} from '@/styling/statusColours';
import {texts} from '@/styling/texts';
import {Colors} from '@/styling/variables';

type Dues = Pick<FeeDashboard, 'previous_amt' | 'previous_academic_year_names'>;

/** Tells of dues that earlier school years have left. */
export const OldDues = ({data, end = '.'}: {data: Dues; end?: string}) => (
  <View style={styles.card}>
    <Text style={[texts.body, styles.text]}>
      {`You have pending fees in ${data.previous_academic_year_names ?? ''} session of amount ${data.previous_amt ?? ''}${end}`}
    </Text>
  </View>
);

const styles = StyleSheet.create({
  card: {
    padding: 14,
    borderWidth: 1,
    borderRadius: 10,
    ...dueFrame,
  },
  text: {color: Colors.errorText},
});
