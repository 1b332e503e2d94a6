import {parseDay} from './dates';

/** Two days as "DD-MM-YYYY", each empty until it is chosen. */
export type Period = {from: string; to: string};

export const noPeriod: Period = {from: '', to: ''};

/** Whether a server's date lies between the two days or on one of them. */
export const isInPeriod = (date: string | null | undefined, {from, to}: Period) => {
  const day = parseDay(date);
  return !!day && !day.isBefore(parseDay(from)) && !day.isAfter(parseDay(to));
};
