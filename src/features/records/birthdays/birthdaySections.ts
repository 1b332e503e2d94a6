import type {Dayjs} from 'dayjs';

import type {Birthday} from '@/contract/employee';
import {formatDay} from '@/lib/dates';

/** A student's birthday without its year: "05-06-2012" becomes "05-06". */
export const _extractDate = (dob: string | undefined) => formatDay(dob, 'DD-MM');

/**
 * Who has a birthday today, within the next seven days and later in this month. Days are compared as texts
 * of one form: staff birthdays have no year, and 29 February is no other day in the years without it.
 */
export const birthdaySections = (
  entries: readonly Birthday[],
  {today, form, keyOf}: {today: Dayjs; form: string; keyOf: (dob?: string) => string | undefined},
) => {
  const dayIn = (days: number) => today.add(days, 'day');
  const next = [1, 2, 3, 4, 5, 6, 7].map(days => dayIn(days).format(form));
  const later = Array.from({length: 31}, (_, index) => dayIn(8 + index))
    .filter(day => day.isSame(today, 'month'))
    .map(day => day.format(form));
  const on = (days: readonly string[]) =>
    entries.filter(({dob}) => days.includes(keyOf(dob) ?? ''));
  return [
    {
      part: 'today',
      heading: "Today's Birthday",
      caption: today.format(form),
      entries: on([today.format(form)]),
    },
    {
      part: 'upcoming',
      heading: 'Upcoming Birthday',
      caption: `${next[0]}-${next[6]}`,
      entries: on(next),
    },
    {part: 'later', heading: `Later in ${today.format('MMM')} `, caption: '', entries: on(later)},
  ] as const;
};

export type BirthdayPart = ReturnType<typeof birthdaySections>[number]['part'];
