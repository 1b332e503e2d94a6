import {NotSent} from '@/components/states/failureText';
import type {GroupQuizStartData, QuizStartData} from '@/contract/quiz';
import {studentOf} from '@/Store/people';
import type {RootState} from '@/Store/reducer';
import {quiz} from '@/Store/slices/quiz';
import type {AppDispatch} from '@/Store/store';

import {extendQuizTime} from '../quizService';
import {inTurn} from './inTurn';
import type {Section, Starter} from './startPaper';

export type AppStore = {getState: () => RootState; dispatch: AppDispatch};

type Started = {data: QuizStartData | GroupQuizStartData; sections: Section[]};

const {actions} = quiz;

/** What every way to take a test has in common: whose test it is, its start, and whether it is still open. */
export const openTest = (
  {getState, dispatch}: AppStore,
  request: (ids: Starter) => Promise<Started>,
) => {
  const owner = getState().dashboard.dataOwner;
  const {studentid, studentprofileid} = studentOf(getState());
  const taker = {quizid: getState().quiz.quizIdToStart, studentid};
  let hasLeft = false;

  return {
    taker,
    hasLeft: () => hasLeft,
    leave: () => {
      hasLeft = true;
    },
    /** Answers go out under the name of the student who gave them, or not at all. */
    checkOwner: () => {
      if (getState().dashboard.dataOwner !== owner) {
        throw new NotSent('You are no longer signed in as the student who takes this test.');
      }
    },
    /** The paper, which then stands in the slice; nothing for a student who has left meanwhile. */
    start: async () => {
      dispatch(actions.setIsQuizStartLoading(true));
      try {
        const started = await inTurn(() => request({...taker, studentprofileid}));
        if (!hasLeft) {
          dispatch(actions.setQuizStartData(started.data));
          return started;
        }
      } catch (failure) {
        if (!hasLeft) {
          dispatch(actions.setIsQuizStartLoading(false));
          throw failure;
        }
      }
    },
    /** Counts down from what the school has added; `reopen` is for a test whose time was over. */
    askForTime: async (isOpen: () => boolean, reopen: () => Promise<void>) => {
      const {data} = (await extendQuizTime(taker.quizid)) ?? {};
      const seconds = Number(data?.examtime_seconds);
      const isNew = Number(data?.examtime_minute) > 0 && seconds !== getState().quiz.quizDuration;
      if (!isNew || hasLeft || !isOpen()) {
        return;
      }
      if (seconds > 0) {
        await reopen();
      }
      if (!hasLeft) {
        dispatch(actions.setQuizDuration(seconds));
      }
    },
  };
};

export type OpenedTest = ReturnType<typeof openTest>;
