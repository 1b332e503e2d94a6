import type dayjs from 'dayjs';

import type {DayCode} from '../../src/contract/attendance';
import type {StudentAttendanceStatus} from '../../src/contract/employee';
import {DMY, now, today} from '../core/dates';
import {kept, type School, type Student} from '../core/schools';
import {pupilsOf, taughtSections, type Pupil} from './roster';
import {codeOf} from './schoolDays';

type Day = dayjs.Dayjs;
type Status = StudentAttendanceStatus & {code: DayCode};

const statuses: Status[] = [
  {id: 1, name: 'Present', short_name: 'P', typeid: 1, code: 'P'},
  {id: 2, name: 'Absent', short_name: 'AB', typeid: 2, code: 'A'},
  {id: 3, name: 'Leave', short_name: 'L', typeid: 3, code: 'L'},
  {id: 4, name: 'Late', short_name: 'LT', typeid: 1, code: 'LC'},
  {id: 5, name: 'Half Day', short_name: 'HD', typeid: 1, code: 'HD'},
];

export const attendanceStatuses: StudentAttendanceStatus[] = statuses.map(
  ({code: _, ...status}) => status,
);

export const statusWith = (id: unknown) =>
  statuses.find(status => String(status.id) === String(id));

/** A roster as it was saved: whoever is not in it has no mark. */
export type Marks = {
  /** who marked it; the school does not know of every roster */
  by: string | null;
  at: string;
  statusOf: ReadonlyMap<number, number>;
};

/** What teachers have saved, by class or period and day. */
const savedMarks = kept((_school: School) => new Map<string, Marks>());

export const marksAt = (school: School, place: string) => savedMarks(school).get(place);

export const saveMarks = (school: School, place: string, by: string, entries: [number, number][]) =>
  void savedMarks(school).set(place, {
    by,
    at: now().format(`${DMY} HH:mm`),
    statusOf: new Map(entries),
  });

/** The places of all rosters of a kind on a day: "s_wise|05-03-2026". */
export const markedOn = (school: School, start: string) =>
  [...savedMarks(school).keys()].filter(place => place.startsWith(`${start}|`));

export const dayPlace = (sectionid: unknown, date: string) => `d_wise|${date}|${String(sectionid)}`;

const sampleOf = (pupils: readonly Pupil[], day: Day, by: string | null): Marks => ({
  by,
  at: `${day.format(DMY)} 08:${12 + (day.date() % 9)}`,
  statusOf: new Map(
    pupils.map(({studentid}) => {
      const code = codeOf(day, studentid);
      return [studentid, statuses.find(status => status.code === code)?.id as number];
    }),
  ),
});

/** The marks of a class for a day. Today two of the teacher's classes are marked already. */
export const dayMarks = (school: School, sectionid: number, day: Day): Marks | undefined => {
  const saved = marksAt(school, dayPlace(sectionid, day.format(DMY)));
  const pupils = pupilsOf(school, sectionid);
  const place = taughtSections(school).findIndex(({id}) => id === sectionid);
  const isOpen = day.isAfter(today()) || codeOf(day, 0) === 'H';
  const isMarked = !isOpen && (day.isBefore(today()) || place === 0 || place === 1);
  const by = place === 1 ? null : school.teachers[1]!.name;
  return saved ?? (isMarked ? sampleOf(pupils, day, by) : undefined);
};

/** How a student spent a day: as the teacher has saved it, or as the samples have it. */
export const dayCode = (
  school: School,
  {studentid, sectionid}: Pick<Student, 'studentid' | 'sectionid'>,
  day: Day,
): DayCode | '' => {
  const saved = marksAt(school, dayPlace(sectionid, day.format(DMY)));
  return saved ? (statusWith(saved.statusOf.get(studentid))?.code ?? '') : codeOf(day, studentid);
};
