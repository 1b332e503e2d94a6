// The phone's own parts, which no test machine has.
import 'react-native-gesture-handler/jestSetup';

jest.mock('@react-native-async-storage/async-storage', () =>
  require('@react-native-async-storage/async-storage/jest/async-storage-mock'),
);
jest.mock(
  'react-native-safe-area-context',
  () => require('react-native-safe-area-context/jest/mock').default,
);
jest.mock('@react-native-community/netinfo', () =>
  require('@react-native-community/netinfo/jest/netinfo-mock'),
);
jest.mock('expo-secure-store', () => {
  const entries = new Map<string, string>();
  return {
    getItemAsync: async (key: string) => entries.get(key) ?? null,
    setItemAsync: async (key: string, value: string) => void entries.set(key, value),
    deleteItemAsync: async (key: string) => void entries.delete(key),
  };
});
// Forms are sent by Node here, which takes files as a browser does; a test's `data:` address serves.
jest.mock('@/platform/formFile', () => jest.requireActual('@/platform/formFile.web'));
// What hands files to or takes them from other apps only notes that it was asked.
jest.mock('@/platform/pickFiles', () => ({
  pickPhotos: jest.fn(),
  takePhoto: jest.fn(),
  pickDocuments: jest.fn(),
}));
jest.mock('@/platform/transfer', () => ({
  openFile: jest.fn(),
  saveToDownloads: jest.fn(async (name: string) => `file:///downloads/${name}`),
}));
jest.mock('@/platform/print', () => ({
  htmlToPdf: jest.fn(async (_html: string, name: string) => ({filePath: `/cache/${name}.pdf`})),
}));
// Push messages: the browser's made-up token serves.
jest.mock('@/platform/push', () => jest.requireActual('@/platform/push.web'));
jest.mock('@/platform/debugLog', () => ({debugLog: jest.fn()}));
jest.mock('@/platform/share', () => ({openShareSheet: jest.fn()}));
// The phone's way of fading in would go on after a test.
jest.mock('@/platform/FadeIn', () => jest.requireActual('@/platform/FadeIn.web'));
const still = {isPlaying: false, isWaiting: false, hasFailed: false, currentTime: 0, duration: 0};
const mockStill = {...still, play: jest.fn(), pause: jest.fn(), seek: jest.fn()};
jest.mock('@/platform/video', () => ({useVideo: jest.fn(() => ({...mockStill, picture: null}))}));
jest.mock('@/platform/audio', () => ({useAudio: jest.fn(() => mockStill)}));
jest.mock('@/platform/orientation', () => ({
  lockLandscape: jest.fn(),
  lockPortrait: jest.fn(),
  unlockOrientation: jest.fn(),
}));
jest.mock('@/platform/WebPage', () => ({WebPage: jest.fn(() => null)}));
jest.mock('@/platform/photos', () => ({saveToPhotos: jest.fn()}));

require('react-native-reanimated').setUpTests();
