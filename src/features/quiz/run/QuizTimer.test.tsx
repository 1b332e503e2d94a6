import {act, render, screen} from '@testing-library/react-native';
import {AppState} from 'react-native';

import {QuizTimer} from './QuizTimer';

let tell: (state: string) => void;
const tools = {setRootTimer: jest.fn(), setIsTimeOver: jest.fn(), setIsTimeNegative: jest.fn()};

beforeEach(() => {
  jest.useFakeTimers();
  jest.clearAllMocks();
  jest.spyOn(AppState, 'addEventListener').mockImplementation((_, listener) => {
    tell = listener as typeof tell;
    return {remove: jest.fn()} as never;
  });
});
afterEach(() => jest.useRealTimers());

const pass = (seconds: number) => act(() => jest.advanceTimersByTime(seconds * 1000));
const shown = () => screen.getByText(/^\d\d:\d\d:\d\d$/).props.children;

it.each([
  [0, '00:00:00', 0, 0],
  [1, '00:00:00', 1, 0],
  [-5, '23:59:55', 0, 1],
  [90_061, '01:01:00', 0, 0],
  ['130', '00:02:09', 0, 0],
])('%s seconds show %s after the first one', (duration, text, over, negative) => {
  render(<QuizTimer duration={duration} {...tools} />);
  pass(1);
  expect(shown()).toBe(text);
  pass(duration === 1 ? 5 : 0);
  expect(tools.setIsTimeOver).toHaveBeenCalledTimes(over);
  expect(tools.setIsTimeNegative).toHaveBeenCalledTimes(negative);
});

it('counts the time that the phone slept, but no change of its clock', () => {
  const {rerender} = render(<QuizTimer duration={600} {...tools} />);
  pass(10);
  jest.setSystemTime(Date.now() + 3_600_000); // somebody sets the clock
  pass(10);
  expect(shown()).toBe('00:09:40');

  act(() => tell('background'));
  jest.setSystemTime(Date.now() + 300_000); // asleep: the steady clock stands still
  act(() => tell('active'));
  expect(shown()).toBe('00:04:40');
  expect(tools.setRootTimer).toHaveBeenLastCalledWith(280);

  rerender(<QuizTimer duration={900} {...tools} />);
  expect(shown()).toBe('00:15:00');
  act(() => tell('inactive'));
  jest.setSystemTime(Date.now() + 3_600_000);
  act(() => tell('active'));
  expect(shown()).toBe('00:00:00');
  expect(tools.setIsTimeOver).toHaveBeenCalledTimes(1);
});
