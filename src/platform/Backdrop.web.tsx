import {StyleSheet, View} from 'react-native';

/** No Pressable: the pop-up would open with the focus on it, where a screen reader hears nothing. */
export const Backdrop = ({onPress}: {onPress: () => void}) => (
  <View aria-hidden testID="backdrop" {...{onClick: onPress}} style={StyleSheet.absoluteFill} />
);
