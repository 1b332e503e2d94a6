import {Children, type ReactNode} from 'react';
import {StyleSheet, View} from 'react-native';

import {useLargeLetters} from '@/styling/useLargeLetters';

/** Facts of a card side by side, as `LabelValue`s; with large letters they stand below one another. */
export const TwoColumns = ({children}: {children: ReactNode}) => {
  const isLarge = useLargeLetters();
  return (
    <View style={styles.grid}>
      {Children.map(children, child => (
        <View style={[styles.cell, isLarge && styles.whole]}>{child}</View>
      ))}
    </View>
  );
};

const styles = StyleSheet.create({
  grid: {flexDirection: 'row', flexWrap: 'wrap', rowGap: 12},
  cell: {width: '50%', paddingRight: 8},
  whole: {width: '100%'},
});
