/** Days here are local days: a year, a month and a day of the phone's own calendar, never a moment in UTC. */

export const monthNames = [
  'January',
  'February',
  'March',
  'April',
  'May',
  'June',
  'July',
  'August',
  'September',
  'October',
  'November',
  'December',
];

/** The column of a month's first day, when weeks begin on Monday. */
const columnOfFirst = (year: number, month: number) => (new Date(year, month, 1).getDay() + 6) % 7;

const weeks = (count: number, dayAt: (place: number) => Date | undefined) =>
  Array.from({length: count}, (_, week) =>
    Array.from({length: 7}, (__, weekday) => dayAt(week * 7 + weekday)),
  );

/** A month's weeks from Monday to Sunday; the days of its neighbours stay empty. */
export const weeksOf = (year: number, month: number) => {
  const empty = columnOfFirst(year, month);
  const count = new Date(year, month + 1, 0).getDate();
  return weeks(Math.ceil((empty + count) / 7), place => {
    const day = place - empty + 1;
    return day >= 1 && day <= count ? new Date(year, month, day) : undefined;
  });
};

/** Always six weeks, with the neighbours' days. */
export const sixWeeksOf = (year: number, month: number) => {
  const empty = columnOfFirst(year, month);
  return weeks(6, place => new Date(year, month, place - empty + 1));
};

export type Bounds = {min?: Date; max?: Date};

export const isWithin = (day: Date, {min, max}: Bounds) =>
  !(min && day < min) && !(max && day > max);

/** Whether any day of a month, or of a year without `month`, can be chosen. */
export const holdsChoice = (bounds: Bounds, year: number, month?: number) =>
  !(bounds.min && new Date(year, (month ?? 11) + 1, 0) < bounds.min) &&
  !(bounds.max && new Date(year, month ?? 0, 1) > bounds.max);

/** The years to choose from: those within the bounds, else a lifetime back and some years ahead. */
export const yearsOf = ({min, max}: Bounds, shown: number) => {
  const now = new Date().getFullYear();
  const first = min?.getFullYear() ?? Math.min(now - 100, shown);
  const last = max?.getFullYear() ?? Math.max(now + 10, shown);
  return Array.from({length: Math.max(last - first + 1, 1)}, (_, index) => first + index);
};
