import {Platform, StyleSheet} from 'react-native';

import {TextInputFrame, type InputProps} from './TextInputFrame';

/** A labelled text of eight rows; longer ones scroll inside. */
export const TextAreaField = (input: InputProps) => (
  <TextInputFrame
    multiline
    numberOfLines={8}
    {...input}
    isTight
    labelSpacing={-0.42}
    ownStyle={styles.area}
  />
);

const [row, top] = [20, Platform.OS === 'ios' ? 15 : 20];

const styles = StyleSheet.create({
  area: {
    // a little less than would show the upper half of a ninth row
    height: top + 8 * row + 4,
    paddingTop: top,
    paddingBottom: 0,
    paddingHorizontal: 20,
    lineHeight: row,
    textAlignVertical: 'top',
  },
});
