import type {ReactNode} from 'react';
import {StyleSheet, View} from 'react-native';

import {TextAreaField} from '@/components/forms/TextAreaField';
import {Separator} from '@/components/headers/Separator';
import type {Id} from '@/contract/common';
import type {QuizQuestion} from '@/contract/quiz';

import {ChoiceAnswer} from './ChoiceAnswer';
import {isChoice} from './paperRules';
import {QuestionFile} from './QuestionFile';
import {QuestionHtml} from './QuestionHtml';

type Props = {
  question: QuizQuestion;
  answer: Id;
  /** without it the answer is only read */
  onAnswer?: (answer: Id) => void;
  /** the last answer is on its way */
  isResting?: boolean;
  /** a written answer is given elsewhere */
  hidesText?: boolean;
  /** stands in place of the answer */
  notice?: ReactNode;
  /** the files of a written answer */
  children?: ReactNode;
};

/** A question with its file and what answers it: one of its options, or a text. */
export const QuestionBody = ({
  question,
  answer,
  onAnswer,
  isResting,
  hidesText,
  notice,
  children,
}: Props) => (
  <View style={styles.body}>
    <QuestionHtml html={question.question_content} />
    <Separator />
    <QuestionFile file={question.question_pdf} />
    {notice}
    {!notice && isChoice(question) && (
      <ChoiceAnswer
        options={question.optionlist ?? []}
        chosen={answer}
        onChoose={onAnswer}
        isResting={isResting}
      />
    )}
    {!notice && !isChoice(question) && !hidesText && (
      <TextAreaField
        placeholder="Write your answer here…"
        value={Number.isNaN(answer) ? '' : String(answer)}
        onChangeText={onAnswer}
        editable={Boolean(onAnswer)}
        caretHidden
        contextMenuHidden
        keyboardType="ascii-capable"
      />
    )}
    {!notice && children}
  </View>
);

const styles = StyleSheet.create({body: {gap: 16}});
