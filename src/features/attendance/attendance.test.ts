/*
 * Checks the pure functions behind the attendance screens: month marks, yearly figures, lesson
 * times and cards, calendar colours and entries, and the period for punches. No screen is rendered
 * and no request is sent. The inputs mix number and string forms, day-first and year-first dates,
 * and values that can't be read, so the tables of cases also record what such input must turn
 * into. Days are passed in as fixed dates, which keeps the results independent of the clock.
 */
import dayjs from 'dayjs';

import {timetableData} from '@/contract/attendance';

import {dayColours, fromDay, staffEntry, studentEntry} from './calendar/calendarEntries';
import {marksOf, yearBars} from './month/attendanceMonth';
import {endsOf} from './rfid/punchPeriod';
import {cardsOf, lessonTime, variants} from './timetable/timetableCards';

it('marks each day by its own number, also behind a missing one', () => {
  // The key is the day, not the position: {4: 'A'} is second in the list but belongs to day 4. The
  // empty mark and 'constructor' must both drop out; the latter is a name that a plain object
  // inherits, so a bare lookup would find something for it.
  const marks = marksOf({
    studentattendance: [{1: 'P'}, {4: 'A'}, {5: ''}, {6: 'constructor'}, {31: 'LC'}],
  });
  expect([...marks].map(([day, {name}]) => `${day} ${name}`)).toEqual([
    '1 Present',
    '4 Absent',
    '31 Late Comings',
  ]);
});

// Whole and half days are kept as they are, the percentage loses its fraction (92.75 becomes 92),
// and text without a number, an empty string or an absent summary gives 0.
it.each([
  [{total_present_day: 150, total_attendance_day: '29', annual_per: '92.75'}, ['150', '29', '92']],
  [{total_present_day: '12.5', total_attendance_day: 'none', annual_per: ''}, ['12.5', '0', '0']],
  [undefined, ['0', '0', '0']],
])('writes the year %j as %j', (summary, figures) => {
  expect(yearBars(summary).map(({figure}) => figure)).toEqual(figures);
});

// The expected form is a 24-hour time with AM or PM behind it, so '02:30 PM' becomes '14:30 PM'
// and '12:10 am' becomes '00:10 AM'. Dots, spaces and absent separators are accepted, '9.3' means
// half past nine, and of a range the first time counts. An empty text stays empty, while one out
// of range or without a time gives 'Invalid date'.
it.each([
  ['14:30', '14:30 PM'],
  ['9:00', '09:00 AM'],
  ['09:05:00', '09:05 AM'],
  ['02:30 PM', '14:30 PM'],
  ['2:30p.m.', '14:30 PM'],
  ['02:30 P.M', '14:30 PM'],
  ['10:00 a.m.', '10:00 AM'],
  ['12:10 am', '00:10 AM'],
  ['12:10 PM', '12:10 PM'],
  ['9.30', '09:30 AM'],
  ['9.30 am', '09:30 AM'],
  ['02.30PM', '14:30 PM'],
  ['14.05', '14:05 PM'],
  ['9.05.00', '09:05 AM'],
  ['9.3', '09:30 AM'],
  ['0930', '09:30 AM'],
  ['930', '09:30 AM'],
  ['9', '09:00 AM'],
  ['2 p.m.', '14:00 PM'],
  ['09 : 30 AM', '09:30 AM'],
  ['9.30-10.15', '09:30 AM'],
  ['25:00', 'Invalid date'],
  ['09:75', 'Invalid date'],
  ['soon', 'Invalid date'],
  ['', ''],
])('shows the time %s as %s', (text, shown) => {
  expect(lessonTime(text)).toBe(shown);
});

/**
 * Holds two names and two pairs of times, all different, so that a card shows which fields its
 * variant has read.
 */
const group = (subjectname: string) => ({
  subjectname,
  teachername: 'Meera',
  employeename: 'Sanjay',
  fromtime: '08:00',
  totime: '08:40',
  starttime: '09:00',
  endtime: '09:40',
});
/**
 * Ids come as number and as string, and the period names have a full range, none, or one with dots
 * and a long dash. '1_9' points to a period that isn't listed and '1_1' holds a text instead of
 * lessons; neither may yield a card.
 */
