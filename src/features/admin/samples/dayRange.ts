import type {Dayjs} from 'dayjs';

export type DayRange = {start?: Dayjs; end?: Dayjs};

/** The next tap on a day: it ends a range that has begun, or begins one. */
export const withDay = ({start, end}: DayRange, day: Dayjs): DayRange =>
  start && !end && !day.isBefore(start) ? {start, end: day} : {start: day};

const short = (day?: Dayjs) => day?.format('DD MMM') ?? '';

export const rangeText = ({start, end}: DayRange) =>
  start ? `${short(start)}-${short(end)}` : 'Select Date';
