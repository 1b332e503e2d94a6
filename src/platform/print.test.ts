/*
 * Checks on a fake clock that the time `htmlToPdf` allows grows with the number of pictures, and
 * that only a PDF made in time is moved to its name.
 */
import {printToFileAsync} from 'expo-print';

import {htmlToPdf} from './print';

jest.unmock('./print');
jest.mock('expo-print', () => ({printToFileAsync: jest.fn()}));
/**
 * Jest lifts `jest.mock` above the declarations and lets its factory use outer variables only if
 * their names begin with "mock".
 */
const mockMoved = jest.fn();
jest.mock('expo-file-system', () => ({
  Paths: {cache: 'file:///cache'},
  File: class {
    uri: string;
    constructor(...parts: string[]) {
      this.uri = parts.join('/');
    }
    move = async () => mockMoved(this.uri);
  },
}));

const minute = 60_000;
/** `expo-print` answers once the last picture is there. */
const arriveAfter = (time: number, uri: string) =>
  jest
    .mocked(printToFileAsync)
    .mockImplementationOnce(
      () => new Promise(resolve => setTimeout(resolve, time, {uri, numberOfPages: 1})),
    );

beforeEach(() => jest.useFakeTimers());
afterEach(() => jest.useRealTimers());

it('gives up a page whose picture does not arrive, leaves the late file alone, and makes the next', async () => {
  const outcome = jest.fn();
  const make = (html: string) => void htmlToPdf(html, 'News').then(outcome, outcome);
  // One picture and the page itself allow 2 × 30 s, so the print is given up after one minute,
  // long before its file comes.
  arriveAfter(5 * minute, 'late');
  make('<img src="a">');
  await jest.advanceTimersByTimeAsync(2 * minute);
  expect(outcome.mock.calls).toEqual([[expect.any(Error)]]);

  // Ten pictures allow 11 × 30 s, or 5.5 minutes, enough for 4; capital letters count too. The
  // late file also arrives during this wait.
  arriveAfter(4 * minute, 'slow');
  make('<IMG src="a">'.repeat(10));
  await jest.advanceTimersByTimeAsync(5 * minute);
  expect(outcome).toHaveBeenLastCalledWith({filePath: '/cache/News.pdf'});
  expect(outcome).toHaveBeenCalledTimes(2);
  expect(mockMoved.mock.calls).toEqual([['slow']]);
});
