import type {MarkEntryStudent} from '@/contract/progress';

import {rowsToSend, stillUnsaved, withMark, type TypedMark} from './typedMarks';

const first: MarkEntryStudent = {studentid: 1, activityid: 7, remarks: 'Copy checked'};
const second: MarkEntryStudent = {studentid: 2, activityid: 7, old_marks: 0, studentResultId: 52};
const type = (...marks: [MarkEntryStudent, string][]) =>
  marks.reduce<TypedMark[]>(
    (typed, [student, text]) => withMark(typed, {student, marks: text}),
    [],
  );

test('A pupil has one mark for each activity, the one typed last, with the ids of the latest list', () => {
  const oral = {...first, activityid: 8};
  const typed = type([second, '4'], [first, '71'], [oral, ''], [second, '0']);
  const latest = [{...first, studentid: '1', studentResultId: 51}, oral, second];
  expect(rowsToSend(typed, latest)).toEqual([
    {studentid: 2, activityId: 7, marks: '0', remarks: null, studentResultId: 52},
    {studentid: '1', activityId: 7, marks: '71', remarks: 'Copy checked', studentResultId: 51},
    {studentid: 1, activityId: 8, marks: '', remarks: 'Copy checked', studentResultId: null},
  ]);
  // who has left the list is sent nowhere else
  expect(rowsToSend(typed, [second])).toHaveLength(1);
});

test.each([
  ['arrived', {old_marks: 71, studentResultId: 51}, 0],
  ['arrived with another number of digits', {old_marks: '71.0', studentResultId: 51}, 0],
  ['arrived as an emptied mark', {old_marks: undefined, studentResultId: 51}, 1],
  ['never arrived', {}, 1],
  ['has another value by now', {old_marks: 17, studentResultId: 51}, 1],
])('A mark whose save got no answer and that %s goes out again only if needed', (_, held, left) => {
  expect(stillUnsaved(type([first, '71']), [{...first, ...held}])).toHaveLength(left);
});
