import {Platform, StyleSheet} from 'react-native';

import {TextInputFrame, type InputProps} from './TextInputFrame';

const [row, top] = [20, Platform.OS === 'ios' ? 15 : 20];

/** A labelled text of eight rows, or as many as it is told; longer ones scroll inside. */
export const TextAreaField = ({numberOfLines = 8, ...input}: InputProps) => (
  <TextInputFrame
    multiline
    numberOfLines={numberOfLines}
    {...input}
    isTight
    labelSpacing={-0.42}
    // a little less than would show the upper half of one more row
    ownStyle={[styles.area, {height: top + numberOfLines * row + 4}]}
  />
);

const styles = StyleSheet.create({
  area: {
    paddingTop: top,
    paddingBottom: 0,
    paddingHorizontal: 20,
    lineHeight: row,
    textAlignVertical: 'top',
  },
});
