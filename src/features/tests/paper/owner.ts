import {NotSent} from '@/components/states/failureText';
import type {RootState} from '@/Store/reducer';

/** A test's answers go out under the name of the student who gave them, or not at all. */
export const keepOwner = (getState: () => RootState) => {
  const owner = getState().dashboard.dataOwner;
  return () => {
    if (getState().dashboard.dataOwner !== owner) {
      throw new NotSent('You are no longer signed in as the student who takes this test.');
    }
  };
};
