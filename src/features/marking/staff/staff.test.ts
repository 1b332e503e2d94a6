/*
 * Checks the pure functions behind the staff lists: reading days, working time, counters and
 * colours from staffDays, and the views of shownOf.
 */
import {staffAttendanceMonth} from '@/contract/staffAttendance';

import {daysOf, statusColour, twoDigits, workedInList, workedShare, workedTime} from './staffDays';
import {shownOf, type StaffView} from './staffView';

// The null under 5 has to be gone before daysOf, which looks at the number alone and would keep
// it.
it('reads each day by its own number, also behind a missing one', () => {
  const day = {actual_status: 'Present'};
  const days = daysOf(staffAttendanceMonth({attendance_array: [{1: day}, {4: day}, {5: null}]})!);
  expect(days.map(({number}) => number)).toEqual([1, 4]);
});

const at = (time: string, date = '2026-12-05') => `${date} ${time}:00.0`;

// From 09:00 to 17:05 is 485 of the 540 minutes in nine hours. The text 'null' is no moment but
// isn't empty either, so the list says NA, where an empty time leaves it blank.
it.each([
  [at('09:00'), at('17:05'), '8:5 hrs', '8:05 hrs', 485 / 540],
  [at('08:30'), at('17:30'), '9:0 hrs', '9:00 hrs', 1],
  [at('22:00'), at('06:15', '2026-12-06'), '8:15 hrs', '8:15 hrs', 495 / 540],
  [at('09:00'), 'null', 'NA', 'NA', 0],
  [at('09:00'), '', '', 'NA', 0],
  [undefined, undefined, '', 'NA', 0],
  [at('17:00'), at('09:00'), 'NA', 'NA', 0],
])('from %s to %s', (in_time, out_time, inList, inDetail, share) => {
  const day = {in_time, out_time};
  expect([workedInList(day), workedTime(day)]).toEqual([inList, inDetail]);
  expect(workedShare(day)).toBeCloseTo(share);
});

it.each([
  [0, '00'],
  ['7', '07'],
  [12, '12'],
  [1.5, '1.5'],
  ['', '00'],
  [undefined, ''],
])('counts %p as %p', (count, shown) => expect(twoDigits(count)).toBe(shown));

// Every plain object inherits 'constructor', so a bare lookup would return a function for it.
it('takes only the colours that a status has', () => {
  expect([statusColour('Sunday'), statusColour('present'), statusColour('constructor')]).toEqual([
    '#D882DC',
    undefined,
    undefined,
  ]);
});

const rows = [
  {employeeId: 20, employeename: 'Ravi', departmentname: 'Computer Science'},
  {employeeId: 3, employeename: 'anil', departmentname: 'Office'},
  {departmentname: 'Science'},
  {employeeId: 100, employeename: 'Asha'},
];

// Search ignores case, but order doesn't: capitals sort before small letters, so 'anil' comes
// after 'Ravi'. Rows without the field go last.
it.each<[StaffView, (string | undefined)[]]>([
  [{by: 'all'}, ['Ravi', 'anil', undefined, 'Asha']],
  [{by: 'search', text: 'A'}, ['Ravi', 'anil', 'Asha']],
  [{by: 'search', text: ''}, ['Ravi', 'anil', undefined, 'Asha']],
  [{by: 'order', field: 'employeename'}, ['Asha', 'Ravi', 'anil', undefined]],
  [{by: 'order', field: 'employeeId'}, ['anil', 'Ravi', 'Asha', undefined]],
  [{by: 'department', name: 'science'}, ['Ravi', undefined]],
])('%j shows of a day', (view, names) => {
  expect(shownOf(rows, view).map(({employeename}) => employeename)).toEqual(names);
});
