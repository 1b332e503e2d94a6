/*
 * Feeds playback statuses to useAudio by hand and checks how long a failure lasts: a later status
 * without an error keeps it, another url ends it.
 */
import {act, renderHook} from '@testing-library/react-native';

type Status = {error: string | null};
const mockListeners = new Set<(status: Status) => void>();
/**
 * Jest lifts jest.mock above these lines and lets its factory use outer variables whose names
 * begin with "mock".
 */
const mockPlayer = {
  addListener: (_: string, listener: (status: Status) => void) => {
    mockListeners.add(listener);
    return {remove: () => mockListeners.delete(listener)};
  },
};
jest.mock('expo-audio', () => {
  // The real useEvent listens to mockPlayer, as the hook's own useEventListener does, so a told
  // status reaches both.
  const {useEvent} = jest.requireActual<typeof import('expo')>('expo');
  return {
    setAudioModeAsync: async () => undefined,
    useAudioPlayer: () => mockPlayer,
    useAudioPlayerStatus: () => useEvent(mockPlayer as never, 'playbackStatusUpdate' as never, {}),
  };
});

const {useAudio} = jest.requireActual<typeof import('./audio')>('./audio');

test('a sound that can’t be played stays so, though the next status names no error', () => {
  const track = {url: 'https://school.example/poem.mp3', title: 'Poem', artist: ''};
  const {result, rerender} = renderHook(useAudio, {initialProps: track});
  const tell = (error: string | null) =>
    act(() => mockListeners.forEach(listener => listener({error})));
  tell('Source error');
  tell(null);
  expect(result.current.hasFailed).toBe(true);
  rerender({...track, url: 'https://school.example/song.mp3'});
  expect(result.current.hasFailed).toBe(false);
});
