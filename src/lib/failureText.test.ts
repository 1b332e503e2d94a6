import {failureText} from './failureText';

it.each([
  [{status: 400, body: {message: 'No'}}, undefined],
  [{status: 500, body: {message: 'Stack'}}, /^Something went wrong/],
  [{status: 502, body: {message: 'Stack'}}, /^Something went wrong/],
  [{status: 503, body: {message: 'Back at noon'}}, /^Back at noon$/],
  [{status: 403, body: {message: 'The school is closed'}}, /^The school is closed$/],
  [{status: 413, body: undefined}, /^The files are too large/],
  [new Error('no reply'), /^Cannot connect to the server/],
])('a failed load says what %j means', (failure, text) => {
  expect(failureText(failure)).toEqual(text && expect.stringMatching(text));
});
