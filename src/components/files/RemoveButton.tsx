import {Pressable, StyleSheet, View} from 'react-native';

import {Reach} from '@/platform/Reach';
import {Colors} from '@/styling/variables';

/** The red cross at a file's corner. */
export const RemoveButton = ({name, onPress}: {name: string; onPress?: () => void}) => (
  <Pressable
    accessibilityRole="button"
    accessibilityLabel={`Remove ${name}`}
    hitSlop={10}
    onPress={onPress}
    style={({pressed}) => [styles.button, pressed && styles.pressed]}
  >
    <Reach by={10} />
    <View style={[styles.bar, {transform: [{rotate: '45deg'}]}]} />
    <View style={[styles.bar, {transform: [{rotate: '-45deg'}]}]} />
  </Pressable>
);

const styles = StyleSheet.create({
  button: {
    position: 'absolute',
    top: 0,
    right: 0,
    width: 24,
    height: 24,
    borderRadius: 12,
    alignItems: 'center',
    justifyContent: 'center',
    borderWidth: 2,
    borderColor: Colors.white,
    backgroundColor: Colors.error,
  },
  pressed: {backgroundColor: '#B91414'},
  bar: {position: 'absolute', width: 10, height: 2, borderRadius: 1, backgroundColor: Colors.white},
});
