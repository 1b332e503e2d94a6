import type {TimetablePeriod} from '../../src/contract/attendance';
import type {School, Teacher} from '../core/schools';

/** Eight periods of a school day; lunch lies between the fourth and the fifth. */
export const periods = [
  ['08:00', '08:40'],
  ['08:40', '09:20'],
  ['09:20', '10:00'],
  ['10:15', '10:55'],
  ['11:30', '12:10'],
  ['12:10', '12:50'],
  ['13:00', '13:40'],
  ['13:40', '14:20'],
].map(([from, to], index) => ({id: 21 + index, name: `Period ${index + 1}`, from: from!, to: to!}));

export const withTimes = periods.map(({id, name, from, to}): TimetablePeriod => ({
  id,
  name: `${name} (${from}-${to})`,
}));

/** The days on which a class has lessons, by their number from 1, Monday, and how many they are. */
const lessonsOn = [0, 8, 8, 8, 8, 8, 4, 0];

export type Lesson = {day: number; period: (typeof periods)[number]; teachers: Teacher[]};

/** The week of a class section. In one period of the week the class is split into two groups. */
export const lessonsOf = (school: School, sectionid: number): Lesson[] =>
  lessonsOn.flatMap((count, day) =>
    periods.slice(0, count).map((period, index) => {
      const place = sectionid * 3 + day * 7 + index;
      const at = (more: number) => school.teachers[(place + more) % school.teachers.length]!;
      return {day, period, teachers: day === 3 && index === 2 ? [at(0), at(4)] : [at(0)]};
    }),
  );
