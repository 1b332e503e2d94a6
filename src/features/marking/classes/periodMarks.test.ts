import {hasMarks, isAmong} from './periodMarks';

const statuses = [
  {id: 1, name: 'Present', short_name: 'P', typeid: 1},
  {id: 2, name: 'Absent', short_name: 'AB', typeid: 2},
  {id: 3, name: 'Leave', short_name: 'L', typeid: 3},
  {id: 4, name: 'Medical Leave', short_name: 'ML', typeid: 3},
];
const rows = ['1', 1, 2, 4].map((statusid, studentid) => {
  const typeid = statuses.find(({id}) => id === Number(statusid))?.typeid;
  return {studentid, statusid, typeid};
});
const names = {subjectname: 'English', classsectionname: 'IX-B'};
const counts = {createdby: null, totalabsentdays: '1', totalleavedays: 1};

it.each([
  ['the same counts', {...names, ...counts}, true],
  ['no counts at all', {...names, createdbyname: 'Meera'}, true],
  ['counts of an earlier save', {...names, ...counts, totalabsentdays: 0}, false],
  ['nobody who has marked it', names, false],
  ['another class', {...names, ...counts, classsectionname: 'IX-A'}, false],
])('a summary with %s', (_, card, expected) => {
  expect(isAmong([card], names, rows, statuses)).toBe(expected);
});

it('a roster has the marks of another one whatever else it says, and in any order', () => {
  const asText = rows.map(({studentid, statusid}) => ({studentid, statusid: String(statusid)}));
  expect(hasMarks(asText.reverse(), rows)).toBe(true);
  expect(hasMarks(asText.with(0, {studentid: 3, statusid: '1'}), rows)).toBe(false);
});
