import {
  formatDay,
  formatTime,
  getDaysArray,
  GetMonth,
  getNoOfDaysTwoDates,
  GetTime,
  parseDay,
  parseMoment,
} from './dates';

it.each([
  ['05-03-2023', '2023-03-05'],
  ['5/3/2023 10:30', '2023-03-05'],
  ['13-03-2023', '2023-03-13'],
  ['03-13-2023', '2023-03-13'],
  ['2023-03-05', '2023-03-05'],
  ['2023-03-05T23:30:00.000Z', '2023-03-05'],
  ['05 Mar, 2023', '2023-03-05'],
  ['05 Mar,24', '2024-03-05'],
  ['05 Mar 10:30', undefined],
  ['2023 Mar, 05', '2023-03-05'],
  ['March 5, 2023', '2023-03-05'],
  ['31-02-2023', undefined],
  ['29-02-2024', '2024-02-29'],
  ['soon', undefined],
  [`${new Date(1969, 2, 5, 23).getTime()}`, '1969-03-05'],
  ['', undefined],
  [null, undefined],
])('reads %s as the day %s', (text, day) => {
  expect(parseDay(text)?.format('YYYY-MM-DD')).toBe(day);
});

it.each([
  ['05-03-2023 09:15', '09:15:00'],
  ['05-03-2023 12:05 AM', '00:05:00'],
  ['05-03-2023 02:30:10 pm', '14:30:10'],
  ['05-03-2023 02:30 p.m.', '14:30:00'],
  ['05 Mar,24 12:30 A.M', '00:30:00'],
  ['2023-03-05T18:45:00.000Z', '18:45:00'],
  ['05-03-2023', '00:00:00'],
  [`${new Date(2023, 2, 5, 9, 15).getTime()}`, '09:15:00'],
  [`${new Date(2023, 2, 5, 9, 15).getTime() / 1000}`, '09:15:00'],
])('reads the time of %s as %s', (text, time) => {
  expect(parseMoment(text)?.format('HH:mm:ss')).toBe(time);
});

it.each([
  ['05-03-2023 09:15', undefined, '05 Mar, 2023'],
  ['5-3-2023', 'DDMM', '5 Mar'],
  ['01-02-2024', 'DDMMYY', '01 Feb 2024'],
  ['01-02-2024', 'MMDDYY', 'Feb 01 2024'],
  ['31/12/2023', 'MMDD,YYYY', 'Dec 31, 2023'],
  ['25-03-2023 10:30', 'DDMM,YY', '25 Mar, 23'],
  ['03-25-2023', 'DDMM,YY', '25 Mar, 23'],
  ['25-03-2023', 'MMDD, YY', '25 Mar, 2023'],
  ['2023-03-25', 'DDMM,YYYY', '25 Mar, 23'],
  ['45-45-2023', 'DDMM', 'N/A'],
  ['', 'DDMM', 'N/A'],
  [undefined, undefined, 'N/A'],
])('shows %s in the form %s as %s', (date, format, shown) => {
  expect(GetMonth(date, format)).toBe(shown);
});

it.each([
  ['13:05:00', '1:05 PM'],
  ['00:30', '12:30 AM'],
  ['12:00:00', '12:00 PM'],
  ['9:5', '9:05 AM'],
  ['02:30 PM', '02:30 PM'],
  ['', undefined],
  [null, undefined],
])('shows the time %s as %s', (time, shown) => {
  expect(formatTime(time)).toBe(shown);
});

it.each([
  ['05-03-2023', '05-03-2023', undefined, '1 Day'],
  ['06-03-2023', '05-03-2023', undefined, '2 Days'],
  ['04-03-2023', '05-03-2023', undefined, '0 Day'],
  ['2023-03-31', '2023-03-01', 'YYYY-MM-DD', '31 Days'],
  ['', '05-03-2023', undefined, 'N/A'],
])('counts the days to %s from %s', (end, start, pattern, days) => {
  expect(getNoOfDaysTwoDates(end, start, pattern)).toBe(days);
});

it('gives times, shown days and the days of a month', () => {
  expect(GetTime('05-03-2023 10:30 AM')).toBe('10:30');
  expect(GetTime('05-03-2023')).toBeUndefined();
  expect(formatDay('05-03-2023')).toBe('05 Mar, 2023');
  expect(formatDay('', undefined, 'NA')).toBe('NA');
  const days = getDaysArray('10-02-2024');
  expect(days).toHaveLength(29);
  expect(days[28]).toEqual({dayName: 'Th', fullDate: '29-02-2024', day: 29});
});
