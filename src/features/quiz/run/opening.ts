import {NotSent} from '@/components/states/failureText';
import type {GroupQuizStartData, QuizStartData} from '@/contract/quiz';
import {showAlert} from '@/platform/alert';
import {studentOf} from '@/Store/people';
import type {RootState} from '@/Store/reducer';
import {quiz} from '@/Store/slices/quiz';
import type {AppDispatch} from '@/Store/store';
import {keepAnswers, keptAnswers} from '@/Store/unsentAnswers';

import {withoutLive} from '../quizFacts';
import {quizReason} from '../quizReply';
import {extendQuizTime} from '../quizService';
import {inTurn} from './inTurn';
import {tellUnsent, type Unsent} from './parts';
import type {Section, Starter} from './startPaper';

export type AppStore = {getState: () => RootState; dispatch: AppDispatch};

type Started = {data: QuizStartData | GroupQuizStartData; sections: Section[]};
export type PaperRequest = (ids: Starter) => Promise<Started>;

const {actions} = quiz;

const tellLostFiles = () =>
  showAlert({
    message:
      'Some pictures that your school does not have yet are gone from this phone. Please add them again.',
  });

/**
 * What every way to take a test has in common: whose test it is, its start, whether it is still open,
 * and what it keeps of `Answers` that the school lacks.
 */
export const openTest = <Answers>({getState, dispatch}: AppStore, request: PaperRequest) => {
  const owner = getState().dashboard.dataOwner;
  const {studentid, studentprofileid} = studentOf(getState());
  const taker = {quizid: getState().quiz.quizIdToStart, studentid};
  const test = `${owner} ${taker.quizid}`;
  let name = '';
  let hasLeft = false;
  let hasEnded = false;

  const isOwner = () => getState().dashboard.dataOwner === owner;

  return {
    taker,
    name: () => name,
    hasLeft: () => hasLeft,
    /** The student goes; `sendRest` goes on behind the next screen, and gives what it could not send. */
    leave: async (sendRest: () => Promise<Unsent | void>) => {
      hasLeft = true;
      const unsent = await sendRest().catch(
        (failure: unknown): Unsent => new Map([[quizReason(failure), []]]),
      );
      const outlook = isOwner() ? 'It stays on this phone: open the test again to send it.' : '';
      tellUnsent(name, unsent ?? new Map(), outlook);
    },
    /** Answers go out under the name of the student who gave them, or not at all. */
    checkOwner: () => {
      if (!isOwner()) {
        throw new NotSent('You are no longer signed in as the student who takes this test.');
      }
    },
    /** The paper, which then stands in the slice, and what was kept; nothing for a student who has left meanwhile. */
    start: async () => {
      dispatch(actions.setIsQuizStartLoading(true));
      try {
        let hasLostFiles = false;
        const [started, kept] = await inTurn(
          async () =>
            [
              await request({...taker, studentprofileid}),
              await keptAnswers<Answers>(test, () => {
                hasLostFiles = true;
              }),
            ] as const,
        );
        if (!hasLeft) {
          name = started.data.questionpapername ?? '';
          dispatch(actions.setQuizStartData(started.data));
          if (hasLostFiles) {
            tellLostFiles();
          }
          return {...started, kept};
        }
      } catch (failure) {
        if (!hasLeft) {
          dispatch(actions.setIsQuizStartLoading(false));
          throw failure;
        }
      }
    },
    /** What the school lacks comes back with the next start. A user who has signed out leaves nothing behind. */
    keep: (answers: Answers | undefined) => {
      if (!hasEnded && getState().dashboard.dataOwner !== null) {
        void keepAnswers(test, answers);
      }
    },
    /** Counts down from what the school has added; `reopen` is for a test whose time was over. */
    askForTime: async (isOpen: () => boolean, reopen: () => Promise<void>) => {
      const {data} = (await extendQuizTime(taker.quizid)) ?? {};
      const seconds = Number(data?.examtime_seconds);
      const isMore = Number(data?.examtime_minute) > 0 && seconds > 0;
      if (!isMore || seconds === getState().quiz.quizDuration || hasLeft || !isOpen()) {
        return;
      }
      await reopen();
      if (!hasLeft) {
        dispatch(actions.setQuizDuration(seconds));
      }
    },
    /** The school has the test: it is not offered again, also before the lists have come anew. */
    end: () => {
      void keepAnswers(test, undefined);
      hasEnded = true;
      const {quizData} = getState().quiz;
      if (isOwner() && !Array.isArray(quizData)) {
        dispatch(actions.setQuiz(withoutLive(quizData, taker.quizid)));
      }
    },
  };
};

export type OpenedTest<Answers = never> = ReturnType<typeof openTest<Answers>>;
