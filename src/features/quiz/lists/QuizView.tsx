/*
 * Shows a teacher the live and completed tests, without buttons to start them or see results. One
 * request brings both lists. They go into the store and are drawn from there, and a list missing
 * from the answer becomes an empty one, so older tests don't stay behind.
 */
import {StyleSheet, View} from 'react-native';

import {BlueHeader} from '@/components/headers/BlueHeader';
import {useLoad} from '@/components/states/useLoad';
import type {StaffQuizRecord} from '@/contract/quiz';
import type {ScreenProps} from '@/navigation/params';
import {useAppDispatch, useAppSelector} from '@/Store/hooks';
import {quiz} from '@/Store/slices/quiz';
import {Colors} from '@/styling/variables';

import {fetchQuizList} from '../quizService';
import {TestCard} from './TestCard';
import {noLive, TestPages} from './TestPages';

/**
 * Date and time come in separate fields and are joined with a space. A missing part becomes '', so
 * a test with neither gives a single space and not an empty text.
 */
const renderTest = (test: StaffQuizRecord, index: number) => (
  <TestCard
    index={index}
    subjectName={test.name}
    examTypeName={test.title}
    startingTimestamp={`${test.exam_date ?? ''} ${test.starttime ?? ''}`}
    endingTimestamp={`${test.exam_date ?? ''} ${test.endtime ?? ''}`}
    examTime={test.exam_time}
    questionCount={`${test.total_question ?? 0} Questions`}
    marks={test.total_marks}
  />
);

/** The tests of the signed-in teacher. */
export default function QuizView({navigation}: ScreenProps<'QuizView'>) {
  const dispatch = useAppDispatch();
  const live = useAppSelector(state => state.quiz.teacherQuizData);
  const completed = useAppSelector(state => state.quiz.teacherCompleteQuizData);
  const {busy, failure, reload} = useLoad(fetchQuizList, [], reply => {
    dispatch(quiz.actions.setTeacherQuiz(reply?.listAllQuizes ?? []));
    dispatch(quiz.actions.setTeacherCompleteQuiz(reply?.listCompletedQuizes ?? []));
  });
  // Both tabs share one way to draw a test, and the same message when they are empty.
  return (
    <View style={styles.page}>
      <BlueHeader heading="Quiz" navigation={navigation} />
      <TestPages
        busy={busy}
        failure={failure}
        reload={reload}
        live={live}
        completed={completed}
        keyOf={test => String(test.id)}
        noCompleted={noLive}
        renderLive={renderTest}
        renderCompleted={renderTest}
      />
    </View>
  );
}

const styles = StyleSheet.create({page: {flex: 1, backgroundColor: Colors.white}});
