/*
 * Draws a small outlined button with an icon and a word, whose sizes the caller may change; it
 * keeps no state and only asks for the filter to be opened.
 */
import {Image, Pressable, StyleSheet, Text} from 'react-native';

import filterIcon from '@/Assets/Images/CommonIcon/filter.png';
import {Reach} from '@/platform/Reach';
import {StatusPalette} from '@/styling/statusColours';
import {FontFamily} from '@/styling/variables';

type Props = {
  viewHeight?: number;
  iconHeight?: number;
  iconWidth?: number;
  fontSize?: number;
  filterText?: string;
  /**
   * Gets true at every press, never false, so a state setter fits here; closing is the caller's
   * part.
   */
  onPress?: (isOpen: true) => void;
};

/** The small "Filter" button above a list. */
export const FilterButtonView = ({
  viewHeight = 40,
  iconHeight = 12,
  iconWidth = 12,
  fontSize = 12,
  filterText = 'Filter',
  onPress,
}: Props) => (
  <Pressable
    accessibilityRole="button"
    hitSlop={4}
    onPress={() => onPress?.(true)}
    style={({pressed}) => [styles.button, {height: viewHeight, opacity: pressed ? 0.6 : 1}]}
  >
    <Reach by={4} />
    <Image
      source={filterIcon}
      resizeMode="contain"
      style={{width: iconWidth, height: iconHeight, marginLeft: 10}}
    />
    <Text style={[styles.text, {fontSize}]}>{filterText}</Text>
  </Pressable>
);

/**
 * The margin of 5 leaves room for the 4 of hitSlop. In the two hex colours the last two digits are
 * the opacity: 33 is a fifth, 19 about a tenth.
 */
const styles = StyleSheet.create({
  button: {
    flexDirection: 'row',
    alignItems: 'center',
    margin: 5,
    borderWidth: 1,
    borderRadius: 5,
    borderColor: '#1C497E33',
    backgroundColor: '#19488019',
  },
  text: {
    marginHorizontal: 10,
    fontFamily: FontFamily.pfBold,
    lineHeight: 16,
    color: StatusPalette.value_color,
  },
});
