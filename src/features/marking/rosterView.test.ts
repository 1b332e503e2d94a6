/*
 * Checks which rows a view shows, and in what order, after filters, searches and sorts are applied
 * alone or on top of each other. Views hold places in the roster, which the helper turns into
 * student ids so that the cases stay readable.
 */
import {classLook} from './classes/classLook';
import {hostelLook} from './hostel/hostelLook';
import {everybody, filtered, searched, shownOf, sorted, type View} from './rosterView';

const [present, absent] = [1, 2];
/**
 * The odd rows are deliberate test input: a status given as text, a name in small letters, two
 * namesakes and a row without a name.
 */
const rows = [
  {studentid: 1, name: 'Zoya Rao', enrollmentno: '9', statusid: present},
  {studentid: 2, name: 'anil Mehta', enrollmentno: '10', statusid: '2'},
  {studentid: 3, name: 'Rahul Rao', enrollmentno: '11', statusid: absent},
  {studentid: 4, name: 'Rahul Rao', enrollmentno: '2', statusid: present},
  {studentid: 5, enrollmentno: '', statusid: absent},
];
type Row = (typeof rows)[number];
const ids = (view: View<Row>, of = rows) => shownOf(of, view).map(place => of[place]!.studentid);

const [byName, byAdmission] = classLook.orders as [
  (typeof classLook.orders)[0],
  (typeof classLook.orders)[0],
];

// Capitals sort before small letters, so "Zoya" precedes "anil", and the nameless row leads.
// Admission numbers compare as texts: "10", "11", "2", "9".
it.each([
  ['a search finds whatever the case', searched(rows, 'RAO'), [1, 3, 4]],
  [
    'an emptied search shows everybody',
    searched(rows, '', filtered(rows, absent)),
    [1, 2, 3, 4, 5],
  ],
  ['a corrected search stays within the filter', searched(rows, 'ra', filtered(rows, absent)), [3]],
  ['a filter ends the search before it', filtered(rows, absent), [2, 3, 5]],
  ['names go letter by letter, namesakes stay in line', sorted(rows, byName), [5, 3, 4, 1, 2]],
  ['admission numbers are texts', sorted(rows, byAdmission), [5, 2, 3, 4, 1]],
  [
    'an order keeps to those shown, and a search after it to the order',
    searched(rows, 'rahul', sorted(rows, byAdmission, filtered(rows, absent))),
    [3],
  ],
])('%s', (_, view, expected) => {
  expect(ids(view)).toEqual(expected);
});

// Marking student 3 present leaves the old view as it was, because its places are fixed. The
// search then applies the filter again to the new marks: 3 drops out, and 5 has no name to match.
it('keeps whoever is marked in sight until the next choice', () => {
  const view = filtered(rows, absent);
  const marked = rows.map(row => (row.studentid === 3 ? {...row, statusid: present} : row));
  expect(ids(view, marked)).toEqual([2, 3, 5]);
  expect(ids(searched(marked, 'a', view), marked)).toEqual([2]);
  expect(ids(everybody, marked)).toHaveLength(5);
});

// The results are places, not ids: the missing number comes first, then 9, then 10. As texts, "10"
// would come before "9".
it('compares the roll numbers of a hostel as what they are', () => {
  const residents = [{rollNo: 10}, {rollNo: null}, {rollNo: 9}];
  const order = hostelLook.orders.find(({name}) => name === 'Roll No.')!;
  expect(shownOf(residents, sorted(residents, order))).toEqual([1, 2, 0]);
});
