/*
 * Turns a summary into columns, rows and a total row, which are kept in step because all three are
 * derived from the same list of counts.
 */
import type {StudentCountSummary} from '@/contract/admin';
import {wholeNumber} from '@/lib/chartData';

/** The table of a report: a column for each gender, and for each kind of student by gender. */
export const countTable = ({
  gender_array,
  student_type_array,
  class_array,
}: Pick<StudentCountSummary, 'gender_array' | 'student_type_array' | 'class_array'>) => {
  const genders = gender_array ?? [];
  // Defines label and field together. A gender with key 'm' reads 'm_count', and a type 'new' adds
  // 'new_m_count'. Two genders and two types make 1 + 2 + 4 = 7 counts.
  const counts = [
    {label: 'Student', field: 'student_count'},
    ...genders.map(({key, label = ''}) => ({label, field: `${key}_count`})),
    ...(student_type_array ?? []).flatMap(type =>
      genders.map(({key, label = ''}) => ({
        label: `${type.label ?? ''} ${label}`,
        field: `${type.key}_${key}_count`,
      })),
    ),
  ];
  const classes = class_array ?? [];
  // One line of numbers per class, in the order of counts; a value that yields no whole number
  // counts as 0. Both the rows and the sums use these, and without classes the totals are 0.
  const figures = classes.map(row => counts.map(({field}) => wholeNumber(row[field]) ?? 0));
  return {
    columns: ['Class', ...counts.map(({label}) => label)],
    rows: classes.map(({classname = ''}, at) => [classname, ...figures[at]!]),
    total: ['Total', ...counts.map((_, at) => figures.reduce((sum, row) => sum + row[at]!, 0))],
  };
};
