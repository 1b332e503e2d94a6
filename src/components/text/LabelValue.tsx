import {StyleSheet, Text, View} from 'react-native';

import {texts} from '@/styling/texts';
import {Colors} from '@/styling/variables';

type Props = {
  label: string;
  value?: string | number | null;
  /** what stands for a missing or empty value */
  missing?: string;
  /** the value stands under its label */
  isStacked?: boolean;
  noOfLines?: number;
};

/** A label with its value, or with a word for none. */
export const LabelValue = ({label, value, missing = 'N/A', isStacked, noOfLines}: Props) => {
  const shown = value === null || value === undefined || value === '' ? missing : value;
  return isStacked ? (
    <View style={styles.stack}>
      <Text style={styles.label}>{label}</Text>
      <Text numberOfLines={noOfLines} style={styles.value}>
        {shown}
      </Text>
    </View>
  ) : (
    <Text numberOfLines={noOfLines} style={styles.value}>
      <Text style={styles.label}>{label} </Text>
      {shown}
    </Text>
  );
};

const styles = StyleSheet.create({
  stack: {flexShrink: 1},
  label: {...texts.body, color: Colors.quietText},
  value: texts.name,
});
