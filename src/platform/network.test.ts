import NetInfo from '@react-native-community/netinfo';

import {onReconnect} from './network';

it('tells once of a connection that was lost and is back for good', () => {
  jest.useFakeTimers();
  const step = jest.fn();
  const stop = onReconnect(step);
  const hear = jest.mocked(NetInfo.addEventListener).mock.lastCall![0];
  const turn = (...states: (boolean | null)[]) => {
    states.forEach(isConnected => hear({isConnected} as never));
    jest.advanceTimersByTime(5000);
    return step.mock.calls.length;
  };
  expect(turn(true, true)).toBe(0); // the present state, and a change of the signal
  expect(turn(false)).toBe(0);
  expect(turn(true, false, true, false)).toBe(0);
  expect(turn(true, true)).toBe(1);
  expect(turn(true)).toBe(1);
  hear({isConnected: false} as never);
  hear({isConnected: true} as never);
  stop();
  expect(turn()).toBe(1);
  jest.useRealTimers();
});
