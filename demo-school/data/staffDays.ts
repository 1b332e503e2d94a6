import type {Dayjs} from 'dayjs';

import {now, today} from '../core/dates';
import {kept, type School} from '../core/schools';
import type {Colleague} from './roster';
import {daysOf, holidaysOf} from './schoolDays';

export type StaffDay = {status: string; remarks?: string; from?: string; to?: string};

/** The clock-ins by phone: a day's first one is the arrival, its last one the departure. */
export const punchesOf = kept((_school: School): Dayjs[] => []);

/**
 * What the sample teacher did on the n-th working day of a month; on all others she was present. Nothing
 * stands for the 12th to 14th: one of them falls on the 17th, of which the school has no record.
 */
const own: Record<number, StaffDay> = {
  2: {status: 'Late Coming', from: '08:52', to: '14:35'},
  4: {status: 'Half Day', from: '07:40', to: '11:05'},
  5: {status: 'On Duty', from: '09:00', to: '17:05'},
  // She forgot to clock out: the server writes the text "null" for that time.
  6: {status: 'Present', from: '07:38', to: 'null'},
  7: {status: 'Absent'},
  8: {status: 'Short Leave', from: '07:45', to: '13:10'},
  9: {status: 'Work From Home'},
  10: {status: 'Leave'},
  11: {status: 'First Half Leave', from: '11:30', to: '16:30'},
  15: {status: 'Second Half Leave', from: '07:40', to: '11:30'},
  16: {status: 'Comp-Off'},
  18: {status: 'On VACATION'},
};

const others: Record<number, StaffDay> = {
  3: {status: 'Absent'},
  8: {status: 'Late Coming', from: '08:50', to: '14:40'},
  14: {status: 'Half Day', from: '07:42', to: '11:10'},
  19: {status: 'Leave'},
};

const isOff = (day: Dayjs) => {
  const {from, to} = holidaysOf(day)[0]!;
  return day.isSame(from, 'day') || day.isSame(to, 'day');
};

/** How an employee spent a day. Today begins with the clock-in. */
export const staffDayOf = (school: School, {id}: Pick<Colleague, 'id'>, day: Dayjs): StaffDay => {
  const isOwn = id === school.teachers[0]!.id;
  const punches = punchesOf(school).filter(punch => isOwn && punch.isSame(day, 'day'));
  if (punches.length) {
    const [from, to] = [punches[0]!, punches[1] && punches.at(-1)!];
    return {status: 'Present', from: from.format('HH:mm'), to: to?.format('HH:mm')};
  }
  if (day.day() === 0) {
    return {status: 'Sunday', remarks: 'Weekly Off'};
  }
  if (isOff(day)) {
    return {status: 'Holiday'};
  }
  if (day.isAfter(today()) || (isOwn && day.isSame(today(), 'day'))) {
    return {status: ''};
  }
  const working = daysOf(day).filter(each => each.day() !== 0 && !isOff(each));
  const place = working.findIndex(each => each.isSame(day, 'day')) + 1;
  const minute = String(31 + ((place * 7 + id) % 14));
  const present = {status: 'Present', from: `07:${minute}`, to: `15:${minute}`};
  const spent = (isOwn ? own[place] : others[(place * 7 + id * 3) % 23]) ?? present;
  if (!day.isSame(today(), 'day')) {
    return spent;
  }
  const isPast = (time = '') => time <= now().format('HH:mm');
  return isPast(spent.from) ? {...spent, to: isPast(spent.to) ? spent.to : ''} : {status: ''};
};
