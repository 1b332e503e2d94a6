import {StyleSheet, Text, View, type StyleProp, type TextStyle, type ViewStyle} from 'react-native';

import {mostGrowth} from '@/styling/responsive';
import {texts} from '@/styling/texts';
import {useLargeLetters} from '@/styling/useLargeLetters';
import {Colors} from '@/styling/variables';

type Props = {
  textLarge: string;
  borderBottomStyle?: StyleProp<ViewStyle>;
} & (
  | {isSingleCount: true; singleCountText: number; countTextStyle?: StyleProp<TextStyle>}
  | {
      isCountOutOf: true;
      scoreCount: number;
      totalScore: number;
      scoreCountStyle?: StyleProp<TextStyle>;
      totalScoreStyle?: StyleProp<TextStyle>;
    }
);

/** A number, or one out of another, over what it counts. Three stand in a row, two with large letters. */
export const QuizCountCard = (props: Props) => (
  <View style={[styles.cell, useLargeLetters() && styles.wide]}>
    <View accessible style={styles.card}>
      {'isSingleCount' in props ? (
        <Text style={[texts.figure, props.countTextStyle]}>{props.singleCountText}</Text>
      ) : (
        <Text style={[texts.figure, props.scoreCountStyle]}>
          {props.scoreCount}
          <Text style={[texts.body, props.totalScoreStyle]}>/{props.totalScore}</Text>
        </Text>
      )}
      <Text
        numberOfLines={2}
        maxFontSizeMultiplier={mostGrowth}
        style={[texts.detail, styles.label]}
      >
        {props.textLarge}
      </Text>
      <View style={[styles.bar, props.borderBottomStyle]} />
    </View>
  </View>
);

const styles = StyleSheet.create({
  cell: {width: `${100 / 3}%`, padding: 5},
  wide: {width: '50%'},
  card: {
    flex: 1,
    alignItems: 'center',
    paddingTop: 12,
    paddingHorizontal: 2,
    borderWidth: 1,
    borderRadius: 8,
    borderColor: Colors.line,
    backgroundColor: Colors.white,
  },
  label: {flexGrow: 1, marginVertical: 6, textAlign: 'center'},
  bar: {width: 36, height: 4, borderTopLeftRadius: 4, borderTopRightRadius: 4},
});
