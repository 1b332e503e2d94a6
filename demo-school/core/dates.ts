import dayjs from 'dayjs';

import {refuse} from './request';

export const DMY = 'DD-MM-YYYY';
export const YMD = 'YYYY-MM-DD';

/** How far the phone's clock is ahead of this machine's, which may stand in another zone. */
let ahead = 0;

/** Takes over what the phone's clock shows: "2026-01-31T23:59:30". */
export const setClock = (shown: string) => {
  ahead = dayjs(shown).diff(dayjs()) || 0;
};

/** What the phone's clock shows. Every endpoint takes its times from here, never from `dayjs()`. */
export const now = () => dayjs().add(ahead, 'ms');

/** The start of the day so many days ago; a negative number looks ahead. */
export const daysAgo = (days: number) => now().startOf('day').subtract(days, 'day');

export const today = () => daysAgo(0);

/**
 * The school years, oldest first. The current one always began eight months ago, so that its lists
 * are full on whatever day the server runs.
 */
export const schoolYears = () =>
  [2, 1, 0].map(back => {
    const from = now()
      .startOf('month')
      .subtract(8 + 12 * back, 'month');
    const name = `${from.year()}-${String(from.year() + 1).slice(2)}`;
    return {id: from.year() - 2000, name, active: !back, from, to: from.add(1, 'year')};
  });

export const currentYear = () => schoolYears()[2]!;

export const schoolYearOf = (day: dayjs.Dayjs) =>
  schoolYears().find(year => !day.isBefore(year.from) && day.isBefore(year.to));

/** A day as the app sends it, "DD-MM-YYYY". */
export const readDay = (text: string) => {
  const day = dayjs(text.split('-').reverse().join('-'));
  return /^\d\d-\d\d-\d{4}$/.test(text) && day.format(DMY) === text
    ? day
    : refuse(400, `There is no ${text}`);
};
