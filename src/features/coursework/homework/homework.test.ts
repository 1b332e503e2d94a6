import dayjs from 'dayjs';

import {isOver, rowsByDay, subjectsAfter} from './homeworkFacts';

const records = [
  {id: 1, date: '05 Mar,26', subjectname: 'Maths'},
  {id: 2, date: '04 Mar,26', subjectname: 'English'},
  {id: 3, date: '05 Mar,26', subjectname: 'Maths'},
  {id: 4, subjectname: 'Hindi'},
];

it.each([
  [['All Subjects'], ['05 Mar,26', 3, 1, '04 Mar,26', 2, '', 4]],
  [[], ['05 Mar,26', 3, 1, '04 Mar,26', 2, '', 4]],
  [
    ['English', 'Hindi'],
    ['04 Mar,26', 2, '', 4],
  ],
  [['Music'], []],
])('the homework of %j stands by its day, the last record of a day first', (subjects, shown) => {
  const rows = rowsByDay(records, subjects);
  expect(rows.map(row => ('day' in row ? row.day : row.homework.id))).toEqual(shown);
});

it.each([
  [['All Subjects'], 'Maths', ['Maths']],
  [['Maths'], 'English', ['Maths', 'English']],
  [['Maths'], 'Maths', []],
  [['Maths', 'English'], 'All Subjects', ['All Subjects']],
])('of %j a tap on %s leaves %j', (chosen, tapped, left) => {
  expect(subjectsAfter(chosen, tapped)).toEqual(left);
});

it.each([
  ['15-03-2026', '14:30', '2026-03-15T14:30:59', false],
  ['15-03-2026', '14:30', '2026-03-15T14:31', true],
  ['15-03-2026', '14:30', '2026-03-16T09:00', true],
  ['15-03-2026', '', '2026-03-15T00:00', false],
  ['15-03-2026', '', '2026-03-15T00:01', true],
  ['15-03-2026', '', '2026-03-14T23:59', false],
  ['', '', '2026-03-15T09:00', false],
])('an answer due on %s at "%s" is too late at %s: %s', (deadlinedate, deadlinetime, now, over) => {
  expect(isOver({id: 1, deadlinedate, deadlinetime}, dayjs(now))).toBe(over);
});
