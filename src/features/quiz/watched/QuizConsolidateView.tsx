/*
 * Shows the questions of a test together on one page, collects photos of the answers and hands
 * them in. A run object made at the first render holds the state: the page observes it and calls
 * its methods, so loading, photos and ending go into the run and come back as new state. Loading
 * starts at mount, the run is left at unmount, and a submitted paper sends the student home.
 */
import {useEffect, useState} from 'react';
import {ActivityIndicator, StyleSheet, View} from 'react-native';
import {useStore} from 'react-redux';

import {AttachmentUploadGrid} from '@/components/files/AttachmentUploadGrid';
import {PrimaryButton} from '@/components/forms/PrimaryButton';
import {BusyView} from '@/components/states/BusyView';
import {IllustrationMessage} from '@/components/states/IllustrationMessage';
import {messages} from '@/components/states/messages';
import {useHeldNotifications} from '@/components/states/useUnsent';
import type {ScreenProps} from '@/navigation/params';
import type {RootState} from '@/Store/reducer';
import {Colors} from '@/styling/variables';

import {ClosedPaper} from '../run/ClosedPaper';
import {useObserved} from '../run/observable';
import {PaperHeader} from '../run/PaperHeader';
import {isChoice} from '../run/paperRules';
import {QuestionBody} from '../run/QuestionBody';
import {QuizTimer} from '../run/QuizTimer';
import {goHome} from '../run/useOpening';
import {useStartedPaper} from '../run/useStartedPaper';
import {NumberedQuestion, PaperList} from '../sheets/PaperList';
import {useProctoring} from './useProctoring';
import {openWatchedSheets} from './watchedSheetsRun';

/** A watched test on one page: the answers are written on paper and handed in as photos. */
export default function QuizConsolidateView({navigation}: ScreenProps<'QuizConsolidateView'>) {
  const store = useStore<RootState>();
  // Passed as a function, so it runs only for the first render; later renders keep the same run
  // with its questions and files.
  const [run] = useState(() => openWatchedSheets(store));
  const {questions, files, duration, failure, ...end} = useObserved(run);
  useHeldNotifications(!end.isSubmitted);
  const paper = useStartedPaper(questions !== null);
  const isRunning = questions !== null && !end.isClosed && !end.isSubmitted;
  const statusBar = useProctoring(isRunning);

  useEffect(() => {
    void run.load();
    // Handed to React as the cleanup, without its object, so `leave` has to work without `this`.
    return run.leave;
  }, [run]);
  useEffect(() => {
    if (end.isSubmitted) {
      goHome(navigation);
    }
  }, [end.isSubmitted, navigation]);

  // The order matters. A closed paper hides everything else, and the failure is asked before the
  // missing questions: after a failed load with `questions` still null, the other order would show
  // the busy view and no way to try again.
  const drawBody = () => {
    if (end.isClosed) {
      return <ClosedPaper end={end} isBusy={end.isEnding} onRetry={() => void run.tryAgain()} />;
    }
    if (failure) {
      return (
        <IllustrationMessage
          {...messages.failed}
          subheading={failure}
          btnOnPress={() => void run.load()}
        />
      );
    }
    if (!questions) {
      return <BusyView />;
    }
    // A question without its own number takes its place in the list, so position 0 shows as 1. The
    // answer is fixed to empty and no `onAnswer` is given, because nothing is answered here except
    // through the photos.
    return (
      <PaperList
        questions={questions}
        renderQuestion={(question, position) => (
          <NumberedQuestion number={question.sequnce ?? position + 1}>
            <QuestionBody
              question={question}
              answer=""
              takes={isChoice(question) ? 'choice' : 'nothing'}
            />
          </NumberedQuestion>
        )}
        foot={<AttachmentUploadGrid uploadFiles={files} setUploadFiles={run.setFiles} />}
      />
    );
  };

  // The foot of the page has three states while the paper runs: a spinner during the ending, the
  // submit button once there is at least one file, and nothing without files. The header can end
  // the paper in that last case too.
  return (
    <View style={styles.page}>
      {statusBar}
      <PaperHeader
        title={paper.questionpapername ?? ''}
        isResting={!isRunning || end.isEnding}
        onEnd={() => void run.finish()}
      >
        {questions && <QuizTimer duration={duration} setIsTimeOver={run.timeOver} />}
      </PaperHeader>
      <View style={styles.page}>{drawBody()}</View>
      {isRunning && end.isEnding && (
        <View style={styles.ending}>
          <ActivityIndicator color={Colors.white} accessibilityLabel="Submitting" />
        </View>
      )}
      {isRunning && !end.isEnding && files.length > 0 && (
        <PrimaryButton
          buttonTitle="Submit Quiz"
          onPress={() => void run.finish()}
          buttonStyle={styles.submit}
        />
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  page: {flex: 1, backgroundColor: Colors.white},
  submit: {minHeight: 54, borderRadius: 0},
  ending: {minHeight: 54, justifyContent: 'center', backgroundColor: Colors.primary},
});
