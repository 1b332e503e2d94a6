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

type List = {busy: boolean; reload: (how: {isQuiet: boolean}) => Promise<void>};

/**
 * Loads a list anew, unseen, on each return to it. For one that is also asked for after each save, as its
 * `deps` say: its fresh rows are on their way already then, and are not asked for twice.
 */
export const useReloadOnReturn = ({busy, reload}: List) =>
  useReturn(() => {
    if (!busy) {
      void reload({isQuiet: true});
    }
  });
