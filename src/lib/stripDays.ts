import type {Dayjs} from 'dayjs';

const from = (first: Dayjs, count: number) =>
  Array.from({length: count}, (_, index) => first.add(index, 'day'));

/** The week of a day, from Monday to Sunday. */
export const weekOf = (day: Dayjs) =>
  from(day.startOf('day').subtract((day.day() + 6) % 7, 'day'), 7);

/** All days of a day's month. */
export const monthOf = (day: Dayjs) => from(day.startOf('month'), day.daysInMonth());
