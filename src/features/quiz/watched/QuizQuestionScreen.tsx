/*
 * Runs a test one question at a time and keeps the run, the store and the navigation in step. The
 * run, made once per mounted screen, holds questions, position and the closing flags; the store
 * supplies the lists behind the summary counts. Route parameters from the review page move the run
 * to a question, and the flags send the student home or bring this page to the front again.
 */
import {useEffect, useEffectEvent, useRef, useState} from 'react';
import {StyleSheet, View} from 'react-native';
import {useStore} from 'react-redux';

import {BusyView} from '@/components/states/BusyView';
import {IllustrationMessage} from '@/components/states/IllustrationMessage';
import {LoadingModal} from '@/components/states/LoadingModal';
import {messages} from '@/components/states/messages';
import {useHeldNotifications} from '@/components/states/useUnsent';
import type {ScreenProps} from '@/navigation/params';
import {useAppSelector} from '@/Store/hooks';
import type {RootState} from '@/Store/reducer';
import {Colors} from '@/styling/variables';

import {ClosedPaper} from '../run/ClosedPaper';
import {useObserved} from '../run/observable';
import {PaperHeader} from '../run/PaperHeader';
import {QuizSummaryModal} from '../run/QuizSummaryModal';
import {QuizTimer} from '../run/QuizTimer';
import {setRootTime} from '../run/rootTime';
import {useKeeping} from '../run/useKeeping';
import {goHome} from '../run/useOpening';
import {useStartedPaper} from '../run/useStartedPaper';
import {QuizQuestionPanel} from './QuizQuestionPanel';
import {useProctoring} from './useProctoring';
import {useScreenshots} from './useScreenshots';
import {countsOf} from './watchedLists';
import {openWatched} from './watchedRun';

/** A watched test, taken question by question. */
export default function QuizQuestionScreen({navigation, route}: ScreenProps<'QuizQuestionScreen'>) {
  const store = useStore<RootState>();
  const [run] = useState(() => openWatched(store));
  useKeeping(run);
  const state = useObserved(run);
  const {questions, position, isLoading, isSaving, isClosed, isSubmitted} = state;
  useHeldNotifications(!isSubmitted);
  const paper = useStartedPaper(questions !== null);
  const lists = useAppSelector(({quiz}) => quiz);
  const isSavingShown = useAppSelector(({quiz}) => Boolean(quiz.setIsSaveAnswerLoading));
  // Undefined without questions or with a position outside the list; the body then draws no panel
  // and no pictures are taken.
  const question = questions?.[position];

  const statusBar = useProctoring(Boolean(questions) && !isClosed && !isSubmitted);
  const testArea = useRef<View>(null);
  // Stricter than the condition for the proctoring above: while questions are loading the page may
  // still be held, but there is no paper to picture.
  useScreenshots(testArea, Boolean(question) && !isLoading && !isClosed && !isSubmitted);

  // Effects run in the order they are written, so at mount `enter` comes before the `goTo` below.
  useEffect(() => {
    run.enter();
    return run.leave;
  }, [run]);

  // Each tile of the review brings a new record, also for the same question.
  const {params} = route;
  // `questionId` counts from 1 and the run from 0: the third tile sends 3 and leads to `goTo(2)`.
  // A missing id leaves the position as it is.
  useEffect(() => {
    if (params?.questionId) {
      run.goTo(params.questionId - 1);
    }
  }, [run, params]);

  // An effect event reads the latest `params` without being a dependency, so a newly pressed tile
  // does not run the closing effect again. `pop` goes back to this screen instead of putting a
  // second one on top.
  const comeBack = useEffectEvent(() => {
    if (!navigation.isFocused()) {
      navigation.navigate('QuizQuestionScreen', params, {pop: true});
    }
  });
  // Submitted is asked first: with both flags set the student goes home and does not stay on the
  // closed paper.
  useEffect(() => {
    if (isSubmitted) {
      goHome(navigation);
    } else if (isClosed) {
      comeBack(); // the review page lies over what the student has to read
    }
  }, [isSubmitted, isClosed, navigation]);

  // Missing questions count as a failed load only after `isLoading` has been ruled out; asked
  // earlier, the failure message would appear during a normal load.
  const drawBody = () => {
    if (isClosed) {
      return <ClosedPaper end={state} isBusy={isSaving} onRetry={() => void run.tryAgain()} />;
    }
    if (isLoading) {
      return <BusyView />;
    }
    if (!questions) {
      return (
        <IllustrationMessage
          {...messages.failed}
          subheading={state.failure}
          btnOnPress={() => void run.load()}
        />
      );
    }
    // The key gives each position a fresh panel, so state kept inside its inputs cannot pass from
    // one question to the next.
    return (
      question && (
        <QuizQuestionPanel
          key={position}
          run={run}
          question={question}
          position={position}
          total={questions.length}
        />
      )
    );
  };

  // `collapsable={false}` keeps Android from flattening this view away, since `testArea` needs a
  // real native view to capture.
  return (
    <View style={styles.page}>
      {statusBar}
      <View ref={testArea} collapsable={false} style={styles.page}>
        <PaperHeader
          title={paper.questionpapername ?? ''}
          isResting={!questions || isLoading || isSaving || isClosed}
          onPalette={async () => {
            // The review opens only if the save reports success; otherwise the student stays on
            // the question.
            if (await run.saveForReview()) {
              navigation.navigate('QuizReviewScreen');
            }
          }}
          onEnd={() => void run.endQuiz()}
        >
          {questions && (
            <QuizTimer
              duration={state.duration}
              setRootTimer={setRootTime}
              setIsTimeOver={run.timeOver}
            />
          )}
        </PaperHeader>
        {drawBody()}
      </View>
      <LoadingModal isModalVisible={isSavingShown && !isClosed} title="Saving Answer" />
      <QuizSummaryModal
        isModalVisible={state.isSummaryOpen}
        toggleModal={run.closeSummary}
        {...countsOf(lists, questions ?? [])}
        onPressReviewBtn={() => {
          // Closed first, because this screen stays mounted under the review page and its modal
          // would otherwise remain open.
          run.closeSummary();
          navigation.navigate('QuizReviewScreen');
        }}
      />
    </View>
  );
}

const styles = StyleSheet.create({page: {flex: 1, backgroundColor: Colors.white}});
