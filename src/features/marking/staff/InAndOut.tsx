import {StyleSheet, Text, View} from 'react-native';

import greenClock from '@/Assets/Images/greenClock.png';
import redClock from '@/Assets/Images/redClock.png';
import {IconText} from '@/components/text/IconText';
import {texts} from '@/styling/texts';
import {useLargeLetters} from '@/styling/useLargeLetters';

type Props = {
  from?: string;
  to?: string;
  /** what the two times are called */
  names?: readonly [string, string];
  missing?: string;
};

/** When somebody came and went, each beside its clock. */
export const InAndOut = ({from, to, names = ['In', 'Out'], missing = 'NA'}: Props) => (
  <View style={[styles.row, useLargeLetters() && styles.column]}>
    {[from, to].map((time, at) => (
      <IconText key={names[at]} icon={at ? redClock : greenClock} textStyle={texts.label}>
        {names[at]} <Text style={texts.fact}>{time || missing}</Text>
      </IconText>
    ))}
  </View>
);

const styles = StyleSheet.create({
  row: {flexDirection: 'row', flexWrap: 'wrap', columnGap: 14, rowGap: 2},
  column: {flexDirection: 'column'},
});
