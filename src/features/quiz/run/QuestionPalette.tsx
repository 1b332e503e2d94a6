import {Pressable, StyleSheet, Text, View} from 'react-native';

import type {Id} from '@/contract/common';
import {mostGrowth} from '@/styling/responsive';
import {texts} from '@/styling/texts';
import {Colors} from '@/styling/variables';

type TileProps = {questionNo: Id; colour?: string; isShown: boolean; onPress: () => void};

const QuestionPaletteTile = ({questionNo, colour, isShown, onPress}: TileProps) => (
  <Pressable
    accessibilityRole="button"
    aria-selected={isShown}
    onPress={onPress}
    style={({pressed}) => [styles.tile, isShown && styles.shown, pressed && styles.pressed]}
  >
    <Text
      numberOfLines={1}
      adjustsFontSizeToFit
      maxFontSizeMultiplier={mostGrowth}
      style={[texts.value, {color: colour}]}
    >
      {`Q ${questionNo}`}
    </Text>
  </Pressable>
);

export type PaletteProps = {
  /** what the tiles show after their "Q" */
  numbers: readonly Id[];
  colours: readonly string[];
  shown?: number;
  /** gets the question's position, which its number need not tell */
  onPressQuestion: (position: number) => void;
};

/** A tile for each question, six in a row; the shown one has a frame. */
export const QuestionPalette = ({numbers, colours, shown, onPressQuestion}: PaletteProps) => (
  <View style={styles.palette}>
    {numbers.map((number, position) => (
      <View key={position} style={styles.cell}>
        <QuestionPaletteTile
          questionNo={number}
          colour={colours[position]}
          isShown={position === shown}
          onPress={() => onPressQuestion(position)}
        />
      </View>
    ))}
  </View>
);

const styles = StyleSheet.create({
  palette: {flexDirection: 'row', flexWrap: 'wrap', marginHorizontal: -4},
  cell: {width: `${100 / 6}%`, padding: 4},
  tile: {
    height: 48,
    alignItems: 'center',
    justifyContent: 'center',
    paddingHorizontal: 2,
    borderWidth: 1,
    borderRadius: 6,
    borderColor: Colors.line,
    backgroundColor: Colors.white,
  },
  shown: {borderWidth: 2, borderColor: Colors.primary, backgroundColor: Colors.tint},
  pressed: {backgroundColor: `${Colors.primary}33`},
});
