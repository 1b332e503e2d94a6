/*
 * Checks the order, the stability and the harmlessness of sortedAsText on one small list.
 */
import {sortedAsText} from './sorting';

test('students are sorted by text, equal ones stay in order, and the stored list stays as it is', () => {
  // Numbers and texts are mixed, the name records the starting place, and freezing makes sorting
  // in place throw.
  const students = Object.freeze(
    [2, '10', 1, 2].map((studentrollno, place) => ({studentrollno, name: `${place}`})),
  );
  const names = sortedAsText(students, 'studentrollno').map(({name}) => name);
  // As texts the order is 1, 10, 2, 2, which were places 2, 1, 0 and 3.
  expect(names).toEqual(['2', '1', '0', '3']);
});
