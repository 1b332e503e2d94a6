import {StyleSheet, Text} from 'react-native';

import {texts} from '@/styling/texts';
import {Colors} from '@/styling/variables';

/** Stands over rows that a screen invents, so that nobody takes them for the school's. */
export const SampleNote = ({children = 'Sample data'}: {children?: string}) => (
  <Text style={styles.note}>{children}</Text>
);

const styles = StyleSheet.create({
  note: {
    ...texts.fact,
    paddingVertical: 10,
    paddingHorizontal: 15,
    textAlign: 'center',
    backgroundColor: Colors.primaryPale,
  },
});
