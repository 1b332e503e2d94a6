import {StyleSheet, Text, View} from 'react-native';

import {texts} from '@/styling/texts';
import {Colors, FontFamily} from '@/styling/variables';

/** One entry of a screen's table from status to colours. */
export type ChipColours = {color: string; backgroundColor?: string; borderColor?: string};

type Props = {
  text: string;
  /** the entry of the screen's table; a status outside the table is plain text */
  colours?: ChipColours;
  width?: number;
};

/** A status as a coloured pill: at the left of a column, in the middle of a row. */
export const StatusChip = ({text, colours, width}: Props) => (
  <View>
    <View
      style={[
        styles.chip,
        {
          width,
          backgroundColor: colours?.backgroundColor,
          borderColor: colours?.borderColor ?? 'transparent',
        },
      ]}
    >
      <Text numberOfLines={1} style={[styles.text, {color: colours?.color ?? Colors.text}]}>
        {text}
      </Text>
    </View>
  </View>
);

const styles = StyleSheet.create({
  chip: {
    alignSelf: 'flex-start',
    alignItems: 'center',
    justifyContent: 'center',
    minHeight: 26,
    paddingHorizontal: 12,
    borderWidth: 1,
    borderRadius: 20,
  },
  text: {...texts.small, fontFamily: FontFamily.sfMedium},
});
