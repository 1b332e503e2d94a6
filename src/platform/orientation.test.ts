import {lockAsync, unlockAsync} from 'expo-screen-orientation';
import {Platform} from 'react-native';

import {unlockOrientation} from './orientation';

jest.unmock('./orientation');
jest.mock('expo-screen-orientation', () => ({
  OrientationLock: {PORTRAIT_UP: 'upright'},
  lockAsync: jest.fn(),
  unlockAsync: jest.fn(),
}));

it('an iPhone stands upright after a film, though it refuses to turn while the page changes', async () => {
  jest.useFakeTimers();
  jest.replaceProperty(Platform, 'OS', 'ios');
  let [isChanging, held] = [true, 'sideways'];
  setTimeout(() => (isChanging = false), 500);
  jest.mocked(lockAsync).mockImplementation(async wanted => {
    held = isChanging ? held : String(wanted);
  });
  // From then on it follows the hand, and only then.
  const heldAtUnlock = new Promise(resolve =>
    jest.mocked(unlockAsync).mockImplementation(async () => resolve(held)),
  );
  void unlockOrientation();
  await jest.advanceTimersByTimeAsync(1000);
  expect(await heldAtUnlock).toBe('upright');
  jest.restoreAllMocks();
  jest.useRealTimers();
});
