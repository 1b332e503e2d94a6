/*
 * Checks which coordinates count as a home once the contract has read the raw record.
 */
import {studentLocationEntry} from '@/contract/pupils';

import {storedHome} from './storedHome';

// Numeric texts become numbers. One usable coordinate is enough, the other being 0; unreadable or
// empty ones count as missing.
test.each([
  [30.34, 78.06, {latitude: 30.34, longitude: 78.06}],
  ['30.34', '-78.06', {latitude: 30.34, longitude: -78.06}],
  ['30.34', '0.0', {latitude: 30.34, longitude: 0}],
  [undefined, 78.06, {latitude: 0, longitude: 78.06}],
  ['0.0', '0.0', undefined],
  ['', 0, undefined],
  [undefined, undefined, undefined],
  ['unknown', '', undefined],
])('a pupil with latitude %p and longitude %p', (latitude, longitude, home) => {
  expect(storedHome(studentLocationEntry({latitude, longitude})!)).toEqual(home);
});
