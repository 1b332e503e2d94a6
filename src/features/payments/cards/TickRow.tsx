import type {ReactNode} from 'react';
import {Pressable, StyleSheet, type StyleProp, type ViewStyle} from 'react-native';

import {ChoiceMark} from '@/components/popups/ChoiceMark';
import {useLargeLetters} from '@/styling/useLargeLetters';

type Props = {
  isTicked?: boolean;
  /** with it the row can be chosen */
  onTick?: () => void;
  style?: StyleProp<ViewStyle>;
  /** the title and what stands beside it; with large letters the latter may go below */
  children: ReactNode;
};

/** Something to pay, to tick where that is allowed. */
export const TickRow = ({isTicked = false, onTick, style, children}: Props) => {
  const isLarge = useLargeLetters();
  return (
    <Pressable
      disabled={!onTick}
      role={onTick && 'checkbox'}
      aria-checked={onTick && isTicked}
      onPress={onTick}
      style={({pressed}) => [styles.row, style, isLarge && styles.wraps, pressed && styles.pressed]}
    >
      {onTick && <ChoiceMark chosen={isTicked} multiple />}
      {children}
    </Pressable>
  );
};

const styles = StyleSheet.create({
  row: {flexDirection: 'row', alignItems: 'center', minHeight: 52},
  wraps: {flexWrap: 'wrap'},
  pressed: {opacity: 0.6},
});
