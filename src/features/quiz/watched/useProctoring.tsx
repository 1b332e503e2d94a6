import {useEffect, useEffectEvent} from 'react';
import {AppState, StatusBar} from 'react-native';

import {useUnsent} from '@/components/states/useUnsent';
import {showDialog} from '@/platform/alert';
import {useBackButton} from '@/platform/backButton';
import {hasSystemDialog} from '@/platform/systemDialogs';
import {useAppSelector} from '@/Store/hooks';

/**
 * What a watched test asks of its page: nobody goes back while it `isRunning`, and whoever leaves the
 * app hears of it. Render what it gives: it hides the phone's status bar.
 */
export const useProctoring = (isRunning: boolean) => {
  const isWatched = useAppSelector(({quiz}) => quiz.isLiveProctoring);
  const isHeld = isWatched && isRunning;
  useBackButton(() => true, isHeld);
  useUnsent(isHeld);

  const warn = useEffectEvent((count: number) =>
    showDialog({message: `You went outside the app ${count} times`}),
  );
  useEffect(() => {
    if (!isWatched) {
      return;
    }
    let [count, isAway] = [0, false];
    const watch = AppState.addEventListener('change', state => {
      if (state !== 'active') {
        isAway ||= !hasSystemDialog();
      } else if (isAway) {
        isAway = false;
        warn(++count);
      }
    });
    return () => watch.remove();
  }, [isWatched]);

  return isWatched && <StatusBar hidden />;
};
