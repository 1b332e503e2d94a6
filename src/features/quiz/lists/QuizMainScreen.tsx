/*
 * Shows a student's live and completed tests and leads to the instructions of a live one or the
 * result of a completed one. The answer of fetchQuiz goes into the store, and the lists are drawn
 * from there. Each new answer also sets off the sending of kept drafts, and if that reports
 * success the lists are loaded again. Choosing a test first writes its facts into the store, then
 * opens the instructions, which read them from there.
 */
import {useEffect, useEffectEvent, useState} from 'react';
import {StyleSheet, View} from 'react-native';
import {useStore} from 'react-redux';

import {IconButton} from '@/components/forms/IconButton';
import {ActionHeader} from '@/components/headers/ActionHeader';
import {useFeatureTitle} from '@/components/states/useFeatureTitle';
import {useLoad} from '@/components/states/useLoad';
import {useReturn} from '@/components/states/useReturn';
import type {QuizLists, QuizRecord} from '@/contract/quiz';
import type {ScreenProps} from '@/navigation/params';
import {draftEntries} from '@/Store/drafts';
import {useAppDispatch, useAppSelector} from '@/Store/hooks';
import type {RootState} from '@/Store/reducer';
import {quiz} from '@/Store/slices/quiz';
import {Colors} from '@/styling/variables';

import {completedTime} from '../quizFacts';
import {fetchQuiz} from '../quizService';
import type {AppStore} from '../run/opening';
import {QuizInstructionsModal} from './QuizInstructionsModal';
import {StartButton} from './StartButton';
import {TestCard} from './TestCard';
import {TestPages} from './TestPages';

/**
 * The part of a card that live and completed tests share; their times are read from different
 * fields. A missing question count shows as "0 Questions".
 */
const factsOf = (test: QuizRecord) => ({
  subjectName: test.subject_name,
  examTypeName: test.title,
  examTime: test.duration,
  questionCount: `${test.total_question ?? 0} Questions`,
  marks: test.total_marks,
});

/** Most students have nothing to send, and load nothing for it. */
const sendKept = async (store: AppStore, lists: QuizLists) => {
  // Without drafts the result is false, so `handInLate` doesn't reload.
  if (!(await draftEntries()).length) {
    return false;
  }
  const {sendLate} = await import('../run/late');
  return sendLate(store, lists);
};

/** The student's tests: those that can be taken and those that are over. */
export default function QuizMainScreen({navigation}: ScreenProps<'QuizMainScreen'>) {
  const store = useStore<RootState>();
  const dispatch = useAppDispatch();
  const quizData = useAppSelector(state => state.quiz.quizData);
  // The stored value can be an array, which has neither of the two lists. It counts as an empty
  // object here, and both tabs get [].
  const lists = Array.isArray(quizData) ? {} : quizData;
  const {busy, failure, data, reload} = useLoad(fetchQuiz, [], reply => {
    dispatch(quiz.actions.setQuiz(reply?.data ?? {}));
  });
  // As an effect event it sees the current navigation and store without being a dependency, so the
  // effect below runs for a new answer and not for each render.
  const handInLate = useEffectEvent(async (tests: QuizLists) => {
    // Below a running test the list stays out of its way.
    if (navigation.isFocused() && (await sendKept(store, tests))) {
      // The reload brings new data, which runs the effect once more. The round ends when
      // `sendKept` gives false, for example because no drafts are left.
      await reload({isQuiet: true});
    }
  });
  // Watches the answer and not the stored lists, so that drafts are only sent against lists the
  // server has just given.
  useEffect(() => {
    if (data?.data) {
      handInLate(data.data).catch(() => undefined); // the next list tries again
    }
  }, [data]);
  // A test may have been handed in meanwhile.
  useReturn(() => void reload({isQuiet: true}));
  // Holds the test whose instructions are open; null keeps them closed.
  const [chosen, setChosen] = useState<QuizRecord | null>(null);

  const choose = (test: QuizRecord) => {
    const {actions} = quiz;
    // The store is filled before `setChosen`, because the instructions load by this id as soon as
    // they appear. The `?? false` below matters as well: a flag missing from this test would
    // otherwise leave the one of the test chosen before.
    dispatch(actions.setQuizIdToStart(test.quizid));
    dispatch(actions.setQuizIsConsolidatedView(test.is_consolidate_view ?? false));
    dispatch(actions.setQuizIsGroupView(test.is_group_wise_quiz ?? false));
    dispatch(actions.setIsLiveProctoring(test.is_live_proctoring ?? false));
    dispatch(actions.setIsAllowedForQuiz(false)); // an approved photo belongs to one test
    setChosen(test);
  };

  // The completed tests are copied before they are turned round, since `reverse` changes the array
  // in place and this one belongs to the store.
  return (
    <View style={styles.page}>
      <ActionHeader heading={useFeatureTitle('quiz')} navigation={navigation} />
      <TestPages
        busy={busy}
        failure={failure}
        reload={reload}
        live={lists.lstLiveQuizes ?? []}
        completed={[...(lists.lstCompletedQuizes ?? [])].reverse()}
        keyOf={test => String(test.quizid)}
        noCompleted="There are no completed tests for now!"
        renderLive={(test, index) => (
          <TestCard
            {...factsOf(test)}
            index={index}
            startingTimestamp={test.quiz_start_date_time_obj}
            endingTimestamp={test.quiz_end_date_time_obj}
          >
            <StartButton record={test} onPress={() => choose(test)} />
          </TestCard>
        )}
        renderCompleted={(test, index) => (
          <TestCard
            {...factsOf(test)}
            index={index}
            startingTimestamp={completedTime(test.quiz_start_date_time)}
            endingTimestamp={completedTime(test.quiz_end_date_time)}
          >
            <IconButton
              buttonTitle="See Result"
              onPress={() => navigation.navigate('QuizResultScreen', {quizId: test.quizid})}
            />
          </TestCard>
        )}
      />
      {chosen && (
        <QuizInstructionsModal
          duration={chosen.duration}
          toggleModal={() => setChosen(null)}
          navigation={navigation}
        />
      )}
    </View>
  );
}

const styles = StyleSheet.create({page: {flex: 1, backgroundColor: Colors.white}});
