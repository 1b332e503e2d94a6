import {
  Accuracy,
  getCurrentPositionAsync,
  getForegroundPermissionsAsync,
  requestForegroundPermissionsAsync,
} from 'expo-location';

import {asErrand} from './errands';
import type {PositionFailure, Reading} from './position';

/** The phone's kit has no limit of its own. */
const longest = 15_000;

let question: Promise<boolean> | undefined;

const askUser = async () => {
  try {
    const known = await getForegroundPermissionsAsync();
    const answer = known.granted ? known : await asErrand(requestForegroundPermissionsAsync);
    return answer.granted;
  } catch {
    return false;
  } finally {
    question = undefined;
  }
};

/** Asks the user for the position if need be; who asks meanwhile gets the same answer. */
export const mayReadPosition = () => (question ??= askUser());

/** One reading of where the phone is. */
export const readPosition = async (): Promise<Reading | PositionFailure> => {
  if (!(await mayReadPosition())) {
    return 'refused';
  }
  let timer: ReturnType<typeof setTimeout> | undefined;
  const limit = new Promise<PositionFailure>(resolve => {
    timer = setTimeout(resolve, longest, 'unknown');
  });
  const reading = getCurrentPositionAsync({accuracy: Accuracy.High}).then(
    ({coords: {latitude, longitude, accuracy}}) => ({
      latitude,
      longitude,
      accuracy: accuracy ?? Infinity,
    }),
    (): PositionFailure => 'unknown',
  );
  try {
    return await Promise.race([reading, limit]);
  } finally {
    clearTimeout(timer);
  }
};
