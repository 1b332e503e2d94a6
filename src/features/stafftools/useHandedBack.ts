import {useEffect, useEffectEvent} from 'react';

/** Takes what a page opened from here hands back in this route's parameters, once each time. */
export const useHandedBack = <Value>(value: Value | undefined, take: (value: Value) => void) => {
  const takeOnce = useEffectEvent(take);
  useEffect(() => {
    if (value !== undefined) {
      takeOnce(value);
    }
  }, [value]);
};
