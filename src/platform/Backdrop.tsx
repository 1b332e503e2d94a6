import {Pressable, StyleSheet} from 'react-native';

/** What lies around a pop-up: a finger closes by it, screen readers and keyboards pass it by. */
export const Backdrop = ({onPress}: {onPress: () => void}) => (
  <Pressable
    accessible={false}
    focusable={false}
    aria-hidden
    testID="backdrop"
    onPress={onPress}
    style={StyleSheet.absoluteFill}
  />
);
