import {orders, shownOf} from './classView';

const students = [
  {id: 7, name: 'asha', roll_no: '10', enrollmentno: 'B2'},
  {id: 8, name: 'Veer', roll_no: 'new', enrollmentno: 'B1'},
  {id: 9, roll_no: 2, enrollmentno: 'B1'},
  {id: 17, name: 'Asha', roll_no: '1a'},
];
const ids = (view: Parameters<typeof shownOf>[1]) => shownOf(students, view).map(({id}) => id);

test.each([
  ['By Name', [9, 17, 8, 7]],
  ['By Roll No', [17, 9, 7, 8]],
  ['By Adm. No.', [17, 8, 9, 7]],
])('%s everybody is listed once, equal ones as before', (name, sorted) => {
  expect(ids({order: orders.find(order => order.name === name)!})).toEqual(sorted);
});

test('A search finds names and ids, in the order of the school', () => {
  expect(ids({text: 'ASHA'})).toEqual([7, 17]);
  expect(ids({text: '7'})).toEqual([7, 17]);
});
