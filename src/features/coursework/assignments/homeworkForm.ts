import type {FormFile} from '@/components/files/pickAttachments';
import type {Choice, Id} from '@/contract/common';
import type {AssignmentRecord} from '@/contract/coursework';
import type {SchoolSection} from '@/contract/employee';
import {choiceOf} from '@/lib/choiceOf';
import {parseDay, serverDay} from '@/lib/dates';
import {isTextOf} from '@/lib/html/htmlText';
import {sameId} from '@/lib/sameId';

import type {HomeworkForm} from './assignmentService';

/** What the form holds: days as "DD-MM-YYYY", the time as "HH:mm". */
export type HomeworkValues = {
  class?: Choice;
  sections: readonly SchoolSection[];
  subject?: Choice;
  kind?: Choice;
  name: string;
  date: string;
  duedate: string;
  duetime: string;
  description: string;
  files: FormFile[];
};

export const emptyForm: HomeworkValues = {
  name: '',
  date: '',
  duedate: '',
  duetime: '',
  description: '',
  sections: [],
  files: [],
};

const dayOf = (text?: string) => {
  const day = parseDay(text);
  return day ? serverDay(day) : '';
};

/** A homework as the form begins with it; its files stay those that the school sent. */
export const formOf = (record: AssignmentRecord): HomeworkValues => ({
  class: choiceOf({id: record.classid, name: record.classname}),
  sections: [choiceOf({id: record.sectionid, name: record.sectionname}) ?? []].flat(),
  subject: choiceOf({id: record.subjectid, name: record.subjectname}),
  kind: choiceOf({id: record.assignmenttypeid, name: record.assignmenttype}),
  name: record.name ?? '',
  date: dayOf(record.date),
  duedate: dayOf(record.deadlinedate),
  duetime: /^\d{1,2}:\d\d/.exec(record.deadlinetime ?? '')?.[0].padStart(5, '0') ?? '',
  description: record.description ?? '',
  files: record.attachment_array ?? [],
});

/** What is sent; nobody's choice is an empty text. */
export const sentForm = (values: HomeworkValues, academicyearid: Id, id?: Id): HomeworkForm => ({
  academicyearid,
  classid: values.class?.id ?? '',
  sectionid: values.sections.map(section => section.id).join(', '),
  subjectid: values.subject?.id ?? '',
  assignmenttypeid: values.kind?.id ?? '',
  date: values.date,
  duedate: values.duedate,
  description: values.description,
  duetime: values.duetime,
  name: values.name,
  id,
});

/** Whether the school has set this homework for one of its sections. */
export const isSet = (record: AssignmentRecord, values: HomeworkValues) =>
  isTextOf(record.name, values.name) &&
  sameId(record.classid, values.class?.id) &&
  sameId(record.subjectid, values.subject?.id) &&
  values.sections.some(({id}) => sameId(id, record.sectionid)) &&
  dayOf(record.date) === values.date;

/** Why a day can't be the homework's, or its last one. */
export const refusedDate = (day: string, today: Parameters<typeof parseDay>[0]) =>
  parseDay(day)?.isBefore(parseDay(today))
    ? 'Please select current date or future date'
    : undefined;

export const refusedDueDate = (day: string, date: string) => {
  const first = parseDay(date);
  return !first || parseDay(day)?.isBefore(first)
    ? 'Due date should be either equal or greater than assignment date'
    : undefined;
};
