import type {LeaveRecordEntry} from '@/contract/leave';

import {filterRecords, longDay, statusChoices} from './leaveRecords';

it('finds records by department, by status, by both and by neither', () => {
  const records: LeaveRecordEntry[] = [
    {departmentid: '7', status: 'Approved'},
    {departmentid: 7, status: 'Hold'},
    {departmentid: 8, status: 'Approved'},
    {},
  ];
  const department = {id: 7, name: 'Office'};
  const status = {id: '2', name: 'Approved'};
  const found = (filter: Parameters<typeof filterRecords>[1]) =>
    filterRecords(records, filter).map(record => records.indexOf(record));
  expect(found({})).toEqual([0, 1, 2, 3]);
  expect(found({department})).toEqual([0, 1]);
  expect(found({status})).toEqual([0, 2]);
  expect(found({department, status})).toEqual([0]);
});

it('reads the statuses, the last one of a record that names several', () => {
  const leave_status: Record<string, string>[] = [{1: 'New'}, {2: 'Approved', 3: 'Hold'}];
  expect(statusChoices({data: {leave_status}})).toEqual([
    {id: '1', name: 'New'},
    {id: '3', name: 'Hold'},
  ]);
});

it.each([
  ['05-03-2026 14:05:00', '5th Mar, 2026'],
  ['01-03-2026', '1st Mar, 2026'],
  ['11-03-2026', '11th Mar, 2026'],
  ['12-03-2026', '12th Mar, 2026'],
  ['22-03-2026', '22nd Mar, 2026'],
  ['23-03-2026', '23rd Mar, 2026'],
  ['31-03-2026', '31st Mar, 2026'],
  ['', ''],
])('%j is %j', (moment, day) => {
  expect(longDay(moment)).toBe(day);
});
