/*
 * Sends pictures of the test page to the school at intervals while the test is proctored. A first
 * one goes out shortly after the page is drawn, the others come from the polling, and both use
 * `shoot`.
 */
import {useEffect, useEffectEvent, useRef, type RefObject} from 'react';
import type {View} from 'react-native';

import {usePolling} from '@/components/states/usePolling';
import {captureView} from '@/platform/capture';
import {useAppSelector} from '@/Store/hooks';
import {useStudent} from '@/Store/people';

import {submitQuizScreenshots} from '../quizService';

const pause = 15_000;
/** until the pictures of a new page stand */
const settling = 1000;

const base64Of = async (address: string) => {
  const blob = await (await fetch(address)).blob();
  return new Promise<string>((resolve, reject) => {
    const reader = new FileReader();
    // A data URL such as `data:image/png;base64,AAAA` is cut up to its first comma, leaving
    // `AAAA`.
    reader.onload = () => resolve(String(reader.result).replace(/^.*?,/, ''));
    reader.onerror = reject;
    reader.readAsDataURL(blob);
  });
};

/** While the paper `isDrawn`, pictures of it go to the school; one that fails is left out. */
export const useScreenshots = (area: RefObject<View | null>, isDrawn: boolean) => {
  const isWatched = useAppSelector(({quiz}) => quiz.isLiveProctoring);
  const quizid = useAppSelector(({quiz}) => quiz.quizIdToStart);
  const {studentid} = useStudent();
  // Allows one early picture per mount, however often the paper is hidden and drawn again.
  const hasBegun = useRef(false);

  const shoot = async () => {
    // The polling continues while nothing is drawn; such a turn sends nothing.
    if (isDrawn) {
      await submitQuizScreenshots([
        ['quizid', quizid],
        ['studentid', studentid],
        ['attach_data', await base64Of(await captureView(area, {width: 360}))],
      ]);
    }
  };
  usePolling(shoot, isWatched ? pause : null);

  const begin = useEffectEvent(() => {
    // Set when the timer fires, not when it starts: a paper hidden within the 1000 ms cancels the
    // timer, and the next drawing tries again.
    hasBegun.current = true;
    shoot().catch(() => undefined);
  });
  useEffect(() => {
    if (isWatched && isDrawn && !hasBegun.current) {
      const timer = setTimeout(() => begin(), settling);
      return () => clearTimeout(timer);
    }
  }, [isWatched, isDrawn]);
};
