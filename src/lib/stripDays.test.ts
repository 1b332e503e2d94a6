/*
 * Compares only the first and last day of each strip, with the weekday written out, so a shifted
 * start shows at once.
 */
import dayjs from 'dayjs';

import {monthOf, weekOf} from './stripDays';

const ends = (days: dayjs.Dayjs[]) =>
  [days[0]!, days.at(-1)!].map(day => day.format('ddd DD-MM-YYYY'));

// For Sunday 03-03-2024 `(0 + 6) % 7` goes back six days, to Monday 26-02-2024, across the leap
// day.
test.each([
  ['2025-01-02T18:30', 'Mon 30-12-2024', 'Sun 05-01-2025'],
  ['2024-03-03T00:00', 'Mon 26-02-2024', 'Sun 03-03-2024'],
  ['2024-03-04T23:59', 'Mon 04-03-2024', 'Sun 10-03-2024'],
])('the week of %s runs from Monday to Sunday', (moment, ...week) => {
  expect(ends(weekOf(dayjs(moment)))).toEqual(week);
});

test('a month has all its days, also in a leap year', () => {
  expect(ends(monthOf(dayjs('2024-02-29T12:00')))).toEqual(['Thu 01-02-2024', 'Thu 29-02-2024']);
});
