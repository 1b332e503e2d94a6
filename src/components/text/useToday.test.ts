import {act, renderHook} from '@testing-library/react-native';

import {useToday} from './useToday';

it('moves on at midnight', () => {
  jest.useFakeTimers({now: new Date(2027, 0, 31, 23, 59)});
  const {result} = renderHook(() => useToday().format('DD-MM-YYYY'));
  expect(result.current).toBe('31-01-2027');
  act(() => void jest.advanceTimersByTime(61_000));
  expect(result.current).toBe('01-02-2027');
  jest.useRealTimers();
});
