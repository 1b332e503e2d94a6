import {useEffect} from 'react';
import {ScrollView, StyleSheet, Text, View} from 'react-native';

import noTests from '@/Assets/Images/EmptyQuizHeader.png';
import {ActionHeader} from '@/components/headers/ActionHeader';
import {TabPages} from '@/components/lists/TabPages';
import {BodyState} from '@/components/states/BodyState';
import {ListBody} from '@/components/states/ListBody';
import {useLoad} from '@/components/states/useLoad';
import {useReloadIfOld} from '@/components/states/useReloadIfOld';
import type {QuizResult} from '@/contract/quiz';
import type {ScreenProps} from '@/navigation/params';
import {useAppDispatch} from '@/Store/hooks';
import {useStudent} from '@/Store/people';
import {quiz} from '@/Store/slices/quiz';
import {texts} from '@/styling/texts';
import {Colors} from '@/styling/variables';

import {fetchQuizResult} from '../quizService';
import {QuestionReportCard} from './QuestionReportCard';
import {QuizReportCard} from './QuizReportCard';
import {ResultCountCard} from './ResultCountCard';

const unpublished = 'Result is not publish yet';

/** Some servers answer for a test without a result, too. */
const hasResult = ({total_quiz_marks_obtain, chapter_question_array}: QuizResult) =>
  Boolean(Number(total_quiz_marks_obtain) || chapter_question_array?.[0]?.question_content);

const noResult = {
  imgSource: noTests,
  heading: 'There is no result for now!',
  subheading: 'Round back in sometime to find it here.',
};

/** What came of a test. */
export default function QuizResultScreen({navigation, route}: ScreenProps<'QuizResultScreen'>) {
  const {quizId = ''} = route.params ?? {};
  const dispatch = useAppDispatch();
  const student = useStudent();
  const {data, ...load} = useLoad(
    () => fetchQuizResult(student.studentid, quizId),
    [quizId],
    reply => dispatch(quiz.actions.setQuizResult(reply?.data ?? {})),
  );
  useReloadIfOld(load.reload);
  const refusal = load.failure?.body?.message ?? '';
  useEffect(() => {
    dispatch(quiz.actions.setQuizErrorMessage(refusal));
    return () => void dispatch(quiz.actions.setQuizErrorMessage(''));
  }, [dispatch, refusal]);
  const result = data?.data;

  const drawBody = () => {
    if (!load.busy && refusal.includes(unpublished)) {
      return <Text style={[texts.heading, styles.message]}>{refusal}</Text>;
    }
    if (!result || !hasResult(result)) {
      return <BodyState {...load} empty={noResult} />;
    }
    return (
      <TabPages tabs={['Test Report', 'Question wise Report']}>
        <ScrollView contentContainerStyle={styles.report}>
          <QuizReportCard result={result} student={student.studentname ?? ''} />
          <ResultCountCard result={result} />
        </ScrollView>
        <ListBody
          rows={result.chapter_question_array}
          keyExtractor={question => String(question.id)}
          renderRow={question => <QuestionReportCard question={question} />}
          contentContainerStyle={styles.questions}
          empty={noResult}
        />
      </TabPages>
    );
  };
  return (
    <View style={styles.page}>
      <ActionHeader heading="Quiz Result" navigation={navigation} />
      {drawBody()}
    </View>
  );
}

const styles = StyleSheet.create({
  page: {flex: 1, backgroundColor: Colors.white},
  report: {padding: 16, gap: 16},
  questions: {paddingBottom: 16},
  message: {margin: 'auto', padding: 30, textAlign: 'center'},
});
