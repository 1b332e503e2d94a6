import {useEffect, useState, useSyncExternalStore} from 'react';
import {ActivityIndicator, StyleSheet, Text, View} from 'react-native';
import {useStore} from 'react-redux';

import {SlotFiles} from '@/components/files/SlotFiles';
import {PrimaryButton} from '@/components/forms/PrimaryButton';
import {BusyView} from '@/components/states/BusyView';
import {LoadingModal} from '@/components/states/LoadingModal';
import {useHeldNotifications} from '@/components/states/useUnsent';
import type {QuizQuestion} from '@/contract/quiz';
import type {ScreenProps} from '@/navigation/params';
import {useAppSelector} from '@/Store/hooks';
import type {RootState} from '@/Store/reducer';
import {texts} from '@/styling/texts';
import {Colors} from '@/styling/variables';

import {ClosedPaper} from '../run/ClosedPaper';
import {useObserved} from '../run/observable';
import {PaperHeader} from '../run/PaperHeader';
import {isChoice} from '../run/paperRules';
import {QuestionBody} from '../run/QuestionBody';
import {QuizTimer} from '../run/QuizTimer';
import {goHome, useOpening} from '../run/useOpening';
import {useStartedPaper} from '../run/useStartedPaper';
import {NumberedQuestion, PaperList} from './PaperList';
import {mostSheets, openSheets, type SheetsRun} from './sheetsRun';

/** Stands under what the school lacks. */
const NotSentYet = ({onRetry, disabled}: {onRetry: () => void; disabled?: boolean}) => (
  <View style={styles.unsent}>
    <Text style={[texts.error, styles.notice]}>Not sent yet</Text>
    <PrimaryButton buttonTitle="Try Again" disabled={disabled} onPress={onRetry} />
  </View>
);

type QuestionProps = {
  run: SheetsRun;
  question: QuizQuestion;
  position: number;
  hidesMarks?: boolean;
};

/** Watches its own answer alone: a tap renders no other question. */
const Question = ({run, question, position, hidesMarks}: QuestionProps) => {
  const answer = useAppSelector(({quiz}) => quiz.quizAnswerData[position] ?? '');
  const {subscribe, read, choose} = run.choices;
  const isSaving = useSyncExternalStore(subscribe, () => read().saving.includes(question.id));
  const isUnsent = useSyncExternalStore(subscribe, () => read().unsent.includes(question.id));
  return (
    <NumberedQuestion number={position + 1} marks={hidesMarks ? undefined : question.marks}>
      <QuestionBody
        question={question}
        answer={answer}
        onAnswer={option => void choose(question, position, option)}
        isResting={isSaving}
        takes={isChoice(question) ? 'choice' : 'nothing'}
      >
        {isUnsent && (
          <NotSentYet disabled={isSaving} onRetry={() => void choose(question, position, answer)} />
        )}
      </QuestionBody>
    </NumberedQuestion>
  );
};

/** A test on one page, whose written answers are handed in as photos of the sheets. */
export default function ConsolidateQuizView({navigation}: ScreenProps<'ConsolidateQuizView'>) {
  const store = useStore<RootState>();
  const [run] = useState(() => openSheets(store));
  useOpening(run, navigation, 3000);
  const state = useObserved(run);
  const {questions, unsent, isClosed, isEnding, isSubmitted} = state;
  useHeldNotifications(!isSubmitted);
  const paper = useStartedPaper(questions !== null);
  const duration = useAppSelector(({quiz}) => quiz.quizDuration);
  const sheets = useAppSelector(({quiz}) => quiz.quizAttachmentJson);
  const isProcessing = useAppSelector(({quiz}) => quiz.isQuizStartLoading);

  useEffect(() => {
    if (isSubmitted) {
      goHome(navigation);
    }
  }, [isSubmitted, navigation]);

  const foot = (
    <>
      <SlotFiles
        slots={sheets}
        max={mostSheets}
        hidesFullBox
        takesDocuments={paper.all_type_attachment_in_mobile}
        onFill={filled => void run.setSheets(filled)}
        onRemove={slot => void run.removeSheet(slot)}
        noteOf={slot =>
          unsent.includes(slot) && <NotSentYet onRetry={() => void run.sendAgain(slot)} />
        }
      />
      {isEnding ? (
        <View style={styles.ending}>
          <ActivityIndicator color={Colors.white} accessibilityLabel="Submitting" />
        </View>
      ) : (
        <PrimaryButton
          buttonTitle="Submit Quiz"
          onPress={() => void run.finish()}
          buttonStyle={styles.submit}
        />
      )}
    </>
  );

  const drawBody = () => {
    if (isClosed) {
      return <ClosedPaper end={state} isBusy={isEnding} onRetry={() => void run.tryAgain()} />;
    }
    if (!questions) {
      return isProcessing ? null : <BusyView />;
    }
    return (
      <PaperList
        questions={questions}
        renderQuestion={(question, position) => (
          <Question
            run={run}
            question={question}
            position={position}
            hidesMarks={paper.is_hide_marks}
          />
        )}
        foot={foot}
      />
    );
  };

  return (
    <View style={styles.page}>
      <PaperHeader
        title={paper.questionpapername ?? ''}
        isResting={!questions || isEnding || isClosed}
        onEnd={() => void run.finish()}
      >
        {questions && (
          <QuizTimer
            duration={duration}
            setIsTimeOver={run.timeOver}
            setIsTimeNegative={run.timeOver}
            isfromConsolidate
          />
        )}
      </PaperHeader>
      <View style={styles.page}>{drawBody()}</View>
      <LoadingModal isModalVisible={isProcessing && !isClosed} canLeave title="Processing.." />
    </View>
  );
}

const styles = StyleSheet.create({
  page: {flex: 1, backgroundColor: Colors.white},
  unsent: {marginTop: 8, gap: 6},
  notice: {textAlign: 'center'},
  submit: {minHeight: 48},
  ending: {
    minHeight: 48,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: 6,
    backgroundColor: Colors.primary,
  },
});
