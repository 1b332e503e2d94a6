import {Pressable, StyleSheet, Text, type StyleProp, type ViewStyle} from 'react-native';

import {texts} from '@/styling/texts';
import {Colors} from '@/styling/variables';

type Props = {text: string; onPress: () => void; style?: StyleProp<ViewStyle>};

/** A line that leads elsewhere, as high as a fingertip without taking that room. */
export const LinkText = ({text, onPress, style}: Props) => (
  <Pressable
    accessibilityRole="link"
    onPress={onPress}
    style={({pressed}) => [styles.reach, pressed && styles.pressed, style]}
  >
    <Text style={styles.text}>{text}</Text>
  </Pressable>
);

const styles = StyleSheet.create({
  reach: {alignSelf: 'center', padding: 12, margin: -12},
  pressed: {opacity: 0.5},
  text: {...texts.value, color: Colors.secondary},
});
