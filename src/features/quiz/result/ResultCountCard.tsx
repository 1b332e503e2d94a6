import {Image, StyleSheet, Text, View} from 'react-native';

import questionIcon from '@/Assets/Images/question-theme-icon.png';
import type {QuizResult} from '@/contract/quiz';
import {mostGrowth} from '@/styling/responsive';
import {texts} from '@/styling/texts';
import {Colors} from '@/styling/variables';

/** How many questions the test had, and how many were answered. */
export const ResultCountCard = ({result}: {result: QuizResult}) => {
  const counts = [
    ['Total Questions', result.total_questions, Colors.primary],
    ['Answered', result.total_answered, Colors.themeSuccess],
    ['Not Answered', result.total_not_answered, Colors.error],
  ] as const;
  return (
    <View style={styles.card}>
      <Image source={questionIcon} style={styles.corner} />
      <Text accessibilityRole="header" style={texts.heading}>
        Total Questions
      </Text>
      <View style={styles.row}>
        {counts.map(([name, count, color]) => (
          <View key={name} accessible style={styles.column}>
            <Text style={texts.figure}>{count ?? 0}</Text>
            <Text maxFontSizeMultiplier={mostGrowth} style={styles.name}>
              {name}
            </Text>
            <View style={[styles.bar, {backgroundColor: color}]} />
          </View>
        ))}
      </View>
    </View>
  );
};

const styles = StyleSheet.create({
  card: {
    overflow: 'hidden',
    padding: 16,
    borderWidth: 1,
    borderRadius: 12,
    borderColor: Colors.line,
    backgroundColor: Colors.white,
  },
  corner: {position: 'absolute', top: -18, right: -18, width: 90, height: 90, opacity: 0.15},
  row: {flexDirection: 'row', marginTop: 16},
  column: {flex: 1, alignItems: 'center', gap: 4},
  name: {...texts.fact, flexGrow: 1, textAlign: 'center'},
  bar: {width: 36, height: 4, borderRadius: 2},
});
