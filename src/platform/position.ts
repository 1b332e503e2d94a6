import {useEffect, useState} from 'react';

import type {Place} from './Map';
import {readPosition} from './readPosition';

/** `accuracy` in metres: the lower, the better. */
export type Reading = Place & {accuracy: number};

/** The user does not allow it, or the phone cannot tell. */
export type PositionFailure = 'refused' | 'unknown';

export {readPosition};

/** Good enough to say where somebody is. */
export const isExact = ({accuracy}: Reading) => accuracy <= 300;

/** Some phones answer at once with what they know already. */
const pause = 1000;

/** Reads the position until it is good enough, cannot be read or `signal` ends it. */
export const findPosition = async (signal: AbortSignal) => {
  for (;;) {
    const next = new Promise(resolve => setTimeout(resolve, pause));
    const reading = await readPosition();
    if (signal.aborted || typeof reading === 'string' || isExact(reading)) {
      return reading;
    }
    await next;
    if (signal.aborted) {
      return reading;
    }
  }
};

/**
 * Where the phone is, as soon as that is known well enough; undefined until then. The readings end with
 * the screen, and when `isWanted` ends: what arrives later changes nothing.
 */
export const usePosition = (isWanted = true) => {
  const [position, setPosition] = useState<Reading | PositionFailure>();
  useEffect(() => {
    const search = new AbortController();
    if (isWanted) {
      void findPosition(search.signal).then(found => {
        if (!search.signal.aborted) {
          setPosition(found);
        }
      });
    }
    return () => search.abort();
  }, [isWanted]);
  return position;
};
