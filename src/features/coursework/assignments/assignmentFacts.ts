import type {FormFile} from '@/components/files/pickAttachments';
import type {AssignmentRecord} from '@/contract/coursework';
import {formatDay, formatMoment} from '@/lib/dates';

const shownDay = 'DD MMM, YY';

/** When a homework was set, as the eye reads it. The teachers' records name the day it is set for. */
export const setOn = ({created_on, createdon}: AssignmentRecord, fromAdmin = false) => {
  const moment = fromAdmin ? createdon : created_on;
  return {date: formatDay(moment, shownDay, 'NA'), time: formatMoment(moment)};
};

export const dueOn = ({deadlinedate, deadlinetime}: AssignmentRecord) => ({
  date: formatDay(deadlinedate, shownDay, 'NA'),
  // A time is shown also where there is no day.
  time: deadlinetime ? formatMoment(`01-01-2000 ${deadlinetime}`) : '',
});

export const photoOf = (record: AssignmentRecord, fromAdmin = false) =>
  fromAdmin ? record.employeeimagefilepath : record.employeeimage;

export const filesOf = ({attachment_array}: AssignmentRecord) => attachment_array ?? [];

/** The homework of the chosen classes, or of all while none is chosen. */
export const ofClasses = (records: readonly AssignmentRecord[], classes: readonly string[]) =>
  records.filter(({classname = ''}) => !classes.length || classes.includes(classname));

const numberOf = (file: FormFile) =>
  Number(/^image_(\d+)/.exec(('name' in file ? file.name : file.filename) ?? '')?.[1] ?? 0);

/** The files of the form, what was added last as "image_3" and on: no name comes twice, also after a removal. */
export const numbered = (files: readonly FormFile[], before: readonly FormFile[]): FormFile[] => {
  const last = Math.max(before.length, ...before.map(numberOf));
  return files.map((file, place) =>
    place < before.length ? file : {...file, name: `image_${last + place - before.length + 1}`},
  );
};
