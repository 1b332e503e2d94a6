import {StyleSheet, Text, View} from 'react-native';

import {texts} from '@/styling/texts';
import {useLargeLetters} from '@/styling/useLargeLetters';
import {Colors} from '@/styling/variables';

import {MailAddress} from './MailAddress';

type Props = {
  label: string;
  value?: string | number | null;
  /** what stands for a missing or empty value */
  missing?: string;
  /** the value stands under its label */
  isStacked?: boolean;
  /** several under one another: the values stand in a column of their own; longer labels tell their width */
  inColumns?: boolean | `${number}%`;
  noOfLines?: number;
};

/** A label with its value, or with a word for none. */
export const LabelValue = ({
  label,
  value,
  missing = 'N/A',
  isStacked,
  inColumns,
  noOfLines,
}: Props) => {
  const isLarge = useLargeLetters();
  const isMissing = value === null || value === undefined || value === '';
  const shown = <MailAddress>{String(isMissing ? missing : value)}</MailAddress>;
  if (inColumns && !isLarge) {
    return (
      <View style={styles.row}>
        <Text style={[texts.label, styles.column, inColumns !== true && {width: inColumns}]}>
          {label}
        </Text>
        <Text numberOfLines={noOfLines} style={[texts.value, styles.rest]}>
          {shown}
        </Text>
      </View>
    );
  }
  return isStacked || inColumns ? (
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
  row: {flexDirection: 'row', gap: 12},
  column: {width: '36%', flexShrink: 0},
  rest: {flex: 1, minWidth: 0},
  label: {...texts.body, color: Colors.quietText},
  value: texts.name,
});
