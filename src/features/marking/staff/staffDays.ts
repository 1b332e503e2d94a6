import type {StaffAttendanceDay, StaffAttendanceMonth} from '@/contract/staffAttendance';
import {parseMoment} from '@/lib/dates';
import {statusFills, paleColours} from '@/styling/statusColours';
import {Colors} from '@/styling/variables';

/** The month's counters in the order of their tiles. */
export const counters: readonly {
  name: string;
  count: keyof StaffAttendanceMonth;
  colour: string;
}[] = [
  {name: 'Present', count: 'totalpresentdays', colour: paleColours.good},
  {name: 'Absent', count: 'totalabsentdays', colour: '#FFD9DC'},
  {name: 'Half Day', count: 'total_halfdays', colour: '#D2F3FF'},
  {name: 'Holiday', count: 'total_holiday', colour: '#FBE7FC'},
  {name: 'Leave', count: 'totalleavedays', colour: '#FFE8CB'},
  {name: 'Late Coming', count: 'total_latecoming', colour: '#EBDDCC'},
];

/** Single digits get a zero before them; halves stay as they came. */
export const twoDigits = (count: unknown) => {
  const number = Number(count ?? NaN);
  return Number.isInteger(number) && number >= 0 && number < 10
    ? `0${number}`
    : String(count ?? '');
};

const weekdays = ['Sunday', 'Monday', 'Tuesday', 'Wednesday', 'Thursday', 'Friday', 'Saturday'];

const colours: Record<string, string> = {
  ...Object.fromEntries(weekdays.map(name => [name, '#D882DC'])),
  Present: statusFills.good,
  'On Duty': statusFills.good,
  'Short Leave': statusFills.good,
  Absent: statusFills.bad,
  'Half Day': statusFills.partly,
  'First Half Leave': statusFills.partly,
  'Second Half Leave': statusFills.partly,
  Holiday: '#D882DC',
  Leave: Colors.themeWarning,
  'Comp-Off': Colors.themeWarning,
  'Late Coming': '#BB8543',
  'On VACATION': '#FF1493',
};

/** The ground of a status; undefined for one that has no colour of its own. */
export const statusColour = (status = '') =>
  Object.hasOwn(colours, status) ? colours[status] : undefined;

/** A weekly off is told by its remarks, where it has any. */
export const statusInList = ({actual_status = '', remarks}: StaffAttendanceDay) =>
  (weekdays.includes(actual_status) && remarks) || actual_status;

/** The month's days by their own numbers: one that the server leaves out moves no other. */
export const daysOf = ({attendance_array}: StaffAttendanceMonth) =>
  (attendance_array ?? []).flatMap(entry =>
    Object.entries(entry).flatMap(([number, day]) =>
      Number(number) ? [{number: Number(number), day}] : [],
    ),
  );

/** Between coming and going; undefined while either is not known. */
const worked = ({in_time, out_time}: StaffAttendanceDay) => {
  const [from, to] = [parseMoment(in_time), parseMoment(out_time)];
  const minutes = from && to ? to.diff(from, 'minute') : -1;
  return minutes < 0 ? undefined : {hours: Math.floor(minutes / 60) % 24, minutes: minutes % 60};
};

/** In the list without zeros, "8:5 hrs", and empty for a day on which nobody came or went. */
export const workedInList = (day: StaffAttendanceDay) => {
  const time = worked(day);
  return time ? `${time.hours}:${time.minutes} hrs` : day.in_time && day.out_time ? 'NA' : '';
};

export const workedTime = (day: StaffAttendanceDay) => {
  const time = worked(day);
  return time ? `${time.hours}:${String(time.minutes).padStart(2, '0')} hrs` : 'NA';
};

/** How much of nine hours; more than 1 after a longer day. */
export const workedShare = (day: StaffAttendanceDay) => {
  const {hours, minutes} = worked(day) ?? {hours: 0, minutes: 0};
  return (hours * 60 + minutes) / (9 * 60);
};
