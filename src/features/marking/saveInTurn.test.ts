import {RequestFailure} from '@/services/http/createClient';
import {appConfig} from '@/settings';

import {notConfirmed} from './confirmed';
import {saveInTurn} from './saveInTurn';

beforeEach(() => jest.useFakeTimers());
afterEach(() => jest.useRealTimers());

it('gives a save that timed out the time to arrive before the next one leaves', async () => {
  const noAnswer = new RequestFailure('POST', 'x');
  const refused = new RequestFailure('POST', 'x', 422);
  const left: number[] = [];
  /** Each is another page's, as after closing one and opening it again. */
  const send = (answerAfter: number, failure: Error) =>
    saveInTurn(async () => {
      left.push(Date.now());
      jest.setSystemTime(Date.now() + answerAfter);
      throw failure;
    })();
  /** How many seconds a save waits until it leaves, and how it fails. */
  const save = async (answerAfter: number, failure = noAnswer) => {
    const askedAt = Date.now();
    const reason = send(answerAfter, failure).catch((told: Error) => told.message);
    await jest.runAllTimersAsync();
    return [Math.round((left.at(-1)! - askedAt) / 1000), await reason];
  };
  const {timeout} = appConfig.api;
  expect(await save(100)).toEqual([0, noAnswer.message]);
  expect(await save(timeout)).toEqual([0, notConfirmed]);
  expect(await save(timeout)).toEqual([10, notConfirmed]);
  expect(await save(100)).toEqual([10, noAnswer.message]);
  expect(await save(100)).toEqual([0, noAnswer.message]);
  // It was sent after the school's list had taken its time.
  expect(await save(timeout, refused)).toEqual([0, refused.message]);
});
