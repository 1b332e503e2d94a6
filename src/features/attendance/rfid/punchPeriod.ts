import type {Dayjs} from 'dayjs';

import type {Period} from '@/lib/period';

/** The last days up to today, or two days of the user's own. */
export type PunchPeriod = {days: number} | Period;

export const lastWeek: PunchPeriod = {days: 7};

/** Both ends as they are sent: the server takes the last days without leading zeros. */
export const endsOf = (period: PunchPeriod, today: Dayjs): Period =>
  'days' in period
    ? {
        from: today.subtract(period.days, 'day').format('D-M-YYYY'),
        to: today.format('D-M-YYYY'),
      }
    : period;
