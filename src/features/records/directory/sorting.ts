import type {DirectoryStudentRecord} from '@/contract/directory';

export const sortings = [
  {id: 'enrollmentno', name: 'Admission No'},
  {id: 'studentrollno', name: 'Roll No'},
] as const satisfies {id: keyof DirectoryStudentRecord; name: string}[];

export type SortKey = (typeof sortings)[number]['id'];

/** Sorts a copy by text, so that 10 stands before 9; equal ones keep their order. */
export const sortedBy = (students: readonly DirectoryStudentRecord[], key: SortKey) => {
  const text = (student: DirectoryStudentRecord) => String(student[key] ?? '');
  return [...students].sort((one, other) =>
    text(one) < text(other) ? -1 : text(one) > text(other) ? 1 : 0,
  );
};
