import dayjs from 'dayjs';

export const DMY = 'DD-MM-YYYY';
export const YMD = 'YYYY-MM-DD';

/** The start of the day so many days ago; a negative number looks ahead. */
export const daysAgo = (days: number) => dayjs().startOf('day').subtract(days, 'day');

/**
 * The school years, oldest first. The current one always began eight months ago, so that its lists
 * are full on whatever day the server runs.
 */
export const schoolYears = () =>
  [2, 1, 0].map(back => {
    const from = dayjs()
      .startOf('month')
      .subtract(8 + 12 * back, 'month');
    const name = `${from.year()}-${String(from.year() + 1).slice(2)}`;
    return {id: from.year() - 2000, name, active: back ? 0 : 1, from, to: from.add(1, 'year')};
  });

export const currentYear = () => schoolYears()[2]!;

export const schoolYearOf = (day: dayjs.Dayjs) =>
  schoolYears().find(year => !day.isBefore(year.from) && day.isBefore(year.to));
