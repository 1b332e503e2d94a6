import {Platform, StyleSheet, useWindowDimensions} from 'react-native';

import {TextInputFrame, type InputProps} from './TextInputFrame';

const [row, top] = [20, Platform.OS === 'ios' ? 15 : 20];

/**
 * A labelled text of four rows, or as many as it is told; longer ones scroll inside. Large letters get
 * fewer rows in the same room, but whole ones.
 */
export const TextAreaField = ({numberOfLines = 4, ...input}: InputProps) => {
  const {fontScale} = useWindowDimensions();
  const rows = Math.ceil(numberOfLines / fontScale) * fontScale;
  return (
    <TextInputFrame
      multiline
      numberOfLines={numberOfLines}
      {...input}
      isTight
      labelSpacing={-0.42}
      // a little less than would show the upper half of one more row
      ownStyle={[styles.area, {height: top + rows * row + 4}]}
    />
  );
};

const styles = StyleSheet.create({
  area: {
    paddingTop: top,
    paddingBottom: 0,
    paddingHorizontal: 20,
    lineHeight: row,
    textAlignVertical: 'top',
  },
});
