import type {Dayjs} from 'dayjs';

import type {CalendarEvent, StaffCalendarEvent} from '@/contract/attendance';
import {formatDay, parseDay} from '@/lib/dates';
import {buildSettings} from '@/settings';
import {Colors} from '@/styling/variables';

/** What both calendars show: an event or holiday of one or more days. */
export type CalendarEntry = {
  first: Dayjs | null;
  last: Dayjs | null;
  title: string;
  detail: string;
  colour: string;
  /** what a search finds besides the title */
  firstDay: string;
  lastDay: string;
  kind: 'HOLIDAY' | 'EVENT';
};

const orange = Colors.themeWarning;
const green = Colors.themeSuccess;

const categories = new Map([
  [buildSettings.annualCategory, '#0011ff'],
  ['Holidays', orange],
  ['Celebrations', '#e00d0d'],
  ['PTM', '#f7c40a'],
  ['Activity', '#07f298'],
  ['Portfolio', '#07f2ee'],
  ['General Info', '#f207ac'],
  ['Assessment', '#f7456c'],
  ['Preboards', '#295480'],
  ['', green],
]);

/** Three of them are too light for a day's number: it takes a darker tone. */
const darker: Record<string, string> = {
  '#f7c40a': '#A37F00',
  '#07f298': '#07895A',
  '#07f2ee': '#067F8A',
};

const daysOf = (from: string | undefined, to: string | undefined) => ({
  first: parseDay(from),
  last: parseDay(to) ?? parseDay(from),
  firstDay: formatDay(from, 'DD MMM'),
  lastDay: formatDay(to, 'DD MMM'),
});

const kindOf = (isHoliday: unknown) => (isHoliday ? 'HOLIDAY' : 'EVENT');

export const studentEntry = (event: CalendarEvent): CalendarEntry => ({
  ...daysOf(event.eventdate, event.eventdate),
  title: event.eventname ?? '',
  detail: event.type_of_activity ?? '',
  colour: categories.get(event.type_of_activity ?? '') ?? green,
  kind: kindOf(event.isholiday),
});

export const staffEntry = ({holiday, fromdate, todate, isholiday}: StaffCalendarEvent) => {
  const kind = kindOf(isholiday);
  return {
    ...daysOf(fromdate, todate),
    title: holiday && holiday !== 'null' ? holiday : 'NA',
    detail: kind,
    colour: isholiday ? orange : green,
    kind,
  } satisfies CalendarEntry;
};

/** The colour of each day of a month that has one. Of several entries the last decides, over all a Sunday. */
export const dayColours = (entries: readonly CalendarEntry[], month: Dayjs) => {
  const start = month.startOf('month');
  const end = month.endOf('month');
  const colours = new Map<number, string>();
  for (const {first, last, colour} of entries) {
    if (first && last && !last.isBefore(start) && !first.isAfter(end)) {
      const from = first.isBefore(start) ? 1 : first.date();
      const to = last.isAfter(end) ? month.daysInMonth() : last.date();
      for (let day = from; day <= to; day++) {
        colours.set(day, darker[colour] ?? colour);
      }
    }
  }
  for (let day = ((7 - start.day()) % 7) + 1; day <= month.daysInMonth(); day += 7) {
    colours.set(day, orange);
  }
  return colours;
};

/** What is on from a day on: an entry of several days stays until its last one. */
export const fromDay = (entries: readonly CalendarEntry[], day: Dayjs | undefined) =>
  day ? entries.filter(({last}) => last && !last.isBefore(day)) : entries;
