import {useEffect, useEffectEvent, useRef} from 'react';

import {useIsInFront} from './useIsInFront';

/** Runs each time the user comes back to the screen that draws this, not when it opens. */
export const useReturn = (onReturn: () => void) => {
  const isInFront = useIsInFront();
  const wasLeft = useRef(false);
  const comeBack = useEffectEvent(onReturn);
  useEffect(() => {
    if (isInFront && wasLeft.current) {
      comeBack();
    }
    wasLeft.current = !isInFront;
  }, [isInFront]);
};
