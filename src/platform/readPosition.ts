import {
  Accuracy,
  enableNetworkProviderAsync,
  getCurrentPositionAsync,
  getForegroundPermissionsAsync,
  requestForegroundPermissionsAsync,
  type LocationPermissionResponse,
} from 'expo-location';

import type {PositionFailure, Reading} from './position';
import {withSystemDialog} from './systemDialogs';

/** `expo-location` has no limit of its own. */
const longest = 15_000;

let question: Promise<LocationPermissionResponse | undefined> | undefined;

const askUser = async () => {
  try {
    const known = await getForegroundPermissionsAsync();
    return known.granted ? known : await withSystemDialog(requestForegroundPermissionsAsync);
  } catch {
    return undefined;
  } finally {
    question = undefined;
  }
};

/** Asks the user for the position if need be; who asks meanwhile gets the same answer. */
const permission = () => (question ??= askUser());

export const mayReadPosition = async () => (await permission())?.granted === true;

/** Where the user allows only an approximate position, no reading ever gets exact. */
const mayReadExactly = async () => {
  const {granted = false, android, ios} = (await permission()) ?? {};
  return granted && android?.accuracy !== 'coarse' && ios?.accuracy !== 'reduced';
};

/** Android's own question for a better position. Whoever says no has GPS alone. */
const offerAccuracy = () => withSystemDialog(enableNetworkProviderAsync).catch(() => undefined);

/** One reading of where the phone is. The later ones of a search ask the user nothing more. */
export const readPosition = async (isFirst = true): Promise<Reading | PositionFailure> => {
  if (!(await mayReadExactly())) {
    return 'refused';
  }
  if (isFirst) {
    await offerAccuracy();
  }
  let timer: ReturnType<typeof setTimeout> | undefined;
  const limit = new Promise<PositionFailure>(resolve => {
    timer = setTimeout(resolve, longest, 'unknown');
  });
  const reading = getCurrentPositionAsync({
    accuracy: Accuracy.High,
    mayShowUserSettingsDialog: false,
  }).then(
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
