import type {ReactNode} from 'react';
import {
  Image,
  Platform,
  Pressable,
  StyleSheet,
  Text,
  View,
  type ImageSourcePropType,
  type StyleProp,
  type TextProps,
  type ViewStyle,
} from 'react-native';

import {texts} from '@/styling/texts';

type Props = {
  icon: ImageSourcePropType;
  /** the text, or what `highlightWord` makes of it */
  children: ReactNode;
  size?: number;
  tintColor?: string;
  /** `texts.small` unless it says otherwise, and `texts.link` with `onPress` */
  textStyle?: TextProps['style'];
  numberOfLines?: number;
  onPress?: () => void;
  isBusy?: boolean;
  style?: StyleProp<ViewStyle>;
};

/** An icon with its text: a day, an author, a file. With `onPress` it is a link as high as a fingertip. */
export const IconText = ({
  icon,
  children,
  size = 16,
  tintColor,
  onPress,
  isBusy,
  textStyle = onPress ? texts.link : texts.small,
  numberOfLines,
  style,
}: Props) => {
  const content = (
    <>
      <Image
        source={icon}
        resizeMode="contain"
        tintColor={tintColor}
        style={{width: size, height: size}}
      />
      <Text numberOfLines={numberOfLines} style={[textStyle, styles.text]}>
        {children}
      </Text>
    </>
  );
  return onPress ? (
    <Pressable
      accessibilityRole="button"
      aria-busy={Platform.OS === 'android' ? undefined : isBusy} // there it stays "busy" for ever
      onPress={onPress}
      style={({pressed}) => [styles.row, styles.link, pressed && styles.pressed, style]}
    >
      {content}
    </Pressable>
  ) : (
    <View style={[styles.row, style]}>{content}</View>
  );
};

const styles = StyleSheet.create({
  row: {flexDirection: 'row', alignItems: 'center', flexShrink: 1, gap: 6},
  text: {flexShrink: 1},
  // taller than it looks: it takes no more of the card than its text does
  link: {alignSelf: 'flex-start', minHeight: 44, marginVertical: -8, paddingRight: 20},
  pressed: {opacity: 0.5},
});
