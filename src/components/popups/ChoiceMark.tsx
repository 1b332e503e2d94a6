/*
 * Draws the mark from plain views: a ring with a dot, or with `multiple` a box with a tick. Later
 * styles win, so `box` and `chosen` each change just a part of `mark`.
 */
import {StyleSheet, View} from 'react-native';

import {Colors} from '@/styling/variables';

/** A radio mark or a tick box, drawn so that it is sharp on every phone. */
export const ChoiceMark = ({chosen, multiple}: {chosen: boolean; multiple?: boolean}) => (
  <View
    style={[
      styles.mark,
      multiple && styles.box,
      chosen && styles.chosen,
      chosen && multiple && styles.filled,
    ]}
  >
    {chosen && <View style={multiple ? styles.tick : styles.dot} />}
  </View>
);

/**
 * A radius of 9 makes the 18 wide mark round. The tick is the right and bottom border of a 5 by 10
 * view, turned by 45 degrees.
 */
const styles = StyleSheet.create({
  mark: {
    width: 18,
    height: 18,
    alignItems: 'center',
    justifyContent: 'center',
    borderWidth: 2,
    borderRadius: 9,
    borderColor: '#9aa8b8',
    backgroundColor: Colors.white,
  },
  box: {borderRadius: 4},
  chosen: {borderColor: Colors.primary},
  filled: {backgroundColor: Colors.primary},
  dot: {width: 8, height: 8, borderRadius: 4, backgroundColor: Colors.primary},
  tick: {
    width: 5,
    height: 10,
    marginTop: -3,
    borderRightWidth: 2,
    borderBottomWidth: 2,
    borderColor: Colors.white,
    transform: [{rotate: '45deg'}],
  },
});
