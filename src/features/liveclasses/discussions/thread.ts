import type {Dayjs} from 'dayjs';

import type {DiscussionCommentRecord, DiscussionRecord} from '@/contract/liveclasses';
import {formatMoment, parseDay} from '@/lib/dates';
import {comparable} from '@/lib/matchesText';

const isYesterday = (day: Dayjs, today: Dayjs) => day.isSame(today.subtract(1, 'day'), 'day');

/** When somebody wrote: "02:05 PM". */
export const timeLabel = (created_on: string | undefined) =>
  formatMoment(created_on, undefined, 'NA');

/** When a topic was opened: today's time, "Yesterday", or its day. */
export const topicDate = (created_on: string | undefined, today: Dayjs) => {
  const day = parseDay(created_on);
  if (!day || day.isSame(today, 'day')) {
    return timeLabel(created_on);
  }
  return isYesterday(day, today) ? 'Yesterday' : day.format('DD MMM, YY');
};

/** What a search looks in: the author, the date as it is shown, and the title. */
export const topicMatches = (topic: DiscussionRecord, search: string, today: Dayjs) =>
  [topic.created_by_name, topicDate(topic.created_on, today), topic.topic_title].some(text =>
    comparable(text ?? '').includes(comparable(search)),
  );

const dayTitle = (day: Dayjs, today: Dayjs) =>
  day.isSame(today, 'day')
    ? 'Today'
    : isYesterday(day, today)
      ? 'Yesterday'
      : day.format('DD MMM, YYYY');

/** A day's name, or a comment. */
export type ThreadRow = string | DiscussionCommentRecord;

/**
 * The comments under the names of their days, in the order in which the server lists them. A day whose
 * comments stand apart forms one group, at its last place; a comment without a date stays where it is.
 */
export const threadRows = (comments: readonly DiscussionCommentRecord[], today: Dayjs) => {
  const groups = new Map<string, ThreadRow[]>();
  let title = '';
  for (const comment of comments) {
    const day = parseDay(comment.created_on);
    title = day ? dayTitle(day, today) : title;
    const group = groups.get(title) ?? (title ? [title] : []);
    group.push(comment);
    groups.delete(title);
    groups.set(title, group);
  }
  return [...groups.values()].flat();
};
