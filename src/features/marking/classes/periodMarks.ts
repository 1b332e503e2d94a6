import type {StudentAttendanceStatus} from '@/contract/employee';
import type {AttendanceSummaryCard, StudentAttendanceRow} from '@/contract/marking';
import {sameId} from '@/lib/sameId';

/** The school tells by one of two keys that somebody has marked a class, whatever they hold. */
export const isMarked = (card: AttendanceSummaryCard) =>
  'createdby' in card || 'createdbyname' in card;

/** Whether a roster gives each of the `rows` the same status. */
export const hasMarks = (
  roster: readonly StudentAttendanceRow[],
  rows: readonly StudentAttendanceRow[],
) =>
  rows.every(({studentid, statusid}) =>
    roster.some(one => sameId(one.studentid, studentid) && sameId(one.statusid, statusid)),
  );

type Names = Pick<
  AttendanceSummaryCard,
  'classsection' | 'subjectname' | 'classsectionname' | 'groupname'
>;

/**
 * Whether a day's summary has a period with these names and as many absent and on leave as `rows`. The
 * present ones tell nothing: each school counts halves and late ones in its own way.
 */
export const isAmong = (
  cards: readonly AttendanceSummaryCard[] | undefined,
  names: Names,
  rows: readonly StudentAttendanceRow[],
  statuses: readonly StudentAttendanceStatus[],
) => {
  const count = (shortName: string) => {
    const status = statuses.find(({short_name}) => short_name === shortName);
    return rows.filter(
      ({statusid, typeid}) => sameId(statusid, status?.id) || sameId(typeid, status?.typeid),
    ).length;
  };
  const [absent, onLeave] = [count('AB'), count('L')];
  const isSame = (told: AttendanceSummaryCard['totalabsentdays'], sent: number) =>
    (told ?? '') === '' || Number(told) === sent;
  return (cards ?? []).some(
    card =>
      isMarked(card) &&
      (Object.keys(names) as (keyof Names)[]).every(
        name => (card[name] ?? '') === (names[name] ?? ''),
      ) &&
      isSame(card.totalabsentdays, absent) &&
      isSame(card.totalleavedays, onLeave),
  );
};
