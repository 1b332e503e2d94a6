import {
  Image,
  Pressable,
  StyleSheet,
  Text,
  type ImageSourcePropType,
  type ImageStyle,
  type StyleProp,
  type TextStyle,
  type ViewStyle,
} from 'react-native';

import {Reach} from '@/platform/Reach';
import {buttonColours} from '@/styling/colours';
import {texts} from '@/styling/texts';
import {Colors} from '@/styling/variables';

type Props = {
  buttonTitle: string;
  onPress?: () => void;
  disabled?: boolean;
  source?: ImageSourcePropType;
  buttonStyle?: StyleProp<ViewStyle>;
  /** the last word: it also covers the disabled background */
  buttonContStyle?: StyleProp<ViewStyle>;
  buttonTextStyle?: StyleProp<TextStyle>;
  btnIconStyle?: StyleProp<ImageStyle>;
};

/** The filled button: "Submit", "Apply", "Pay Now". */
export const PrimaryButton = ({buttonTitle, onPress, disabled, source, ...extra}: Props) => (
  <Pressable
    accessibilityRole="button"
    disabled={disabled}
    hitSlop={4}
    onPress={onPress}
    style={({pressed}) => [
      styles.button,
      pressed && styles.pressed,
      extra.buttonStyle,
      disabled && styles.disabled,
      extra.buttonContStyle,
    ]}
  >
    <Reach by={4} />
    {source && (
      <Image source={source} resizeMode="contain" style={[styles.icon, extra.btnIconStyle]} />
    )}
    <Text style={[styles.title, extra.buttonTextStyle]}>{buttonTitle}</Text>
  </Pressable>
);

const styles = StyleSheet.create({
  button: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
    paddingVertical: 10,
    paddingHorizontal: 25,
    borderRadius: 6,
    backgroundColor: Colors.primary,
  },
  pressed: {opacity: 0.75},
  disabled: {backgroundColor: buttonColours.disabled},
  icon: {width: 15, height: 15, marginRight: 5},
  title: {...texts.value, flexShrink: 1, textAlign: 'center', color: Colors.white},
});
