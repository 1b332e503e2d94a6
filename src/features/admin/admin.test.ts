import dayjs from 'dayjs';

import type {VisitorEntry} from '@/contract/admin';

import {formatWeekWindow, reportRows} from './reports/week';
import {rangeText, withDay} from './samples/dayRange';
import {countTable} from './students/countTable';
import {filterVisitors, timeOf} from './visitors/visits';

test.each([
  ['10-06-2026', '04 Jun - 10 Jun'],
  ['02-01-2027', '27 Dec - 02 Jan'],
  ['01-03-2028', '24 Feb - 01 Mar'],
  ['01-03-2027', '23 Feb - 01 Mar'],
])('The week up to %s is called %s', (end, label) => {
  expect(formatWeekWindow(end)).toBe(label);
});

it('puts each value under the name of its series, whatever their order', () => {
  const series = [
    {name: 'COMPUTER', data: [3, '4']},
    {name: 'Tablet', data: [9, 9]},
    {name: 'Mobile', data: [1]},
  ];
  expect(reportRows(['04 Jun', '05 Jun'], ['Mobile', 'Computer'], series)).toEqual([
    ['04 Jun', 1, 3],
    ['05 Jun', undefined, '4'],
  ]);
});

it('counts students that come as numbers, texts or nothing, by gender and kind', () => {
  const table = countTable({
    gender_array: [
      {key: 'm', label: 'Boys'},
      {key: 'f', label: 'Girls'},
    ],
    student_type_array: [{key: 'new', label: 'New'}],
    class_array: [
      {classname: 'I-A', student_count: '12', m_count: 5, f_count: '7', new_f_count: '2'},
      {classname: 'I-B', student_count: 3, m_count: '', f_count: 3, new_m_count: 1},
    ],
  });
  expect(table).toEqual({
    columns: ['Class', 'Student', 'Boys', 'Girls', 'New Boys', 'New Girls'],
    rows: [
      ['I-A', 12, 5, 7, 0, 2],
      ['I-B', 3, 0, 3, 1, 0],
    ],
    total: ['Total', 15, 5, 10, 1, 2],
  });
});

it('finds visitors by name or by the day on which they came, also without a time', () => {
  const visitors: VisitorEntry[] = [
    {name: 'Sana Khan', intime: '2026-12-31 23:59:00.0'},
    {name: 'Imran KHAN', intime: '2027-01-01 00:05:00.0'},
    {intime: ''},
  ];
  const found = (filter: Parameters<typeof filterVisitors>[1]) =>
    filterVisitors(visitors, filter).map(visitor => visitors.indexOf(visitor));
  expect(found({name: 'khan '})).toEqual([0, 1]);
  expect(found({day: dayjs('2027-01-01')})).toEqual([1]);
  expect(found({name: ''})).toEqual([0, 1, 2]);
  expect([visitors[1]!.intime, '', '2027-01-01'].map(timeOf)).toEqual(['00:05', '--', '--']);
});

it('begins a range of days anew after its end, or with an earlier day', () => {
  const taps = ['2026-06-07', '2026-06-10', '2026-06-12', '2026-06-01', '2026-06-01'];
  let range = {};
  const told = taps.map(day => rangeText((range = withDay(range, dayjs(day)))));
  expect(told).toEqual(['07 Jun-', '07 Jun-10 Jun', '12 Jun-', '01 Jun-', '01 Jun-01 Jun']);
});
