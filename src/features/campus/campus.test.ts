import dayjs from 'dayjs';

import {endingOf} from '@/components/files/downloadFiles';

import {attenderCode} from './attender/attenderCode';
import {narrowed, stateOf, type Narrowing} from './library/books';
import {dishesOf} from './meals/mealFacts';

test.each([
  ['05-01-2027', '', '2026-12-17', 'issued'],
  ['30-11-2026', '', '2026-12-01', 'overdue'],
  ['17-12-2026', '', '2026-12-17', 'issued'],
  ['01-01-2020', '03-01-2020', '2026-12-17', 'returned'],
  ['soon', '', '2026-12-17', 'issued'],
])('A book due %s, returned "%s", is on %s: %s', (duedate, returndate, today, state) => {
  expect(stateOf({duedate, returndate}, dayjs(today))).toBe(state);
});

test.each<[Narrowing, string]>([
  [{text: 'ALGEBRA'}, 'Algebra'],
  [{text: 'ab-12'}, ''],
  [{text: 'AB-12'}, 'Algebra'],
  [{text: ' '}, 'Algebra Atlas'],
  [{filter: 'in'}, 'Atlas'],
  [{filter: 'out'}, 'Algebra'],
  [{filter: 'both'}, 'Algebra Atlas'],
])(
  'A search minds the letters of accession numbers only, a filter what is back: %j',
  (by, found) => {
    const books = [
      {bookname: 'Algebra', accessionno: 'AB-12', returndate: ''},
      {bookname: 'Atlas', accessionno: 'R-1', returndate: '01-02-2026'},
    ];
    const names = narrowed(books, by).map(({bookname}) => bookname);
    expect(names.join(' ')).toBe(found);
  },
);

test('The gate reads who the student is, in any script and with the types of the record', () => {
  const student = {studentprofileid: 50001, studentname: 'आरव शर्मा', enrollmentno: undefined};
  const code = attenderCode(student, dayjs('2026-12-05'));
  expect(Buffer.from(code, 'base64').toString('utf8')).toBe(
    '{"enrollmentno":"","studentname":"आरव शर्मा","studentprofileid":50001,"date":"05-12-2026"}',
  );
});

test('A dish belongs to its meal, whether ids come as numbers or as text', () => {
  const menu = [
    {frequency_id: '2', menuname: 'Rice'},
    {frequency_id: 1, menuname: 'Dal'},
    {frequency_id: 2},
    {menuname: 'Lost'},
  ];
  expect(dishesOf({id: 2}, menu)).toEqual([menu[0]]);
});

test.each([
  ['https://school.example/files/menu.PDF?week=1/2.5', 'PDF'],
  ['https://school.example/v1.2/menu', undefined],
  ['https://school.example', undefined],
  ['https://school.example/menu.tar.gz#top', 'gz'],
])('The ending of %s is that of its file', (address, ending) => {
  expect(endingOf(address)).toBe(ending);
});
