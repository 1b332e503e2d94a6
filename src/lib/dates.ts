import dayjs, {type Dayjs} from 'dayjs';

const months = ['Jan', 'Feb', 'Mar', 'Apr', 'May', 'Jun', 'Jul', 'Aug', 'Sep', 'Oct', 'Nov', 'Dec'];

/** A local day, or nothing when the calendar has no such day. */
const dayOf = (year: number, month: number, day: number): Dayjs | null => {
  const date = new Date(year, month - 1, day);
  date.setFullYear(year);
  return date.getMonth() === month - 1 && date.getDate() === day ? dayjs(date) : null;
};

/** A moment that a server wrote in milliseconds, or as PHP does in seconds, now a text like all others. */
const momentOf = (text: string) =>
  /^-?\d{9,14}$/.test(text) ? dayjs(Number(text) * (text.length > 10 ? 1 : 1000)) : null;

const monthOf = (text: string) =>
  months.findIndex(name => text.toLowerCase().startsWith(name.toLowerCase())) + 1;

/**
 * Reads the day of a server's date, with or without a time: "05-03-2023", "5/3/2023", "2023-03-05",
 * "5 Mar, 2023", "05 Mar,23", "Mar 5, 2023", "2023 Mar, 05". Dates travel day first; the month may
 * come first only when the second number is no month. A `Date`, a `Dayjs` and milliseconds keep their
 * local day.
 */
export const parseDay = (value: string | Date | Dayjs | null | undefined): Dayjs | null => {
  if (!value || typeof value !== 'string') {
    const day = value ? dayjs(value) : null;
    return day?.isValid() ? day.startOf('day') : null;
  }
  const text = value.trim();
  const moment = momentOf(text);
  if (moment) {
    return moment.startOf('day');
  }
  const numbers = /^(\d{1,2})[-/.](\d{1,2})[-/.](\d{4})(?!\d)/.exec(text);
  if (numbers) {
    const [day, month, year] = numbers.slice(1).map(Number) as [number, number, number];
    return dayOf(year, month, day) ?? (month > 12 ? dayOf(year, day, month) : null);
  }
  const yearFirst = /^(\d{4})[-/.](\d{1,2})[-/.](\d{1,2})(?!\d)/.exec(text);
  if (yearFirst) {
    return dayOf(Number(yearFirst[1]), Number(yearFirst[2]), Number(yearFirst[3]));
  }
  const named =
    /^(?<day>\d{1,2})[ -](?<month>[a-z]{3,9})[, -]+(?<year>\d{4}|\d{2}(?![:\d]))/i.exec(text) ??
    /^(?<month>[a-z]{3,9}) (?<day>\d{1,2}),? (?<year>\d{4})/i.exec(text) ??
    /^(?<year>\d{4}) (?<month>[a-z]{3,9}),? (?<day>\d{1,2})/i.exec(text);
  const {day, month, year} = named?.groups ?? {};
  return day && month && year
    ? dayOf(Number(year) + (year.length === 2 ? 2000 : 0), monthOf(month), Number(day))
    : null;
};

/** The same day with the time that follows it: "10:30", "10:30:00", "02:30 PM", "02:30 p.m.". */
export const parseMoment = (value: string | null | undefined): Dayjs | null => {
  const moment = momentOf(value ?? '');
  if (moment) {
    return moment;
  }
  const day = parseDay(value);
  const time = /[ T](\d{1,2}):(\d{2})(?::(\d{2}))?(?:[.\d]*) ?([ap]\.?m)?/i.exec(value ?? '');
  if (!day || !time) {
    return day;
  }
  const hour = time[4] ? (Number(time[1]) % 12) + (/^p/i.test(time[4]) ? 12 : 0) : Number(time[1]);
  return day
    .hour(hour)
    .minute(Number(time[2]))
    .second(Number(time[3] ?? 0));
};

