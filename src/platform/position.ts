import {useEffect, useState} from 'react';
import {AppState} from 'react-native';

import {hasSystemDialog} from './systemDialogs';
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

/**
 * Reads the position until it is good enough, cannot be read or `signal` ends it. Only the first search
 * of a page may ask for a better accuracy.
 */
const findPosition = async (signal: AbortSignal, isFirst = true) => {
  for (let mayAsk = isFirst; ; mayAsk = false) {
    const next = new Promise(resolve => setTimeout(resolve, pause));
    const reading = await readPosition(mayAsk);
    if (signal.aborted || typeof reading === 'string' || isExact(reading)) {
      return reading;
    }
    await next;
    if (signal.aborted) {
      return reading;
    }
  }
};

/** How often the user has come back to the app, by now maybe in another place. */
const useReturns = () => {
  const [returns, setReturns] = useState(0);
  useEffect(() => {
    let isAway = false;
    const watch = AppState.addEventListener('change', state => {
      if (state === 'background') {
        isAway ||= !hasSystemDialog();
      } else if (state === 'active' && isAway) {
        isAway = false;
        setReturns(before => before + 1);
      }
    });
    return () => watch.remove();
  }, []);
  return returns;
};

/**
 * Where the phone is, as soon as that is known well enough; undefined until then, and again after each
 * return to the app. The readings end with the screen, and when `isWanted` ends: what arrives later
 * changes nothing.
 */
export const usePosition = (isWanted = true) => {
  const [found, setFound] = useState<{returns: number; position: Reading | PositionFailure}>();
  const returns = useReturns();
  useEffect(() => {
    const search = new AbortController();
    if (isWanted) {
      void findPosition(search.signal, returns === 0).then(position => {
        if (!search.signal.aborted) {
          setFound({returns, position});
        }
      });
    }
    return () => search.abort();
  }, [isWanted, returns]);
  return found?.returns === returns ? found.position : undefined;
};
