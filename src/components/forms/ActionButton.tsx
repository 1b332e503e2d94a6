/*
 * Draws a pressable button whose fill comes from its caller and which dims to 0.75 while it is
 * pressed; textStyle comes after the built-in title style, so it can replace font and colour.
 */
import {Pressable, StyleSheet, Text, type StyleProp, type TextStyle} from 'react-native';

import {Colors, FontFamily} from '@/styling/variables';

type Props = {
  title: string;
  bgColor?: string;
  textStyle?: StyleProp<TextStyle>;
  onPressAction?: () => void;
};

/** A coloured button sized as a share of its parent. */
export const ActionButton = ({title, bgColor, textStyle, onPressAction}: Props) => (
  <Pressable
    accessibilityRole="button"
    onPress={onPressAction}
    style={({pressed}) => [styles.button, {backgroundColor: bgColor, opacity: pressed ? 0.75 : 1}]}
  >
    <Text style={[styles.title, textStyle]}>{title}</Text>
  </Pressable>
);

/**
 * In a parent 300 high, 10% would give 30; minHeight lifts that to 44.
 */
const styles = StyleSheet.create({
  button: {
    alignSelf: 'center',
    justifyContent: 'center',
    width: '50%',
    height: '10%',
    minHeight: 44,
    marginBottom: 15,
    borderRadius: 5,
  },
  title: {textAlign: 'center', fontFamily: FontFamily.pfBold, color: Colors.black},
});
