import {StyleSheet, Text, View, type StyleProp, type TextStyle, type ViewStyle} from 'react-native';

import {texts} from '@/styling/texts';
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

/** A number, or one out of another, over what it counts. */
export const QuizCountCard = (props: Props) => (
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
      maxFontSizeMultiplier={1.15} // the longest word fills the card
      style={[texts.detail, styles.label]}
    >
      {props.textLarge}
    </Text>
    <View style={[styles.bar, props.borderBottomStyle]} />
  </View>
);

const styles = StyleSheet.create({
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
