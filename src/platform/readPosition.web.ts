import type {PositionFailure, Reading} from './position';

/** The browser asks the user itself, and its limit begins after the answer. */
export const readPosition = () =>
  new Promise<Reading | PositionFailure>(resolve => {
    if (!navigator.geolocation) {
      resolve('unknown');
      return;
    }
    navigator.geolocation.getCurrentPosition(
      ({coords: {latitude, longitude, accuracy}}) => resolve({latitude, longitude, accuracy}),
      ({code, PERMISSION_DENIED}) => resolve(code === PERMISSION_DENIED ? 'refused' : 'unknown'),
      // Without an age a browser hands over the same old position again and again.
      {enableHighAccuracy: true, timeout: 15_000, maximumAge: 0},
    );
  });
