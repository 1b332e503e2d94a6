/*
 * Draws an outlined button with a title and, if a source is given, a picture before it. The order
 * of the styles decides which wins: buttonStyle overrides the basic look, but the disabled and
 * pressed styles come after it, and the grey title comes after buttonTextStyle, so a caller's
 * colours don't cover a disabled button.
 */
import {
  Image,
  Platform,
  Pressable,
  StyleSheet,
  Text,
  type ImageSourcePropType,
  type StyleProp,
  type TextStyle,
  type ViewStyle,
} from 'react-native';

import {buttonColours} from '@/styling/colours';
import {texts} from '@/styling/texts';
import {Colors} from '@/styling/variables';

type Props = {
  buttonTitle: string;
  onPress?: () => void;
  /**
   * Pressable then ignores presses, so onPress isn't called and the pressed look doesn't appear.
   */
  disabled?: boolean;
  source?: ImageSourcePropType;
  buttonStyle?: StyleProp<ViewStyle>;
  buttonTextStyle?: StyleProp<TextStyle>;
};

/** The outlined button with a small icon: "Reply", "Forward". Beside others `minWidth: 0` lets it take less room. */
export const IconButton = ({
  buttonTitle,
  onPress,
  disabled,
  source,
  buttonStyle,
  buttonTextStyle,
}: Props) => (
  <Pressable
    accessibilityRole="button"
    disabled={disabled}
    onPress={onPress}
    style={({pressed}) => [
      styles.button,
      buttonStyle,
      disabled && styles.disabled,
      pressed && styles.pressed,
    ]}
  >
    {source && <Image source={source} resizeMode="contain" style={styles.icon} />}
    <Text style={[styles.title, buttonTextStyle, disabled && styles.greyTitle]}>{buttonTitle}</Text>
  </Pressable>
);

/**
 * The disabled border turns transparent instead of going away, so the button keeps its size. The
 * pressed opacity replaces the basic one: on iOS it goes from 0.8 to 0.6, elsewhere from 1.
 */
const styles = StyleSheet.create({
  button: {
    flexDirection: 'row',
    alignSelf: 'center',
    alignItems: 'center',
    justifyContent: 'center',
    minWidth: 150,
    minHeight: 48,
    paddingHorizontal: 10,
    borderWidth: 1,
    borderRadius: 6,
    borderColor: Colors.primary,
    backgroundColor: Colors.white,
    opacity: Platform.OS === 'ios' ? 0.8 : 1,
  },
  disabled: {borderColor: 'transparent', backgroundColor: buttonColours.disabled},
  pressed: {opacity: 0.6},
  icon: {width: 20, height: 20, marginRight: 6},
  title: {
    ...texts.name,
    flexShrink: 1,
    textAlign: 'center',
    textTransform: 'capitalize',
    color: Colors.primaryText,
  },
  greyTitle: {color: buttonColours.pale},
});
