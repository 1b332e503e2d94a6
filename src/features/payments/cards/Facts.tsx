import {StyleSheet, Text, View} from 'react-native';

import {texts} from '@/styling/texts';

import {tones, type Tone} from './tones';

export type Fact = readonly [label: string, value: string, tone?: Tone];

/** Small lines of a label and its value. */
export const Facts = ({facts}: {facts: readonly Fact[]}) =>
  facts.map(([label, value, tone = 'plain']) => (
    <Text key={label} style={texts.small}>
      {label} <Text style={[texts.fact, {color: tones[tone]}]}>{value}</Text>
    </Text>
  ));

/** A line of a sum: its name at the left, the amount at the right. */
export const SumLine = ({
  fact: [label, value, tone = 'plain'],
  isTotal,
}: {
  fact: Fact;
  isTotal?: boolean;
}) => (
  <View style={styles.line}>
    <Text style={[isTotal ? texts.name : texts.body, styles.name]}>{label}</Text>
    <Text style={[texts.name, {color: tones[tone]}]}>{value}</Text>
  </View>
);

const styles = StyleSheet.create({
  line: {flexDirection: 'row', alignItems: 'center', gap: 12, minHeight: 30},
  name: {flex: 1},
});
