/*
 * Shows a question in one of two ways: with a control to answer it, or with the answer that was
 * sent. Both share the QuestionCard frame and ask kindOf for the kind of question, which then
 * picks an entry from controls or from readings. The answer being written is held by the parent
 * and replaced as a whole at each change.
 */
import type {ReactNode} from 'react';
import {StyleSheet, Text, View} from 'react-native';

import {TextAreaField} from '@/components/forms/TextAreaField';
import {ListCard} from '@/components/lists/ListCard';
import {ChoiceRow} from '@/components/popups/ChoiceList';
import type {FeedbackQuestionRecord} from '@/contract/feedback';
import {sameId} from '@/lib/sameId';
import {texts} from '@/styling/texts';
import {Colors} from '@/styling/variables';

import {kindOf, storedAnswer, withChoice, type Answer, type AnswerKind} from './answers';

type CardProps = {data: FeedbackQuestionRecord; questionNo: number; totalQuestions: number};

const QuestionCard = ({
  data,
  questionNo,
  totalQuestions,
  children,
}: CardProps & {children: ReactNode}) => (
  <ListCard
    header={<Text style={styles.number}>{`Question ${questionNo}/${totalQuestions}`}</Text>}
    headerColour={Colors.tint}
    style={styles.content}
  >
    <Text accessibilityRole="header" style={texts.name}>
      {data.question_name}
    </Text>
    {children}
  </ListCard>
);

type ControlProps = {
  question: FeedbackQuestionRecord;
  answer: Answer;
  setAnswer: (answer: Answer) => void;
};

/**
 * Each change builds a new answer with nothing chosen, so a text answer never carries choices
 * along.
 */
const textControl = ({answer, setAnswer}: ControlProps) => (
  <TextAreaField
    placeholder="Write your answer here..."
    numberOfLines={8}
    value={answer.text}
    onChangeText={text => setAnswer({text, chosen: []})}
  />
);

/**
 * Serves both choice kinds. What a press does to the answer is left to withChoice, which gets the
 * question as well; here the kind only sets the role and the look of the rows.
 */
const choiceControl = ({question, answer, setAnswer}: ControlProps) => {
  const multiple = kindOf(question) === 'several';
  return (
    <View role={multiple ? 'group' : 'radiogroup'} style={styles.choices}>
      {question.choice_array?.map(({id, name}) => (
        <ChoiceRow
          key={id}
          name={name}
          multiple={multiple}
          chosen={answer.chosen.some(one => sameId(one, id))}
          onPress={() => setAnswer(withChoice(question, answer, id))}
        />
      ))}
    </View>
  );
};

/** What takes an answer. */
const controls: Record<AnswerKind, (props: ControlProps) => ReactNode> = {
  text: textControl,
  one: choiceControl,
  several: choiceControl,
};

/**
 * The names follow the order of choice_array, not the order of choosing, and are joined by commas.
 * A question without choices gives an empty string.
 */
const namesOf = (question: FeedbackQuestionRecord) => {
  const {chosen} = storedAnswer(question);
  return (question.choice_array ?? [])
    .filter(({id}) => chosen.includes(id))
    .map(({name}) => name)
    .join(', ');
};

/** What a given answer reads like. */
const readings: Record<AnswerKind, (question: FeedbackQuestionRecord) => string> = {
  text: question => storedAnswer(question).text,
  one: namesOf,
  several: namesOf,
};

/** A question to be answered. */
export const FeedbackQuestionCard = ({
  answer,
  setAnswer,
  ...card
}: CardProps & Omit<ControlProps, 'question'>) => {
  // Without a known kind there is no control to offer, so the card shows the question alone.
  const kind = kindOf(card.data);
  return (
    <QuestionCard {...card}>
      {kind && (
        <>
          <Text style={texts.label}>Your Answer</Text>
          {controls[kind]({question: card.data, answer, setAnswer})}
        </>
      )}
    </QuestionCard>
  );
};

/** A question with the answer that was sent. */
export const SubmittedAnswerCard = (card: CardProps) => {
  const kind = kindOf(card.data);
  // For an unknown kind the raw answer is shown as text, with null or undefined becoming an empty
  // string.
  const answer = kind ? readings[kind](card.data) : String(card.data.answer ?? '');
  // "Not answered" appears only if the raw answer is empty too. If there is one but its reading
  // comes out empty, the line stays blank, as the question was in fact answered.
  return (
    <QuestionCard {...card}>
      <View>
        <Text style={texts.label}>Your Answer</Text>
        <Text selectable style={answer ? texts.body : texts.detail}>
          {answer || (card.data.answer ? '' : 'Not answered')}
        </Text>
      </View>
    </QuestionCard>
  );
};

const styles = StyleSheet.create({
  number: {...texts.value, textTransform: 'uppercase'},
  content: {gap: 12},
  choices: {gap: 8},
});
