import {StyleSheet, Text} from 'react-native';

import {texts} from '@/styling/texts';
import {Colors} from '@/styling/variables';

/** The marks of a test or a question, as a small pale box. */
export const MarksTag = ({children}: {children: string}) => (
  <Text style={[texts.fact, styles.tag]}>{children}</Text>
);

const styles = StyleSheet.create({
  tag: {
    overflow: 'hidden',
    paddingVertical: 4,
    paddingHorizontal: 10,
    borderRadius: 6,
    backgroundColor: Colors.tint,
  },
});
