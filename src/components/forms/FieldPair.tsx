import {Children, type ReactNode} from 'react';
import {StyleSheet, View} from 'react-native';

import {useLargeLetters} from '@/styling/useLargeLetters';

/** Two fields side by side; with large letters they stand below one another. */
export const FieldPair = ({children}: {children: ReactNode}) => {
  const isLarge = useLargeLetters();
  return (
    <View style={isLarge ? styles.below : styles.beside}>
      {Children.map(children, field => (
        <View style={!isLarge && styles.half}>{field}</View>
      ))}
    </View>
  );
};

const styles = StyleSheet.create({
  beside: {flexDirection: 'row', gap: 12},
  below: {gap: 24},
  half: {flex: 1},
});
