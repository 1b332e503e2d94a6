/*
 * Checks for fixed dates how birthdaySections spreads entries over its three parts, and the
 * caption of the second.
 */
import dayjs from 'dayjs';

import {_extractDate, birthdaySections} from './birthdaySections';

const staff = {form: 'DD MMM', keyOf: (dob?: string) => dob};
const students = {form: 'DD-MM', keyOf: _extractDate};

// Each case gives a name, today, the twin, the stored days, the days expected in each part and the
// caption. On 31 December "08 Jan" is the eighth day ahead and in another month, so it lands
// nowhere; on 5 June the 13th is the first day of the later part.
test.each([
  [
    'the end of a year',
    '2026-12-31',
    staff,
    ['30 Dec', '31 Dec', '31 dec', '01 Jan', '07 Jan', '08 Jan', '01 Dec'],
    [['31 Dec'], ['01 Jan', '07 Jan'], []],
    '01 Jan-07 Jan',
  ],
  [
    'the middle of a month, in the order of the list',
    '2026-06-05',
    students,
    [
      '30-06-2011',
      '12-06-2012',
      '05-06-2010',
      '13-06-2011',
      '04-06-2012',
      '05-07-2012',
      'June',
      '',
    ],
    [['05-06-2010'], ['12-06-2012'], ['30-06-2011', '13-06-2011']],
    '06-06-12-06',
  ],
  [
    '29 February in a year without it',
    '2027-02-28',
    students,
    ['29-02-2012', '01-03-2012', '28-02-2012'],
    [['28-02-2012'], ['01-03-2012'], []],
    '01-03-07-03',
  ],
])('birthdays at %s', (_, today, twin, days, expected, caption) => {
  const sections = birthdaySections(
    days.map(dob => ({dob})),
    {today: dayjs(today), ...twin},
  );
  expect(sections.map(({entries}) => entries.map(({dob}) => dob))).toEqual(expected);
  expect(sections[1].caption).toBe(caption);
});
