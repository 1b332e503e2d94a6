import {StyleSheet, Text, View} from 'react-native';

import {ListCard} from '@/components/lists/ListCard';
import {HtmlBody} from '@/components/text/HtmlBody';
import type {QuizQuestion} from '@/contract/quiz';
import {sameId} from '@/lib/sameId';
import {texts} from '@/styling/texts';
import {Colors} from '@/styling/variables';

import {MarksTag} from '../MarksTag';

/** What stands after "Ans.": the student's own words are plain text, all else is the school's HTML. */
export const answerOf = (question: QuizQuestion): {text: string} | {html: string} => {
  const {questiontypeid, optionlist, studentQuizQuestionAnswer: answer} = question;
  if (sameId(questiontypeid, 2)) {
    const chosen = parseInt(String(answer?.optionids), 10);
    const option = optionlist?.find(({id}) => Number(id) === chosen);
    return {html: option?.option_value || 'NA'};
  }
  return answer?.option_contents
    ? {text: String(answer.option_contents)}
    : {html: question.solution_content || 'NA'};
};

/** A question of the result with what the student chose or wrote. */
export const QuestionReportCard = ({question}: {question: QuizQuestion}) => {
  const answer = answerOf(question);
  return (
    <ListCard
      style={styles.card}
      header={
        <>
          <Text
            accessibilityRole="header"
            style={[texts.name, styles.title]}
          >{`Question ${question.sequnce ?? '-'}`}</Text>
          <MarksTag>{`${question.marks ?? 0} Marks`}</MarksTag>
        </>
      }
    >
      <HtmlBody html={question.question_content} />
      <View style={styles.answer}>
        <Text style={[texts.name, styles.ans]}>Ans.</Text>
        {'text' in answer ? (
          <Text selectable style={[texts.body, styles.given]}>
            {answer.text}
          </Text>
        ) : (
          <HtmlBody html={answer.html} style={styles.given} />
        )}
      </View>
    </ListCard>
  );
};

const styles = StyleSheet.create({
  card: {gap: 12},
  title: {textTransform: 'uppercase'},
  answer: {
    flexDirection: 'row',
    gap: 10,
    paddingTop: 12,
    borderTopWidth: 1,
    borderTopColor: Colors.line,
  },
  ans: {lineHeight: texts.body.lineHeight, color: Colors.successText},
  given: {flex: 1},
});
