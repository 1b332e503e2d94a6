import {act, renderHook} from '@testing-library/react-native';
import {
  getCurrentPositionAsync,
  getForegroundPermissionsAsync,
  requestForegroundPermissionsAsync,
} from 'expo-location';

import {readPosition, usePosition} from './position';

jest.mock('expo-location', () => ({
  Accuracy: {},
  getCurrentPositionAsync: jest.fn(),
  getForegroundPermissionsAsync: jest.fn(),
  requestForegroundPermissionsAsync: jest.fn(),
}));

const read = jest.mocked(getCurrentPositionAsync);
const fix = (accuracy: number | null, latitude = 30) =>
  ({coords: {latitude, longitude: 78, accuracy}}) as never;
const allow = (granted: boolean) => {
  jest.mocked(getForegroundPermissionsAsync).mockResolvedValue({granted: false} as never);
  jest.mocked(requestForegroundPermissionsAsync).mockResolvedValue({granted} as never);
};
const pass = (ms: number) => act(() => jest.advanceTimersByTimeAsync(ms));

beforeEach(() => {
  jest.useFakeTimers();
  read.mockReset();
  allow(true);
});
afterEach(() => jest.useRealTimers());

it('reads on until 300 m or better, and takes no worse reading', async () => {
  read
    .mockResolvedValueOnce(fix(301, 1))
    .mockResolvedValueOnce(fix(null, 2))
    .mockResolvedValueOnce(fix(300, 3));
  const {result} = renderHook(() => usePosition());
  await pass(1500);
  expect(result.current).toBeUndefined();
  await pass(5000);
  expect(result.current).toEqual({latitude: 3, longitude: 78, accuracy: 300});
  expect(read).toHaveBeenCalledTimes(3);
});

it('drops what arrives after the screen has closed or a place was chosen, and reads no more', async () => {
  read.mockImplementation(
    () => new Promise(resolve => setTimeout(() => resolve(fix(10)), 4000)) as never,
  );
  const chosen = renderHook(({isWanted}: {isWanted: boolean}) => usePosition(isWanted), {
    initialProps: {isWanted: true},
  });
  await pass(100);
  chosen.rerender({isWanted: false});
  await pass(20_000);
  expect(chosen.result.current).toBeUndefined();

  read.mockResolvedValue(fix(5000));
  const closed = renderHook(() => usePosition());
  await pass(100);
  closed.unmount();
  const asked = read.mock.calls.length;
  await pass(20_000);
  expect(read).toHaveBeenCalledTimes(asked);
});

it('tells a refusal from a phone that does not know, also when it never answers', async () => {
  allow(false);
  expect(await readPosition()).toBe('refused');
  allow(true);
  read.mockRejectedValueOnce(new Error('switched off'));
  expect(await readPosition()).toBe('unknown');
  read.mockReturnValueOnce(new Promise(() => undefined));
  const late = jest.fn();
  void readPosition().then(late);
  await pass(14_900);
  expect(late).not.toHaveBeenCalled();
  await pass(200);
  expect(late).toHaveBeenCalledWith('unknown');
});
