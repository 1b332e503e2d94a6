/*
 * Frames a question-by-question paper in all its phases: loading, answering, saving, closed and
 * submitted. Header, bar and body form the lower layer, while the summary, the review sheet and
 * the submitted notice are drawn after it and so lie on top. Which of them shows follows from the
 * run's state, and each tap goes back to the run as a save or a sheet change. Counts and duration
 * come from the store.
 */
import type {ReactNode} from 'react';
import {StyleSheet, View} from 'react-native';

import {BusyView} from '@/components/states/BusyView';
import {useAppSelector} from '@/Store/hooks';
import {Colors} from '@/styling/variables';

import {ClosedPaper} from '../run/ClosedPaper';
import {PaperHeader} from '../run/PaperHeader';
import {countOf, Status} from '../run/paperRules';
import {QuizSummaryModal} from '../run/QuizSummaryModal';
import {QuizTimer} from '../run/QuizTimer';
import {setRootTime} from '../run/rootTime';
import {QuizSubmittedModal} from './QuizSubmittedModal';
import type {useQuizEngine} from './useQuizEngine';

/**
 * Takes the engine's whole result, so a screen can spread it and add just its own parts.
 */
type Props = ReturnType<typeof useQuizEngine> & {
  /** between the header and the question, also while an answer is saved */
  bar?: ReactNode;
  /** the sheet of all questions */
  review: ReactNode;
  /** the shown question */
  children: ReactNode;
};

/** The page of a paper that is taken question by question, in all its states. */
export const PaperPage = ({run, state, paper, goHome, bar, review, children}: Props) => {
  const duration = useAppSelector(({quiz}) => quiz.quizDuration);
  const statuses = useAppSelector(({quiz}) => quiz.quizQuestionStatus);
  const {isSaving, isClosed, isSubmitted, sheet} = state;
  // Sections stay empty until the paper has come, so their number tells "Loading" from "Saving
  // Answer".
  const isStarted = state.sections.length > 0;
  // Android would read out the question beneath, and take an answer to it.
  const isCovered = sheet === 'review' || isSubmitted;

  const drawBody = () => {
    // Closed is checked first, since a retry also sets isSaving: the closed page then stays and
    // shows itself busy instead of giving way to the saving view.
    if (isClosed) {
      return <ClosedPaper end={state} isBusy={isSaving} onRetry={() => void run.tryAgain()} />;
    }
    // The question is unmounted during a save, so nothing can be typed into it meanwhile and any
    // local state below it starts afresh.
    return isStarted && !isSaving ? (
      children
    ) : (
      <BusyView title={isStarted ? 'Saving Answer' : 'Loading'} />
    );
  };

  // The timer mounts only once sections exist; the run stores the duration before it sets them, so
  // the timer starts with this paper's value. The submitted notice comes last because a review
  // sheet may still be open beneath it.
  return (
    <View style={styles.page}>
      <View
        collapsable={false}
        importantForAccessibility={isCovered ? 'no-hide-descendants' : 'auto'}
        style={styles.paper}
      >
        <PaperHeader
          title={paper.questionpapername ?? ''}
          isResting={!isStarted || isSaving || isClosed}
          onPalette={() => void run.saveCurrentAnswer({moveToReview: true})}
          onEnd={() => void run.saveCurrentAnswer({isEndquiz: true})}
        >
          {isStarted && (
            <QuizTimer
              duration={duration}
              setRootTimer={setRootTime}
              setIsTimeOver={run.timeOver}
              setIsTimeNegative={run.timeOver}
            />
          )}
        </PaperHeader>
        {!isClosed && bar}
        {drawBody()}
      </View>
      <QuizSummaryModal
        isModalVisible={sheet === 'summary'}
        toggleModal={run.closeSheet}
        answeredCount={countOf(statuses, Status.answered)}
        notAnsweredCount={countOf(statuses, Status.notAnswered)}
        reviewLaterCount={countOf(statuses, Status.later)}
        notVisitedCount={countOf(statuses, Status.notVisited)}
        onPressReviewBtn={run.reviewAfterSummary}
      />
      {sheet === 'review' && review}
      <QuizSubmittedModal
        isModalVisible={isSubmitted}
        subName={paper.questionpapername ?? ''}
        toggle={goHome}
      />
    </View>
  );
};

const styles = StyleSheet.create({
  page: {flex: 1, backgroundColor: Colors.white},
  paper: {flex: 1},
});
