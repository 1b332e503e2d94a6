import type {MarkEntryRow, MarkEntryStudent} from '@/contract/progress';
import {sameId} from '@/lib/sameId';

/**
 * A mark as it was typed for a pupil. It belongs to him, whatever order a later list has. One that `isKept`
 * was typed on an earlier visit to the page.
 */
export type TypedMark = {student: MarkEntryStudent; marks: string; isKept?: boolean};

/** A list may name a pupil once for each activity: these are two marks. */
const isSamePlace = (one: MarkEntryStudent, other: MarkEntryStudent) =>
  sameId(one.studentid, other.studentid) &&
  String(one.activityid ?? '') === String(other.activityid ?? '');

/** What the school's list has of a pupil; nothing of one who has left it. */
export const listed = (list: readonly MarkEntryStudent[], student: MarkEntryStudent) =>
  list.find(each => isSamePlace(each, student));

/** 0 is a mark like any other. */
export const heldMarks = ({old_marks}: MarkEntryStudent) => String(old_marks ?? '');

export const typedFor = (typed: readonly TypedMark[], student: MarkEntryStudent) =>
  typed.find(each => isSamePlace(each.student, student));

/** A second mark for the same pupil takes the place of the first. */
export const withMark = (typed: readonly TypedMark[], mark: TypedMark): TypedMark[] =>
  typedFor(typed, mark.student)
    ? typed.map(each => (isSamePlace(each.student, mark.student) ? mark : each))
    : [...typed, mark];

/** A school may write "7.50" as 7.5. Nothing is not 0. */
const isSameMark = (one: string, other: string) =>
  one === other || (one !== '' && other !== '' && Number(one) === Number(other));

/** After a save of which nobody knows the outcome: what the school's new list does not show. */
export const stillUnsaved = (typed: readonly TypedMark[], list: readonly MarkEntryStudent[]) =>
  typed.filter(({student, marks}) => {
    const held = listed(list, student);
    return !held || !isSameMark(heldMarks(held), marks);
  });

/** What goes out, with the ids that the latest list brought. Pupils who have left it wait. */
export const rowsToSend = (typed: readonly TypedMark[], list: readonly MarkEntryStudent[]) =>
  typed.flatMap(({student, marks}): MarkEntryRow[] => {
    const held = listed(list, student);
    return held
      ? [
          {
            studentid: held.studentid,
            activityId: held.activityid ?? null,
            marks,
            remarks: held.remarks ?? null,
            studentResultId: held.studentResultId ?? null,
          },
        ]
      : [];
  });

/** Whether a kept mark was overtaken: the school holds neither it nor what it had when it was typed. */
export const hasNewer = (
  list: readonly MarkEntryStudent[],
  {student, marks, isKept}: TypedMark,
) => {
  const held = isKept && listed(list, student);
  return !!held && ![heldMarks(student), marks].some(known => isSameMark(heldMarks(held), known));
};
