/*
 * Shows the questions of the running test as numbered tiles and leads back to the chosen one. It
 * works from the store alone, and reaches the run only through route parameters and the submit
 * function kept in the store.
 */
import {StyleSheet, View} from 'react-native';

import {LoadingModal} from '@/components/states/LoadingModal';
import type {QuizQuestion} from '@/contract/quiz';
import type {ScreenProps} from '@/navigation/params';
import {useAppSelector} from '@/Store/hooks';
import {Colors} from '@/styling/variables';

import {ReviewPage} from '../run/ReviewPage';
import {countsOf, tileColours} from './watchedLists';

/** All questions of a watched test; the test itself goes on under this page. */
export default function QuizReviewScreen({navigation}: ScreenProps<'QuizReviewScreen'>) {
  const quiz = useAppSelector(state => state.quiz);
  // The start data may be an array, which holds no paper; it is read as an empty one and gives
  // zero tiles.
  const paper = Array.isArray(quiz.quizStartData) ? {} : quiz.quizStartData;
  const questions = (paper.question_array as QuizQuestion[] | undefined) ?? [];
  const {answeredCount} = countsOf(quiz, questions);
  const isSaving = Boolean(quiz.setIsSaveAnswerLoading);
  // Position 2 is sent as `questionId` 3. Of 10 questions with 4 answered, 6 count as unattempted.
  // Finishing does nothing while the store holds no submit function.
  return (
    <View style={styles.page}>
      <ReviewPage
        numbers={questions.map(({sequnce}, position) => sequnce ?? position + 1)}
        colours={tileColours(quiz, questions)}
        onPressQuestion={position =>
          navigation.navigate(
            'QuizQuestionScreen',
            {questionId: position + 1, change: true},
            {pop: true},
          )
        }
        attempted={answeredCount}
        unattempted={questions.length - answeredCount}
        isBusy={isSaving}
        onClose={() => navigation.goBack()}
        onFinish={() => quiz.submitQuizFunc?.()}
      />
      <LoadingModal isModalVisible={isSaving} title="Saving Answer" />
    </View>
  );
}

const styles = StyleSheet.create({page: {flex: 1, backgroundColor: Colors.white}});
