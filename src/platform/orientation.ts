import {lockAsync, OrientationLock, unlockAsync} from 'expo-screen-orientation';

/** A phone that cannot turn its screen shows the film as it is held. */
export const lockLandscape = async () =>
  lockAsync(OrientationLock.LANDSCAPE).catch(() => undefined);
export const unlockOrientation = async () => unlockAsync().catch(() => undefined);
