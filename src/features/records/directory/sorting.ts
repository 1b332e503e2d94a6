/*
 * Offers the two fields by which students can be sorted, and the sorting itself.
 */
import type {DirectoryStudentRecord} from '@/contract/directory';
import {sortedBy} from '@/lib/sortedBy';

/**
 * The ids stay literal for SortKey, and satisfies rejects any that is no field of the record.
 */
export const sortings = [
  {id: 'enrollmentno', name: 'Admission No'},
  {id: 'studentrollno', name: 'Roll No'},
] as const satisfies {id: keyof DirectoryStudentRecord; name: string}[];

/**
 * Follows the list above: a new entry there widens this type.
 */
export type SortKey = (typeof sortings)[number]['id'];

/** Numbers are sorted as texts too: 10 stands before 9. */
export const sortedAsText = (students: readonly DirectoryStudentRecord[], key: SortKey) =>
  sortedBy(students, student => String(student[key] ?? ''));
