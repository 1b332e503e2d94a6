import type {ReactElement} from 'react';
import {StyleSheet, Text, View} from 'react-native';

import noTests from '@/Assets/Images/EmptyQuizHeader.png';
import {ListBody} from '@/components/states/ListBody';
import type {QuizQuestion} from '@/contract/quiz';
import {texts} from '@/styling/texts';
import {Colors} from '@/styling/variables';

type TitleProps = {number: number | string; marks?: number | string; children: ReactElement};

/** A question of a paper on one page, under its number. */
export const NumberedQuestion = ({number, marks, children}: TitleProps) => (
  <View style={styles.question}>
    <View style={styles.head}>
      <Text
        accessibilityRole="header"
        style={[texts.name, styles.number]}
      >{`Question ${number}`}</Text>
      {marks !== undefined && <Text style={texts.fact}>{`(${marks} Marks)`}</Text>}
    </View>
    {children}
  </View>
);

type Props = {
  questions: readonly QuizQuestion[];
  renderQuestion: (question: QuizQuestion, position: number) => ReactElement;
  /** under the last question */
  foot: ReactElement;
};

/** All questions of a paper on one long page. */
export const PaperList = ({questions, renderQuestion, foot}: Props) =>
  questions.length ? (
    <ListBody
      rows={questions}
      keyExtractor={question => String(question.id)}
      renderRow={renderQuestion}
      ListFooterComponent={<View style={styles.foot}>{foot}</View>}
      empty={{imgSource: noTests, heading: '', subheading: ''}}
    />
  ) : (
    <View style={styles.foot}>{foot}</View>
  );

const styles = StyleSheet.create({
  question: {gap: 12, padding: 16, borderBottomWidth: 1, borderBottomColor: Colors.line},
  head: {flexDirection: 'row', alignItems: 'center', gap: 12},
  number: {flex: 1},
  foot: {gap: 16, padding: 16},
});
