import {lockAsync, OrientationLock, unlockAsync} from 'expo-screen-orientation';
import {Platform} from 'react-native';

let turning: Promise<void> = Promise.resolve();

/** One after the other. A phone that cannot turn its screen shows the film as it is held. */
const turn = (...steps: (() => Promise<void>)[]) => {
  for (const step of steps) {
    turning = turning.then(step).catch(() => undefined);
  }
  return turning;
};

const upright = () => lockAsync(OrientationLock.PORTRAIT_UP);
export const lockPortrait = () => turn(upright);
export const lockLandscape = () => turn(() => lockAsync(OrientationLock.LANDSCAPE));

/** longer than a page or a pop-up takes to change */
const changed = () => new Promise<void>(resolve => setTimeout(resolve, 600));

/**
 * An iPhone that is held upright stays on its side after a mere unlock. It refuses to turn while screens
 * change, without a word, so it is asked twice.
 */
export const unlockOrientation = () =>
  turn(...(Platform.OS === 'ios' ? [upright, changed, upright] : []), unlockAsync);
