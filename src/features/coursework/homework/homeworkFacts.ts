import type {Dayjs} from 'dayjs';

import type {HomeworkRecord} from '@/contract/coursework';
import {parseDay} from '@/lib/dates';
import type {Period} from '@/lib/period';

export const allSubjects = 'All Subjects';

/** Whether a choice of subjects leaves any out. */
const isChoice = (subjects: readonly string[]) =>
  subjects.length > 0 && !subjects.includes(allSubjects);

/** Whether homework may exist that the filter hides. */
export const isNarrowed = (subjects: readonly string[], period: Partial<Period> = {}) =>
  isChoice(subjects) || !!period.from || !!period.to;

type Dated = {date?: string; subjectname?: string};

/** What a list shows: the day of a group, or one of its homeworks. */
export type DayRow<Row> = {day: string} | {homework: Row};
export type HomeworkRow = DayRow<HomeworkRecord>;

/**
 * The homework of the chosen subjects by the day it was set. Days stand in the order in which they
 * first appear; on each the last record comes first, unless the list is shown `asSent`.
 */
export const rowsByDay = <Row extends Dated>(
  records: readonly Row[],
  subjects: readonly string[],
  {asSent = false} = {},
): DayRow<Row>[] => {
  const isChosen = ({subjectname}: Row) =>
    !isChoice(subjects) || subjects.includes(subjectname ?? '');
  const days = new Map<string, Row[]>();
  for (const homework of records.filter(isChosen)) {
    const day = homework.date ?? '';
    const others = days.get(day) ?? [];
    days.set(day, asSent ? [...others, homework] : [homework, ...others]);
  }
  return [...days].flatMap(([day, group]) => [{day}, ...group.map(homework => ({homework}))]);
};

/** The subjects after a tap on one of them: "All Subjects" stands alone. */
export const subjectsAfter = (chosen: readonly string[], tapped: string) => {
  if (tapped === allSubjects) {
    return [allSubjects];
  }
  return chosen.includes(tapped)
    ? chosen.filter(name => name !== tapped)
    : [...chosen.filter(name => name !== allSubjects), tapped];
};

/** Whether the time to answer is over. The last minute still counts; a day without a time ends at its start. */
export const isOver = ({deadlinedate, deadlinetime}: HomeworkRecord, now: Dayjs) => {
  const lastDay = parseDay(deadlinedate);
  if (!lastDay) {
    return false;
  }
  const today = now.startOf('day');
  return (
    lastDay.isBefore(today) ||
    (lastDay.isSame(today) && now.format('HH:mm') > (deadlinetime || '00:00'))
  );
};

export const isSubmitted = ({status}: HomeworkRecord) => status === 'Submit';

export const filesOf = ({attachment_array}: HomeworkRecord) => attachment_array?.image_array ?? [];
