import type {AttendanceMonth, AttendanceSummary, DayCode} from '@/contract/attendance';
import type {Id} from '@/contract/common';
import {Colors} from '@/styling/variables';

/** Whose attendance a screen shows; an employee names the student. */
export type Whose = {academicyearid: Id; studentid?: Id};

type Mark = {name: string; count: keyof AttendanceSummary; colour: string};

/** The marks of a day and what stands under the month about each, in the order of the cards. */
export const marks: Record<DayCode, Mark> = {
  P: {name: 'Present', count: 'current_month_present_day', colour: Colors.themeSuccess},
  A: {name: 'Absent', count: 'current_month_absent_day', colour: Colors.error},
  HD: {name: 'Half Days', count: 'current_month_halfday', colour: Colors.themeWarning},
  LC: {name: 'Late Comings', count: 'current_month_latecoming', colour: Colors.themeInfo},
  L: {name: 'Leaves', count: 'current_month_leave_day', colour: Colors.text},
  H: {name: 'Holidays', count: 'current_month_holiday', colour: Colors.themePink},
};

/** The mark of each day by its number. A day that the server leaves out hides no other one. */
export const marksOf = (month: AttendanceMonth | undefined): ReadonlyMap<number, Mark> =>
  new Map(
    (month?.studentattendance ?? []).flatMap(entry =>
      Object.entries(entry).flatMap(([day, code]) =>
        Object.hasOwn(marks, code) ? [[Number(day), marks[code as DayCode]] as const] : [],
      ),
    ),
  );

const numberOf = (value: string | number | undefined) => parseFloat(String(value)) || 0;

const written = (value: number) => (Number.isInteger(value) ? String(value) : value.toFixed(1));

/** The year so far: each bar is full at 100, the number beside it tells the rest. */
export const yearBars = (summary: AttendanceSummary = {}) =>
  [
    {title: 'Total No. of Days Present', value: numberOf(summary.total_present_day)},
    {title: 'Total Attendance Days', value: numberOf(summary.total_attendance_day)},
    {title: 'Annual Percentage Till Date', value: Math.trunc(numberOf(summary.annual_per))},
  ].map(bar => ({...bar, figure: written(bar.value)}));
