/*
 * Draws a button and a field that look like real ones but take no press and hold no state. The
 * field borrows its frame, box styles and placeholder colour from FieldFrame, so a change there
 * shows here as well.
 */
import {Image, StyleSheet, Text, View, type ImageSourcePropType} from 'react-native';

import arrowIcon from '@/Assets/Images/arrow-down-dark-icon.png';
import {box, FieldFrame, placeholderColor} from '@/components/forms/FieldFrame';
import {texts} from '@/styling/texts';
import {Colors} from '@/styling/variables';

/** Looks like a button; nothing answers to it yet, so it is none for screen readers. */
export const DrawnButton = ({children}: {children: string}) => (
  <View style={styles.button}>
    <Text style={styles.word}>{children}</Text>
  </View>
);

/**
 * Screen readers get label and text as one element, "Class: V" for the label "Class" and the text
 * "V", since FieldFrame hides its own label from them.
 */
type FieldProps = {label: string; text: string; icon?: ImageSourcePropType};

/** The same for a field with something to choose. */
export const DrawnField = ({label, text, icon = arrowIcon}: FieldProps) => (
  <FieldFrame label={label} errorId="">
    <View
      accessible
      accessibilityLabel={`${label}: ${text}`}
      style={[box.plain, box.line, styles.field]}
    >
      <Text style={styles.text}>{text}</Text>
      <Image source={icon} resizeMode="contain" style={styles.icon} />
    </View>
  </FieldFrame>
);

/**
 * `flex: 1` on the text pushes the icon to the far end.
 */
const styles = StyleSheet.create({
  button: {
    alignItems: 'center',
    justifyContent: 'center',
    minHeight: 44,
    borderRadius: 6,
    backgroundColor: Colors.primary,
  },
  word: {...texts.name, color: Colors.white},
  field: {flexDirection: 'row', alignItems: 'center', gap: 10},
  text: {...texts.body, flex: 1, color: placeholderColor},
  icon: {width: 18, height: 18},
});
