import type {ReactNode} from 'react';
import {StyleSheet, View} from 'react-native';

import {TextAreaField} from '@/components/forms/TextAreaField';
import {Separator} from '@/components/headers/Separator';
import type {Id} from '@/contract/common';
import type {QuizQuestion} from '@/contract/quiz';

import {ChoiceAnswer} from './ChoiceAnswer';
import {PaperHtml} from './PaperHtml';
import {isChoice} from './paperRules';
import {QuestionFile} from './QuestionFile';

type Props = {
  question: QuizQuestion;
  answer: Id;
  /** without it the answer is only read */
  onAnswer?: (answer: Id) => void;
  /** the last answer is on its way */
  isResting?: boolean;
  /** what answers the question; its type says so where nobody else does */
  takes?: 'choice' | 'text' | 'nothing';
  /** one types as anywhere else: iPhones offer no Hindi with the keyboard of the ordinary papers */
  typesFreely?: boolean;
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
  takes = isChoice(question) ? 'choice' : 'text',
  typesFreely = false,
  notice,
  children,
}: Props) => (
  <View style={styles.body}>
    <PaperHtml html={question.question_content} isOnlyRead={!onAnswer} />
    {takes !== 'nothing' && <Separator />}
    <QuestionFile file={question.question_pdf} />
    {notice}
    {!notice && takes === 'choice' && (
      <ChoiceAnswer
        options={question.optionlist}
        chosen={answer}
        onChoose={onAnswer}
        isResting={isResting}
      />
    )}
    {!notice && takes === 'text' && (
      <TextAreaField
        placeholder="Write your answer here…"
        numberOfLines={8}
        value={Number.isNaN(answer) ? '' : String(answer)}
        onChangeText={onAnswer}
        editable={Boolean(onAnswer)}
        caretHidden={!typesFreely}
        contextMenuHidden={!typesFreely}
        keyboardType={typesFreely ? 'default' : 'ascii-capable'}
      />
    )}
    {!notice && children}
  </View>
);

const styles = StyleSheet.create({body: {gap: 16}});
