/*
 * Works out a school calendar from dates alone: the days off of a month, the events that a class
 * sees and the code of a student's day. `holidaysOf` is the base of it, as `eventsOf` turns its
 * first entry into events and `codeOf` reads the same entry through `isHoliday`. Nothing is stored
 * or drawn at random, so equal arguments give equal answers, except that `codeOf` also depends on
 * `today()`.
 */
import dayjs from 'dayjs';

import type {DayCode} from '../../src/contract/attendance';
import {today} from '../core/dates';

type Day = dayjs.Dayjs;

export const categories = [
  'Celebrations',
  'PTM',
  'Activity',
  'Portfolio',
  'General Info',
  'Assessment',
  'Preboards',
  'Annual Function',
];

const names: Record<string, readonly string[]> = {
  Celebrations: ['Festival of Lights', 'Grandparents Day', 'Harvest Mela'],
  PTM: ['Parent-Teacher Meeting', 'Open House'],
  Activity: ['Inter-house Quiz', 'Tree Planting', 'Science Fair'],
  Portfolio: ['Portfolio Review'],
  'General Info': ['Winter uniform begins', 'New bus timings', 'Library week'],
  Assessment: ['Periodic Test: Mathematics', 'Periodic Test: English'],
  Preboards: ['Preboard: Science', 'Preboard: Hindi'],
  'Annual Function': ['Annual Function'],
};

const holidays = [
  'New Year',
  'Republic Day',
  'Festival of Colours',
  'Spring Festival',
  'Founders Day',
  'Summer Break',
  'Monsoon Break',
  'Independence Day',
  'Teachers Day',
  'Gandhi Jayanti',
  'Children Day',
  'Winter Break',
];

/** Every month has two days off, on one of them something else as well, and lasts into the next month. */
export const holidaysOf = (month: Day) => {
  const first = month.startOf('month');
  // Midnight of the last day, as `endOf` alone would give its last millisecond. In April the range
  // runs from the 30th to 2 May.
  const last = first.endOf('month').startOf('day');
  return [
    {name: holidays[first.month()]!, from: first.date(11), to: first.date(12)},
    {name: 'Teachers’ Planning Days', from: last, to: last.add(2, 'day')},
  ];
};

export type SchoolEvent = {name: string; date: Day; category: string};

/** What a class sees: one event of each category, two on the 14th, one on the first Sunday. */
export const eventsOf = (month: Day, classid: number): SchoolEvent[] => {
  const first = month.startOf('month');
  // The outer remainder keeps the 1st if it is a Sunday itself. A month that begins on a Wednesday
  // (3) gets 4 days added: the 5th.
  const sunday = first.add((7 - first.day()) % 7, 'day');
  const events = categories.map((category, index) => {
    const choice = names[category]!;
    // The places from 3 on fall back to the formula: the 12th, 15th, 18th, 21st and 24th, which
    // exist in every month.
    const date = [sunday, first.date(14), first.date(14)][index] ?? first.date(index * 3 + 3);
    return {name: choice[(first.month() + classid) % choice.length]!, date, category};
  });
  const off = holidaysOf(month)[0]!;
  const free = [off.from, off.to].map(date => ({name: off.name, date, category: 'Holidays'}));
  return [...events, ...free].sort((one, other) => one.date.diff(other.date));
};

const isHoliday = (day: Day) => {
  // Only the 11th and 12th count, not the planning days at the turn of the month.
  const off = holidaysOf(day)[0]!;
  return day.day() === 0 || day.isSame(off.from, 'day') || day.isSame(off.to, 'day');
};

/** How a student spent a day. Days to come have no code. */
export const codeOf = (day: Day, studentid: number): DayCode | '' => {
  // Asked before the holidays, so that a coming Sunday has no code either.
  if (day.isAfter(today())) {
    return '';
  }
  if (isHoliday(day)) {
    return 'H';
  }
  // Student 20051 on 14 June: 98 + 25 + 60153 = 60276, which leaves 14, so "HD". A remainder that
  // is not listed means present.
  const chance = (day.date() * 7 + day.month() * 5 + studentid * 3) % 29;
  const codes: Record<number, DayCode> = {3: 'A', 8: 'LC', 14: 'HD', 20: 'L', 25: 'A'};
  return codes[chance] ?? 'P';
};

export const daysOf = (month: Day) =>
  Array.from({length: month.daysInMonth()}, (_, index) => month.startOf('month').add(index, 'day'));
