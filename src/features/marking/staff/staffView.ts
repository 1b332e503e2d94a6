import type {StaffAttendanceViewRow} from '@/contract/staffAttendance';
import {matchesText} from '@/lib/matchesText';

export const orders = [
  {name: 'By Name', value: 'employeename'},
  {name: 'By Employee Id', value: 'employeeId'},
] as const;
type Order = (typeof orders)[number]['value'];

/** What the list shows of a day. Each choice takes the place of the one before: they never combine. */
export type StaffView =
  | {by: 'search'; text: string}
  | {by: 'order'; field: Order}
  | {by: 'department'; name: string}
  | {by: 'all'};

/** Numbers by their value, texts letter by letter with the capitals first, nothing at the end. */
const inOrder = (field: Order) => (row: StaffAttendanceViewRow, next: StaffAttendanceViewRow) => {
  const [one, other] = [row[field] ?? '', next[field] ?? ''];
  if (one === '' || other === '') {
    return Number(one === '') - Number(other === '');
  }
  return one < other ? -1 : Number(one > other);
};

export const shownOf = (rows: readonly StaffAttendanceViewRow[], view: StaffView) => {
  switch (view.by) {
    case 'search':
      return rows.filter(row => matchesText(row, ['employeename'], view.text));
    case 'order':
      return [...rows].sort(inOrder(view.field));
    case 'department':
      return rows.filter(row => matchesText(row, ['departmentname'], view.name));
    default:
      return rows;
  }
};
