/*
 * Ties one opening of a paper to the life of a screen. The run is made at the first render, begun
 * in an effect and left in that effect's cleanup; while the screen is mounted, polling asks for
 * extra time. What is drawn comes from the run's watched state, and from the store once that state
 * has sections.
 */
import {useEffect, useEffectEvent, useState} from 'react';
import {useStore} from 'react-redux';

import {usePolling} from '@/components/states/usePolling';
import type {QuizStartData} from '@/contract/quiz';
import type {AppNavigation} from '@/navigation/params';
import {showAlert} from '@/platform/alert';
import type {RootState} from '@/Store/reducer';
import {useAppSelector} from '@/Store/hooks';
import {quiz} from '@/Store/slices/quiz';

import {withoutLive} from '../quizFacts';
import {quizReason} from '../quizReply';
import {openPaper} from './paperRun';
import type {startGroupPaper, startSinglePaper} from './startPaper';
import {useWatched} from './watchable';

const backAfterAlert = 2000;
const pauseBetweenPolls = 15_000;

/** A paper taken question by question, from its start to its end; `start` says which kind. */
export const useQuizEngine = (
  navigation: AppNavigation,
  start: typeof startSinglePaper | typeof startGroupPaper,
) => {
  const store = useStore<RootState>();
  // Made once per mount: a different `start` on a later render has no effect.
  const [run] = useState(() => openPaper(store, start));
  const state = useWatched(run);

  // Sees the latest `navigation` without making it a dependency, since a rerun of the effect would
  // leave the paper.
  const begin = useEffectEvent(async (isGone: () => boolean) => {
    try {
      await run.begin();
    } catch (failure) {
      showAlert({message: quizReason(failure)});
      // Asked when the timer fires, not before: a student who has gone elsewhere within the two
      // seconds is not pulled back.
      setTimeout(() => {
        if (!isGone()) {
          navigation.navigate('QuizMainScreen', undefined, {pop: true});
        }
      }, backAfterAlert);
    }
  });
  useEffect(() => {
    let isGone = false;
    void begin(() => isGone);
    return () => {
      isGone = true;
      run.leave();
    };
  }, [run]);
  usePolling(run.askForTime, pauseBetweenPolls);

  const goHome = () => {
    const {quizData, quizIdToStart} = store.getState().quiz;
    if (!Array.isArray(quizData)) {
      store.dispatch(quiz.actions.setQuiz(withoutLive(quizData, quizIdToStart)));
    }
    navigation.navigate('QuizMainScreen', {isSubmitted: true}, {pop: true});
  };
  const started = useAppSelector(({quiz: {quizStartData}}) => quizStartData);
  // What the slice holds before the school's answer belongs to an earlier paper.
  const paper: Omit<QuizStartData, 'question_array'> =
    state.sections.length && !Array.isArray(started) ? started : {};
  return {run, state, paper, goHome};
};
