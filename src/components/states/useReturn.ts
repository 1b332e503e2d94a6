import {useEffect, useEffectEvent, useRef} from 'react';

import {useIsInFront} from './useIsInFront';

/**
 * Runs each time the user comes back to the screen that draws this, not when it opens. A page of
 * `TabPages` tells whether it `isOpen`.
 */
export const useReturn = (onReturn: () => void, isOpen = true) => {
  const isInFront = useIsInFront() && isOpen;
  const wasLeft = useRef(false);
  const comeBack = useEffectEvent(onReturn);
  useEffect(() => {
    if (isInFront && wasLeft.current) {
      comeBack();
    }
    wasLeft.current = !isInFront;
  }, [isInFront]);
};