const week = timetableData({
  period_array: [
    {id: 2, name: 'Period 2 (10:00 AM - 01:40 PM)'},
    {id: '1', name: 'Period 1'},
    {id: 3, name: 'Period 3 (9.30 – 10.15)'},
  ],
  dayperiodmap: {
    '1_2': [group('Hindi'), group('')],
    '2_1': [group('Maths'), group('Music')],
    '1_9': [group('English')],
    '3_4': [group('Physics')],
    '1_1': 'No class',
  },
});

// The same key is read in two ways: '2_1' is day 2, period 1 for a student, but period 2, day 1
// for staffOwn and adminClass. A student gets both lessons of a slot, the staff variants the
// first. The staff times come from the period's name, so 'Period 1' leaves them blank and join
// puts three spaces between 'Hindi' and 'Sanjay'.
it.each([
  ['student', 1, ['Hindi 08:00 AM 08:40 AM Meera', 'NA 08:00 AM 08:40 AM Meera']],
  ['student', 2, ['Maths 08:00 AM 08:40 AM Meera', 'Music 08:00 AM 08:40 AM Meera']],
  ['staffOwn', 1, ['Maths 10:00 AM 13:40 PM Sanjay']],
  ['staffClass', 2, ['Hindi   Sanjay']],
  ['staffOwn', 4, ['Physics 09:30 AM 10:15 AM Sanjay']],
  ['adminClass', 1, ['Maths 09:00 AM 09:40 AM Sanjay']],
  ['adminTeacher', 3, []],
] as const)('finds the lessons for %s on day %i', (variant, day, lessons) => {
  const cards = cardsOf(week, day, variants[variant]);
  expect(
    cards.map(card =>
      [card.subName, card.periodStartTime, card.periodEndTime, card.teacherName].join(' '),
    ),
  ).toEqual(lessons);
});

it('colours the days of a month, across its ends and with orange Sundays', () => {
  const march = dayjs('2024-03-15');
  // The first entry begins in February and the third ends in April, but just their days in March
  // count. Day 2 lies in the first two entries and comes out green, as in the later one. Days 3
  // and 31 are covered by green entries yet stay orange as Sundays, and the unreadable date
  // colours nothing.
  const colours = dayColours(
    [
      staffEntry({fromdate: '28-02-2024', todate: '2-3-2024', isholiday: true}),
      staffEntry({fromdate: '2024-03-02', todate: '2024-03-04'}),
      staffEntry({fromdate: '30-03-2024', todate: '02-04-2024'}),
      staffEntry({fromdate: 'soon'}),
    ],
    march,
  );
  const [orange, green] = ['#F29625', '#3ABC00'];
  // Sorted by day number, so the order in which the days were coloured doesn't matter.
  expect([...colours].sort(([one], [other]) => one - other)).toEqual([
    ...[
      [1, orange],
      [2, green],
      [3, orange],
      [4, green],
      [10, orange],
      [17, orange],
    ],
    ...[
      [24, orange],
      [30, green],
      [31, orange],
    ],
  ]);
});

it('keeps a holiday of several days until its last one', () => {
  const entries = [
    studentEntry({eventname: 'Quiz', eventdate: '9-3-2024'}),
    staffEntry({holiday: 'Holi', fromdate: '10-03-2024', todate: '12-03-2024'}),
    staffEntry({holiday: 'null', fromdate: '15-03-2024'}),
  ];
  // Without a day, fromDay gets undefined and keeps all the entries.
  const titles = (day?: string) =>
    fromDay(entries, day ? dayjs(day) : undefined).map(({title}) => title);
  expect(titles()).toEqual(['Quiz', 'Holi', 'NA']);
  // On the 11th the quiz of the 9th is over, but the holiday runs to the 12th and stays. By the
  // 13th it is gone as well. The title 'null' is shown as 'NA'.
  expect(titles('2024-03-11')).toEqual(['Holi', 'NA']);
  expect(titles('2024-03-13')).toEqual(['NA']);
});

it('sends the last days without leading zeros and an own period with them', () => {
  const today = dayjs('2024-03-05');
  // Seven days before 5 March is 27 February, as 2024 has a 29th.
  expect(endsOf({days: 7}, today)).toEqual({from: '27-2-2024', to: '5-3-2024'});
  const own = {from: '01-02-2024', to: '15-02-2024'};
  // A period of one's own comes back unchanged, leading zeros included, and today has no part in
  // it.
  expect(endsOf(own, today)).toEqual(own);
});
