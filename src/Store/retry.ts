import {AppState} from 'react-native';

const pause = 300;
const tries = 15;
/** Slow phones answer by then, in ms. */
const longest = 10_000;

/** Time in the background doesn't count: behind a locked screen a phone may read nothing at all. Returns a cancel function. */
const afterTimeInFront = (ms: number, run: () => void) => {
  let left = ms;
  const timer = setInterval(() => {
    left -= AppState.currentState === 'background' ? 0 : pause;
    if (left <= 0) {
      clearInterval(timer);
      run();
    }
  }, pause);
  return () => clearInterval(timer);
};

const repeat = async <T>(step: () => Promise<T>, left = tries): Promise<T> => {
  try {
    return await step();
  } catch (failure) {
    if (left === 1) {
      throw failure;
    }
    await new Promise<void>(resolve => afterTimeInFront(pause, resolve));
    return repeat(step, left - 1);
  }
};

/**
 * Phones refuse to read or write now and then: tries again for a few seconds, and only then fails. So does
 * a step that never answers, since others wait for it.
 */
export const retry = async <T>(step: () => Promise<T>): Promise<T> => {
  let stop = () => {};
  const silence = new Promise<never>((_, reject) => {
    stop = afterTimeInFront(longest, () => reject(new Error('The phone does not answer')));
  });
  return Promise.race([repeat(step), silence]).finally(stop);
};
