import {useEffect} from 'react';
import {AppState} from 'react-native';

/**
 * A phone that is short of memory ends an app that lies behind another one, as soon as the camera opens.
 * What the school lacks is sent before, once at a time: photos take long.
 */
export const useKeeping = ({keep}: {keep: () => Promise<void>}) =>
  useEffect(() => {
    let isBusy = false;
    const watch = AppState.addEventListener('change', async state => {
      if (state !== 'active' && !isBusy) {
        isBusy = true;
        await keep().catch(() => undefined); // what failed goes with the next save, or the end
        isBusy = false;
      }
    });
    return () => watch.remove();
  }, [keep]);
