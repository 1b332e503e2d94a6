/*
 * Runs one opening of a watched paper on one page. Loading puts the questions and the allowed time
 * into its own state, picked files are kept there without any request, and handing in sends them
 * all in a single form. `ending` decides when that happens, whether the student finishes or the
 * time runs out. A failed load is kept as text in the state instead of being thrown.
 */
import type {LocalAttachment} from '@/components/files/pickAttachments';
import type {QuizQuestion} from '@/contract/quiz';
import {showAlert} from '@/platform/alert';
import type {FormPart} from '@/services/http/uploadForm';
import {studentOf} from '@/Store/people';
import {homework} from '@/Store/slices/homework';
import {quiz} from '@/Store/slices/quiz';

import {open, openEnding, type EndState} from '../paper/ending';
import {inTurn} from '../paper/inTurn';
import {keepOwner} from '../paper/owner';
import type {AppStore} from '../paper/paperRun';
import {startSinglePaper} from '../paper/startPaper';
import {watchable} from '../paper/watchable';
import {nothingIn, quizReason} from '../quizReply';
import {saveConsolidatedQuiz} from '../quizService';

type WatchedSheetsState = EndState & {
  /** none until the paper has come */
  questions: QuizQuestion[] | null;
  files: LocalAttachment[];
  /** seconds */
  duration: number;
  isEnding: boolean;
  /** why there is no paper */
  failure: string;
};

const {actions} = quiz;

/** One opening of a watched paper on one page: its sheets reach the school with its end. */
export const openWatchedSheets = ({getState, dispatch}: AppStore) => {
  const checkOwner = keepOwner(getState);
  const {studentid, studentprofileid} = studentOf(getState());
  const taker = {quizid: getState().quiz.quizIdToStart, studentid};
  const {read, set, subscribe} = watchable<WatchedSheetsState>({
    ...{questions: null, files: [], duration: 0, isEnding: false, failure: ''},
    ...open,
  });
  let hasLeft = false;

  const handIn = async () => {
    checkOwner();
    // Every file goes under the same field name, in the order picked. With no files the form still
    // goes, carrying just the two ids.
    const reply = await saveConsolidatedQuiz([
      ['quizid', taker.quizid],
      ['studentid', taker.studentid],
      ...read().files.map((file): FormPart => ['files', file]),
    ]);
    if (!reply) {
      throw nothingIn(reply);
    }
  };
  const ending = openEnding({
    read,
    set,
    handIn,
    // While this step runs, `isResting` holds, so the files cannot change under a hand-in;
    // `finally` lifts that after a failure too.
    inTurn: async step => {
      set({isEnding: true});
      dispatch(actions.setIsConsolidateSubmitLoading(true));
      try {
        await inTurn(step);
      } finally {
        set({isEnding: false});
        dispatch(actions.setIsConsolidateSubmitLoading(false));
      }
    },
  });
  const tell = (failure: unknown) =>
    showAlert({title: 'The test could not be handed in', message: quizReason(failure)});
  // True whenever the paper takes no input: before it has come, during and after its end, and once
  // the student has left.
  const isResting = () => {
    const {questions, isClosed, isSubmitted, isEnding} = read();
    return hasLeft || !questions || isClosed || isSubmitted || isEnding;
  };

  return {
    read,
    subscribe,
    load: async () => {
      // Clears the reason of an earlier attempt, so that loading can be tried again.
      set({failure: ''});
      dispatch(actions.setIsQuizStartLoading(true));
      try {
        const {data, sections} = await inTurn(() => startSinglePaper({...taker, studentprofileid}));
        if (!hasLeft) {
          dispatch(actions.setQuizStartData(data));
          // `totaltime` counts minutes: "45" gives 2700 seconds, and a missing value gives 0.
          const duration = 60 * (Number(data.totaltime) || 0);
          set({questions: sections[0]!.questions, duration});
        }
      } catch (failure) {
        if (!hasLeft) {
          dispatch(actions.setIsQuizStartLoading(false));
          set({failure: quizReason(failure)});
        }
      }
    },
    setFiles: (files: LocalAttachment[]) => {
      if (!isResting()) {
        set({files});
      }
    },
    finish: async () => {
      if (!isResting()) {
        await ending.finish().catch(failure => read().isClosed || tell(failure));
      }
    },
    timeOver: () => {
      if (!read().isSubmitted) {
        dispatch(homework.actions.setUploadModalVisible(false));
        ending.timeOver();
      }
    },
    tryAgain: ending.tryAgain,
    /** Sheets go only with the end, which nobody has asked for who leaves a running test. */
    leave: () => {
      // Must be asked before `hasLeft` is set, since `isResting` is true from then on and the
      // warning would never show.
      if (!isResting() && read().files.length) {
        showAlert({
          title: 'Your test is not handed in',
          message: 'The pictures that you had picked are gone. Open the test again to add them.',
        });
      }
      // From here a paper that is still loading is dropped when it arrives, and a failed load
      // leaves the store alone.
      hasLeft = true;
      ending.leave().catch(tell);
    },
  };
};
