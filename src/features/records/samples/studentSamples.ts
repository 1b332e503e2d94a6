import type {Choice} from '@/contract/common';
import {matchesText} from '@/lib/matchesText';
import type {SampleStudent} from '@/navigation/params';

/** A student of the sample search, with the document that each of them has. */
type StudentDocumentRow = SampleStudent & {classId: string};

export const students = (
  [
    ['Aditi Rawat', '1', 'I', '1415'],
    ['Farhan Qureshi', '2', 'II', '1425'],
    ['Jaspreet Kaur', '3', 'III', '1435'],
    ['Nikhil Pant', '4', 'IV', '1445'],
    ['Rohan Mathur', '5', 'V', '1455'],
    ['Rohan Mathur', '5', 'V', '1458'],
  ] as const
).map(([Name, classId, Class, EnrollmentNo]): StudentDocumentRow => ({
  Name,
  classId,
  Class,
  EnrollmentNo,
  DocumentUploadDate: '14 July 2021 | 1.4 Mb',
}));

const everyClass = '-1';
export const classes: Choice[] = [
  {id: everyClass, name: 'All'},
  ...['I', 'II', 'III', 'IV', 'V'].map((name, place) => ({id: String(place + 1), name})),
];

/** The students of a class whose name or number holds the text. */
export const found = (chosen: Choice | undefined, text: string) =>
  students.filter(
    student =>
      (!chosen || chosen.id === everyClass || student.classId === chosen.id) &&
      matchesText(student, ['Name', 'EnrollmentNo'], text),
  );