/** A server's date for the eye; `missing` when it cannot be read. */
export const formatDay = (
  value: Parameters<typeof parseDay>[0],
  pattern = 'DD MMM, YYYY',
  missing = '',
) => parseDay(value)?.format(pattern) ?? missing;

/** The time of a server's date, or all of it in a form of one's choice; `missing` when it cannot be read. */
export const formatMoment = (
  value: Parameters<typeof parseMoment>[0],
  pattern = 'hh:mm A',
  missing = '',
) => parseMoment(value)?.format(pattern) ?? missing;

/** A day as the server takes it. */
export const serverDay = (day: Date | Dayjs) => dayjs(day).format('DD-MM-YYYY');

const patterns: Record<string, string> = {
  DDMM: 'D MMM',
  DDMMYY: 'D MMM YYYY',
  MMDDYY: 'MMM D YYYY',
  'DDMM,YYYY': 'D MMM, YYYY',
  'DDMM,YY': 'D MMM, YY',
  'MMDD,YYYY': 'MMM D, YYYY',
};

/** A server's date in one of the short forms of `patterns`; a leading zero of the day stays as written. */
export const GetMonth = (date: string | null | undefined, format = '') => {
  const day = parseDay(date);
  if (!date || !day) {
    return 'N/A';
  }
  const numbers = /^(\d{1,2})[-/](\d{1,2})[-/]\d{4}(?: |$)/.exec(date.trim());
  if (!numbers) {
    return day.format('DD MMM, YY');
  }
  const written = Number(numbers[1]) === day.date() ? numbers[1] : numbers[2];
  return day.format((patterns[format] ?? 'D MMM, YYYY').replace('D', `[${written}]`));
};

/** The time of a date followed by a time. */
export const GetTime = (dateTime: string | null | undefined) => dateTime?.split(' ')[1];

/** "13:05:00" becomes "1:05 PM". What already names its half of the day, or is no time, stays as it is. */
export const formatTime = (time: string | null | undefined) => {
  const parts = /^(\d{1,2}):(\d{1,2})(?::\d{1,2}(?:\.\d+)?)?$/.exec(time?.trim() ?? '');
  if (!parts) {
    return time || undefined;
  }
  const hour = Number(parts[1]);
  return `${hour % 12 || 12}:${parts[2]?.padStart(2, '0')} ${hour >= 12 ? 'PM' : 'AM'}`;
};

/** Reads a date whose numbers stand in the order of the pattern's letters. */
const parseByPattern = (text: string | null | undefined, pattern: string) => {
  const order = pattern.match(/[DMY]+/g) ?? [];
  const numbers = text?.match(/\d+/g) ?? [];
  const part = (letter: string) =>
    Number(numbers[order.findIndex(name => name.startsWith(letter))]);
  return dayOf(part('Y'), part('M'), part('D'));
};

/** How many days a period covers, both ends included. The end comes first. */
export const getNoOfDaysBetweenTwoDates = (
  endDate: string | null | undefined,
  startDate: string | null | undefined,
  pattern = 'DD-MM-YYYY',
) => {
  const end = parseByPattern(endDate, pattern);
  const start = parseByPattern(startDate, pattern);
  return end && start ? end.diff(start, 'day') + 1 : undefined;
};

/** "1 Day", "1.5 Days" */
export const inDays = (days: number) => `${days} ${days > 1 ? 'Days' : 'Day'}`;

/** The length of a period in words. */
export const getNoOfDaysTwoDates = (...period: Parameters<typeof getNoOfDaysBetweenTwoDates>) => {
  const days = getNoOfDaysBetweenTwoDates(...period);
  return days === undefined ? 'N/A' : inDays(days);
};

/** Every day of the month of a date. */
export const getDaysArray = (date: Parameters<typeof parseDay>[0]) => {
  const first = parseDay(date)?.startOf('month');
  return Array.from({length: first?.daysInMonth() ?? 0}, (_, index) => {
    const day = first!.add(index, 'day');
    return {dayName: day.format('dd'), fullDate: serverDay(day), day: index + 1};
  });
};
