import type {ReactNode} from 'react';
import {Pressable, StyleSheet, View} from 'react-native';

import {Colors} from '@/styling/variables';

type Step = 1 | -1;

type Props = {
  /** what a step goes over, for screen readers */
  unit?: 'month' | 'day';
  /** goes one month on or back; without it the arrows' places stay free */
  onStep?: (by: Step) => void;
  /** whether a step leads nowhere */
  isOut?: (by: Step) => boolean;
  /** the month's name */
  children: ReactNode;
};

/** The name of a month or day between two arrows. */
export const MonthHead = ({unit = 'month', onStep, isOut, children}: Props) => {
  const arrow = (by: Step) =>
    onStep ? (
      <Pressable
        role="button"
        aria-label={`${by < 0 ? 'Previous' : 'Next'} ${unit}`}
        disabled={isOut?.(by)}
        onPress={() => onStep(by)}
        style={({pressed}) => [styles.arrow, pressed && styles.pressed, isOut?.(by) && styles.out]}
      >
        <View style={[styles.chevron, by < 0 && styles.turned]} />
      </Pressable>
    ) : (
      <View style={styles.arrow} />
    );
  return (
    <View style={styles.head}>
      {arrow(-1)}
      <View style={styles.name}>{children}</View>
      {arrow(1)}
    </View>
  );
};

const styles = StyleSheet.create({
  head: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    marginBottom: 4,
  },
  name: {flexShrink: 1}, // a long name never pushes an arrow out of reach
  arrow: {width: 44, height: 44, borderRadius: 22, alignItems: 'center', justifyContent: 'center'},
  pressed: {backgroundColor: `${Colors.primary}26`},
  out: {opacity: 0.22},
  chevron: {
    width: 10,
    height: 10,
    marginLeft: -4,
    borderTopWidth: 2.5,
    borderRightWidth: 2.5,
    borderColor: Colors.primary,
    transform: [{rotate: '45deg'}],
  },
  turned: {marginLeft: 4, transform: [{rotate: '-135deg'}]},
});
