import {act, renderHook} from '@testing-library/react-native';

import {useToday} from './useToday';

it('moves on at midnight, but not under what somebody is at work on', () => {
  jest.useFakeTimers({now: new Date(2027, 0, 31, 23, 59)});
  const {result, rerender} = renderHook(
    (isHeld: boolean) => [useToday(), useToday(isHeld)].map(day => day.format('DD-MM-YYYY')),
    {initialProps: true},
  );
  expect(result.current).toEqual(['31-01-2027', '31-01-2027']);
  act(() => void jest.advanceTimersByTime(61_000));
  expect(result.current).toEqual(['01-02-2027', '31-01-2027']);
  rerender(false);
  expect(result.current).toEqual(['01-02-2027', '01-02-2027']);
  jest.useRealTimers();
});
