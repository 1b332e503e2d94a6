import {RequestFailure} from '@/services/http/createClient';
import {appConfig} from '@/settings';

import {notConfirmed} from './confirmed';
import {saveInTurn} from './saveInTurn';

beforeEach(() => jest.useFakeTimers());
afterEach(() => jest.useRealTimers());

it('gives a save that timed out the time to arrive before the next one leaves', async () => {
  const noAnswer = new RequestFailure('POST', 'x');
  const left: number[] = [];
  /** Each is another page's, as after closing one and opening it again. */
  const send = (answerAfter: number) =>
    saveInTurn(async () => {
      left.push(Date.now());
      jest.setSystemTime(Date.now() + answerAfter);
      throw noAnswer;
    })();
  /** How many seconds a save waits until it leaves, and how it fails. */
  const save = async (answerAfter: number) => {
    const askedAt = Date.now();
    const reason = send(answerAfter).catch((failure: Error) => failure.message);
    await jest.runAllTimersAsync();
    return [Math.round((left.at(-1)! - askedAt) / 1000), await reason];
  };
  const {timeout} = appConfig.api;
  expect(await save(100)).toEqual([0, noAnswer.message]);
  expect(await save(timeout)).toEqual([0, notConfirmed]);
  expect(await save(timeout)).toEqual([10, notConfirmed]);
  expect(await save(100)).toEqual([10, noAnswer.message]);
  expect(await save(100)).toEqual([0, noAnswer.message]);
});
