import {StyleSheet, type TextStyle} from 'react-native';

import {Colors, FontFamily, FontSize} from './variables';

const text = (face: keyof typeof FontFamily, size: keyof typeof FontSize, lineHeight: number) =>
  ({
    fontFamily: FontFamily[face],
    fontSize: FontSize[size],
    lineHeight,
    color: Colors.text,
  }) satisfies TextStyle;

const quiet = {color: Colors.quietText};

/** What the app's texts look like, by their role. A screen changes one of them only for a reason. */
export const texts = StyleSheet.create({
  /** what a page is about: the subject of an opened mail */
  title: text('pfBold', 'xLarge', 26),
  /** above a group of cards, a form's block or a pop-up's content */
  heading: text('pfBold', 'large', 24),
  /** what a card or a row is called */
  name: text('pfBold', 'xRegular', 21),
  /** to be read at length */
  body: text('sfRegular', 'xRegular', 24),
  /** under a name: the first words of a text, a class, a period */
  detail: {...text('sfRegular', 'regular', 20), ...quiet},
  /** a fact on a card: an author, a subject, a status in words */
  fact: text('sfMedium', 'regular', 20),
  /** dates, counts and remarks at the edge of a card */
  small: {...text('sfRegular', 'small', 17), ...quiet},
  /** what a value is called, above it or before it */
  label: {...text('sfRegular', 'regular', 20), ...quiet},
  value: text('pfBold', 'regular', 20),
  /** the number that a page or card is about: a percentage, an amount */
  figure: text('pfExtraBold', 'xxxLarge', 32),
  /** words to tap */
  link: {...text('pfBold', 'regular', 20), color: Colors.primaryText},
  error: {...text('sfRegular', 'regular', 20), color: Colors.errorText},
});
