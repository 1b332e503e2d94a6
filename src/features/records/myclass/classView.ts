import type {MyStudentRecord} from '@/contract/pupils';
import {matchesText} from '@/lib/matchesText';
import {sortedBy} from '@/lib/sortedBy';

export const orders = [
  {name: 'By Name', key: ({name}: MyStudentRecord) => name ?? ''},
  {
    name: 'By Roll No',
    /** one that begins with no number comes last */
    key: ({roll_no}: MyStudentRecord) => {
      const number = parseInt(String(roll_no ?? ''), 10);
      return Number.isNaN(number) ? Infinity : number;
    },
  },
  {name: 'By Adm. No.', key: ({enrollmentno}: MyStudentRecord) => enrollmentno ?? ''},
];
export type Order = (typeof orders)[number];

/** What shows of the class: what a search finds, in the school's order, or everybody in another one. */
export type ClassView = {text: string} | {order: Order};
export const everybody: ClassView = {text: ''};

export const shownOf = (students: readonly MyStudentRecord[], view: ClassView) =>
  'text' in view
    ? students.filter(student => matchesText(student, ['name', 'id'], view.text))
    : sortedBy(students, view.order.key);
