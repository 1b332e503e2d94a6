/*
 * Checks the pure functions of taskFacts: choosing tasks by status and search, comparing days,
 * writing dates for sending, and naming a file.
 */
import type {AdhocTask} from '@/contract/staffwork';

import {allStatuses, estimateOf, fileNameOf, isPossible, openedAt, tasksIn} from './taskFacts';

/**
 * Tasks 1 and 2 hold the same status as text and as number. Task 3 matches the search but has
 * another status, and task 4 has no name, so only an empty search keeps it.
 */
const tasks: AdhocTask[] = [
  {taskid: 1, taskname: 'Atlases', statusid: '2'},
  {taskid: 2, taskname: 'Order an ATLAS', statusid: 2},
  {taskid: 3, taskname: 'Atlas', statusid: 5},
  {taskid: 4, statusid: 2},
];

it.each([
  ['everything', allStatuses, '', [1, 2, 3, 4]],
  ['a status, as number or text', {id: 2, name: 'Pending'}, '', [1, 2, 4]],
  ['what a search finds in it', {id: '2', name: 'Pending'}, 'atlas', [1, 2]],
])('shows %s', (_, status, search, ids) => {
  expect(tasksIn(tasks, {status, search}).map(({taskid}) => taskid)).toEqual(ids);
});

// Months count from 0 in `Date`, so (2026, 1, 2) is 2 February. Compared as texts, "02-02-2026"
// would come before "15-01-2026" and be refused.
it.each([
  ['a day of the next month', '15-01-2026 3:07:09', new Date(2026, 1, 2), true],
  ['the same day', '15-01-2026 3:07:09', new Date(2026, 0, 15), true],
  ['the day before', '15-01-2026 3:07:09', new Date(2026, 0, 14), false],
  ['any day for an undated task', '', new Date(2020, 0, 1), true],
])('compares days, not texts: %s', (_, created, day, isTaken) => {
  expect(isPossible(day, created)).toBe(isTaken);
});

it('writes the dates of a task as its form sends them', () => {
  // The clock stands at 15:07:09, which shows that the hour is written as 3, on twelve hours and
  // without a leading zero.
  jest.useFakeTimers({now: new Date(2026, 0, 15, 15, 7, 9)});
  expect(openedAt()).toBe('15-01-2026 3:07:09');
  expect(estimateOf(new Date(2026, 1, 2))).toBe('02-02-2026  12:00:00');
  jest.useRealTimers();
});

it('names the new photo, else the stored file, else none', () => {
  const photo = {id: 0, type: 'image/jpeg', size: 1, name: 'x', uri: 'file:///cache/crop-1.jpg'};
  const stored = '{"filename":"plan.pdf"}';
  expect(fileNameOf(photo, stored)).toBe('crop-1.jpg');
  // A cut-off text and an object without a file name both count as no file.
  expect(
    ['{"filename":', '{}', undefined, stored].map(file => fileNameOf(undefined, file)),
  ).toEqual(['Upload file', 'Upload file', 'Upload file', 'plan.pdf']);
});
