/*
 * Draws a disc with two crossed bars that calls `onPress`, and leaves its place to the caller's
 * `style`. That style comes last, so it also wins over the disc's own colours.
 */
import {Pressable, StyleSheet, View, type StyleProp, type ViewStyle} from 'react-native';

import {Reach} from '@/platform/Reach';
import {buttonColours} from '@/styling/colours';
import {Colors} from '@/styling/variables';

/** The round white cross of every pop-up. */
export const CloseButton = ({
  onPress,
  size = 35,
  style,
}: {
  onPress: () => void;
  /**
   * Sets the disc only, with half of it as the radius; the bars stay 15 long.
   */
  size?: number;
  style?: StyleProp<ViewStyle>;
}) => (
  <Pressable
    role="button"
    aria-label="Close"
    hitSlop={8}
    onPress={onPress}
    style={({pressed}) => [
      styles.disc,
      {width: size, height: size, borderRadius: size / 2},
      pressed && styles.pressed,
      style,
    ]}
  >
    <Reach by={8} />
    <View style={[styles.bar, {transform: [{rotate: '45deg'}]}]} />
    <View style={[styles.bar, {transform: [{rotate: '-45deg'}]}]} />
  </Pressable>
);

/**
 * Being absolute, both bars are centred on the same spot instead of stacking, and so they cross.
 */
const styles = StyleSheet.create({
  disc: {alignItems: 'center', justifyContent: 'center', backgroundColor: Colors.white},
  pressed: {backgroundColor: buttonColours.pale},
  bar: {position: 'absolute', width: 15, height: 2, borderRadius: 1, backgroundColor: '#5c6b7f'},
});
