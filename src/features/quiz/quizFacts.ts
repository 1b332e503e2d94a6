import letters from '@/Assets/Images/az-pink-icon.png';
import bulb from '@/Assets/Images/bulb-orange-icon.png';
import molecule from '@/Assets/Images/dna-success-icon.png';
import type {Id} from '@/contract/common';
import type {QuizLists, QuizRecord} from '@/contract/quiz';
import {parseMoment} from '@/lib/dates';
import {sameId} from '@/lib/sameId';
import type {RouteName} from '@/navigation/routes';

const icons = new Map([
  ['english', letters],
  ['science', molecule],
  ['general knowledge', bulb],
]);

export const getSubjectIcon = (subjectName = '') => icons.get(subjectName.toLowerCase()) ?? letters;

const twoDigits = (value: number) => String(value).padStart(2, '0');

/** Minutes as "01h 30m". */
export const lengthText = (minutes = 0) => {
  const all = Math.trunc(minutes);
  return `${twoDigits(Math.floor(all / 60))}h ${twoDigits(all % 60)}m`;
};

const endOf = (test: QuizRecord) => parseMoment(test.quiz_end_date_time)?.add(1, 'minute');

/** Whether a test can't be opened any more. */
export const isOver = (test: QuizRecord, now: number | Date = Date.now()) =>
  endOf(test)?.isAfter(now) === false;

/** Whether a test takes students now; the minutes of its start and of its end belong to it. */
export const canStart = (test: QuizRecord, now: number | Date = Date.now()) => {
  const [start, end] = [parseMoment(test.quiz_start_date_time), endOf(test)];
  return Boolean(start && end && !start.isAfter(now) && end.isAfter(now));
};

/** "05-03-2026 10:30" as "05 Mar 2026, 10:30". */
export const completedTime = (text: string | undefined) =>
  parseMoment(text)?.format('DD MMM YYYY, HH:mm') ?? text ?? '';

type KindFlags = Record<'isLiveProctoring' | 'quizIsGroupView' | 'quizIsConsolidatedView', boolean>;

/** How a test is taken; the first of its flags decides. */
export const routeOfKind = ({
  isLiveProctoring,
  quizIsGroupView,
  quizIsConsolidatedView,
}: KindFlags) => {
  if (isLiveProctoring) {
    return 'QuizUploadPic';
  }
  if (quizIsGroupView) {
    return 'GroupQuizView';
  }
  return (quizIsConsolidatedView ? 'ConsolidateQuizView' : 'QuizQuestionView') satisfies RouteName;
};

/** A handed-in test is not offered again, also before the lists have come anew. */
export const withoutLive = (lists: QuizLists, id: Id): QuizLists => ({
  ...lists,
  lstLiveQuizes: (lists.lstLiveQuizes ?? []).filter(({quizid}) => !sameId(quizid, id)),
});
