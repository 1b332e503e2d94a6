import type {Dayjs} from 'dayjs';

import {formatDay, parseDay, serverDay} from '@/lib/dates';
import {isTextOf} from '@/lib/html/htmlText';
import {noPeriod, type Period} from '@/lib/period';

export const dayChoices = ['Today', 'Tomorrow', 'Custom'] as const;
export type DayChoice = (typeof dayChoices)[number];

/** The first and the last day of a leave; those of one's own count only for "Custom". */
export const daysOfLeave = (choice: DayChoice | undefined, own: Period, today: Dayjs): Period => {
  if (!choice || choice === 'Custom') {
    return choice ? own : noPeriod;
  }
  const day = serverDay(choice === 'Today' ? today : today.add(1, 'day'));
  return {from: day, to: day};
};

type Chosen = {choice: DayChoice | undefined; own: Period};

/** A leave keeps its days: "Tomorrow" is "Today" on the next one, and yesterday's "Today" a day of one's own. */
export const chosenOnNewDay = ({choice, own}: Chosen, before: Dayjs, today: Dayjs): Chosen => {
  if (!choice || choice === 'Custom') {
    return {choice, own};
  }
  const days = daysOfLeave(choice, own, before);
  const isStill = (name: DayChoice) => daysOfLeave(name, days, today).from === days.from;
  return {choice: dayChoices.find(isStill), own: days};
};

/** The staff's own days after one of them was picked, or why it can't be that day. */
export const withDay = (
  own: Period,
  end: keyof Period,
  picked: string,
  today: Dayjs,
): Period | string => {
  const day = parseDay(picked);
  const isPast = Boolean(day?.isBefore(today, 'day'));
  if (end === 'from') {
    if (isPast) {
      return 'You can not select from date less than current date or to date';
    }
    return {from: picked, to: own.to && day?.isAfter(parseDay(own.to)) ? '' : own.to};
  }
  if (own.from && day?.isBefore(parseDay(own.from))) {
    return 'To Date can not be back date';
  }
  return isPast ? 'To Date can not be back from current date' : {...own, to: picked};
};

type Asked = {fromdate?: string; todate?: string; reason?: string};

/** Whether a request in the school's list is for these days and this reason. */
export const isLeaveFor = (leave: Asked, {from, to}: Period, reason: string) =>
  formatDay(leave.fromdate, 'DD-MM-YYYY') === from &&
  formatDay(leave.todate, 'DD-MM-YYYY') === to &&
  isTextOf(leave.reason, reason);
