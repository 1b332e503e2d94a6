import {AppState} from 'react-native';

const pause = 300;

/** Time in the background doesn't count: behind a locked screen a phone may read nothing at all. Gives what stops it. */
export const afterTimeInFront = (ms: number, run: () => void) => {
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

/** Phones refuse to read or write now and then: tries again for a few seconds, and only then fails. */
export const insist = async <T>(step: () => Promise<T>, tries = 15): Promise<T> => {
  try {
    return await step();
  } catch (failure) {
    if (tries === 1) {
      throw failure;
    }
    await new Promise<void>(resolve => afterTimeInFront(pause, resolve));
    return insist(step, tries - 1);
  }
};
