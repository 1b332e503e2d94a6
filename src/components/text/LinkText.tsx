import {
  Pressable,
  StyleSheet,
  Text,
  type PressableProps,
  type StyleProp,
  type TextStyle,
  type ViewStyle,
} from 'react-native';

import {texts} from '@/styling/texts';

type Props = Pick<PressableProps, 'role' | 'aria-expanded' | 'aria-label'> & {
  text: string;
  onPress: () => void;
  style?: StyleProp<ViewStyle>;
  textStyle?: StyleProp<TextStyle>;
};

/**
 * Words to tap, as high as a fingertip without taking that room. The view around them is what is
 * tapped: after scrolling, VoiceOver would miss a text.
 */
export const LinkText = ({text, onPress, style, textStyle, role = 'link', ...more}: Props) => (
  <Pressable
    role={role}
    {...more}
    onPress={onPress}
    style={({pressed}) => [styles.reach, pressed && styles.pressed, style]}
  >
    <Text style={[texts.link, textStyle]}>{text}</Text>
  </Pressable>
);

const styles = StyleSheet.create({
  reach: {alignSelf: 'center', padding: 12, margin: -12},
  pressed: {opacity: 0.5},
});
