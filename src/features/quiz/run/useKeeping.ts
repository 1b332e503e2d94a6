import {useEffect} from 'react';
import {AppState} from 'react-native';

import {usePolling} from '@/components/states/usePolling';

type Run = {keepRest: () => void; sendRest: () => Promise<void>};

const pause = 15_000;

/**
 * A phone that is short of memory ends an app that lies behind another one, as soon as the camera opens;
 * an empty battery ends it anywhere. What the school lacks is stored before, and sent whenever the app
 * is left, once at a time: photos take long.
 */
export const useKeeping = ({keepRest, sendRest}: Run) => {
  usePolling(keepRest, pause);
  useEffect(() => {
    let isSending = false;
    const watch = AppState.addEventListener('change', async state => {
      if (state === 'active') {
        return;
      }
      keepRest();
      if (!isSending) {
        isSending = true;
        await sendRest().catch(() => undefined); // what failed goes with the next save, or the end
        isSending = false;
      }
    });
    return () => watch.remove();
  }, [keepRest, sendRest]);
};
