import type {CircularRecord} from '@/contract/messages';

import {formatDay, GetTime} from './dates';

/** What the detail screen is given: the circular with its date as it is shown. */
export type CircularDetail = CircularRecord & {date: string; time?: string};

export const circularDetail = (circular: CircularRecord): CircularDetail => ({
  ...circular,
  date: formatDay(circular.createdon, undefined, 'NA'),
  time: GetTime(circular.createdon),
});
