/*
 * Runs useRosters on fake timers against a mocked studentsOf, to show that records load in turn
 * and that one without an answer holds up the rest only for a limited time.
 */
import {act, renderHook} from '@testing-library/react-native';

import {studentsOf, type HostelRecord} from './hostelService';
import {useRosters} from './useRosters';

jest.mock('./hostelService', () => ({studentsOf: jest.fn()}));

const recordOf = (hostelid: number): HostelRecord => ({
  date: '15-01-2027',
  frequencyid: 1,
  hostelid,
  floorid: 1,
});
const records = [1, 2, 3].map(recordOf);
/**
 * The async variant lets promises settle between timers, which the chain of loads needs to move
 * on.
 */
const pass = (ms: number) => act(() => jest.advanceTimersByTimeAsync(ms));

beforeEach(() => jest.useFakeTimers());
afterEach(() => jest.useRealTimers());

it('loads one after the other, but none waits long for one that never answers', async () => {
  const ask = jest.mocked(studentsOf);
  const answerAfter = (ms: number) => () =>
    new Promise<[]>(resolve => setTimeout(() => resolve([]), ms));
  // Used up in order: the first record answers after a second, the second never does, and later
  // calls fall to the default below.
  ask.mockImplementationOnce(answerAfter(1000)).mockReturnValueOnce(new Promise(() => undefined));
  ask.mockImplementation(answerAfter(1000));
  const {result} = renderHook(() => useRosters());
  const known = () => records.map(record => result.current.rosterOf(record) !== undefined);
  // `void` keeps act from waiting for the whole load, which cannot end until the timers are moved.
  const load = () => act(async () => void result.current.load(records));

  await load();
  await pass(900);
  expect(ask).toHaveBeenCalledTimes(1);
  await pass(1000);
  // At 1900 ms: the first answered at 1000, and only then was the second asked.
  expect([ask.mock.calls.length, known()]).toEqual([2, [true, false, false]]);
  await pass(6000);
  // The second is given up at 6000 ms, 5000 after it was asked; the third then answers at 7000.
  expect(known()).toEqual([true, false, true]);

  // An old number is none after a failure.
  ask.mockRejectedValueOnce(new Error('no reply'));
  await load();
  await pass(3000);
  expect(known()).toEqual([false, true, true]);
});
