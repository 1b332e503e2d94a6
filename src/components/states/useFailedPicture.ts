import {useEffect, useState} from 'react';
import {AppState} from 'react-native';

import {onReconnect} from '@/platform/network';

/**
 * The address of a picture that could not be loaded, so that something else stands in its place. It is
 * forgotten, and the picture tried again, when a lost connection or the user comes back.
 */
export const useFailedPicture = <Address extends string | number>() => {
  const [failed, setFailed] = useState<Address>();
  useEffect(() => {
    if (failed === undefined) {
      return;
    }
    const forget = () => setFailed(undefined);
    const stop = onReconnect(forget);
    const returns = AppState.addEventListener('change', state => state === 'active' && forget());
    return () => {
      stop();
      returns.remove();
    };
  }, [failed]);
  return [failed, setFailed] as const;
};
