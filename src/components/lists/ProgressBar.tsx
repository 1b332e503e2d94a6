import {StyleSheet, View} from 'react-native';

import {Colors} from '@/styling/variables';

export type ProgressProps = {
  /** 0 to 1; anything beyond stops at the end */
  value: number;
  /** what a screen reader calls it */
  label?: string;
  colour?: string;
};

/** The share within 0 and 1; 0 for a division by nothing. */
export const shareOf = (value: number) => Math.min(Math.max(value || 0, 0), 1);

export const progressRole = (value: number, label?: string) =>
  ({
    role: 'progressbar',
    'aria-label': label,
    'aria-valuemin': 0,
    'aria-valuemax': 100,
    'aria-valuenow': Math.round(shareOf(value) * 100),
  }) as const;

/** How much of something is done, as a bar as wide as its place. */
export const ProgressBar = ({
  value,
  label,
  colour = Colors.primary,
  ground = Colors.line,
  height = 8,
}: ProgressProps & {ground?: string; height?: number}) => (
  <View {...progressRole(value, label)} style={[styles.track, {height, backgroundColor: ground}]}>
    <View style={[styles.bar, {width: `${shareOf(value) * 100}%`, backgroundColor: colour}]} />
  </View>
);

const styles = StyleSheet.create({
  track: {
    alignSelf: 'stretch',
    overflow: 'hidden',
    borderRadius: 20,
  },
  bar: {height: '100%', borderRadius: 20},
});
