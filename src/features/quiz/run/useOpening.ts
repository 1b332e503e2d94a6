import {useEffect, useEffectEvent} from 'react';

import {usePolling} from '@/components/states/usePolling';
import type {AppNavigation} from '@/navigation/params';
import {showDialog} from '@/platform/alert';

import {quizReason} from '../quizReply';

type Run = {begin: () => Promise<void>; leave: () => void; askForTime: () => Promise<void>};

const pauseBetweenPolls = 15_000;

/** The way back to the lists after a test was handed in. */
export const goHome = (navigation: AppNavigation) =>
  navigation.navigate('QuizMainScreen', {isSubmitted: true}, {pop: true});

/** Opens a test with its screen and closes it with the screen; one that cannot start leads back after `backAfter` ms. */
export const useOpening = (run: Run, navigation: AppNavigation, backAfter: number) => {
  const begin = useEffectEvent(async (isGone: () => boolean) => {
    try {
      await run.begin();
    } catch (failure) {
      showDialog({message: quizReason(failure)});
      setTimeout(() => {
        if (!isGone()) {
          navigation.navigate('QuizMainScreen', undefined, {pop: true});
        }
      }, backAfter);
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
};
