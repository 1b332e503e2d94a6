import type {Dayjs} from 'dayjs';

import type {StaffSessionRecord} from '@/contract/liveclasses';
import {parseDay} from '@/lib/dates';

const clockOf = (now: Dayjs) => now.format('HH:mm:ss');

const isToday = ({meeting_date}: StaffSessionRecord, now: Dayjs) =>
  parseDay(meeting_date)?.isSame(now, 'day') ?? false;

/** Times of 24 hours with leading zeros are in order as texts. */
export const isLive = (session: StaffSessionRecord, now: Dayjs) => {
  const {meeting_time: from = '', meeting_end_time: to = ''} = session;
  return isToday(session, now) && from <= clockOf(now) && to >= clockOf(now);
};

/** Of a day's sessions, those that run or are still to come. */
export const todayOf = (sessions: readonly StaffSessionRecord[], now: Dayjs) =>
  sessions.filter(
    session => isToday(session, now) && (session.meeting_end_time ?? '') > clockOf(now),
  );

export const completedOf = (sessions: readonly StaffSessionRecord[], now: Dayjs) =>
  sessions.filter(
    session => isToday(session, now) && (session.meeting_end_time ?? '') < clockOf(now),
  );
