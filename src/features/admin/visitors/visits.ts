import type {Dayjs} from 'dayjs';

import type {VisitorEntry} from '@/contract/admin';
import {formatMoment, parseDay} from '@/lib/dates';
import {matchesText} from '@/lib/matchesText';

/** One at a time: a name takes the place of a day, and a day that of a name. */
export type VisitorFilter = {name?: string; day?: Dayjs};

export const cameOn = ({intime}: VisitorEntry, day: Dayjs) =>
  Boolean(parseDay(intime)?.isSame(day, 'day'));

export const filterVisitors = (visitors: VisitorEntry[], {name = '', day}: VisitorFilter) =>
  visitors.filter(visitor => (day ? cameOn(visitor, day) : matchesText(visitor, ['name'], name)));

/** "09:05"; "--" for none, also where a date stands without a time. */
export const timeOf = (moment?: string) =>
  /\d:\d/.test(moment ?? '') ? formatMoment(moment, 'HH:mm', '--') : '--';
