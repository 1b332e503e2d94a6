import {useRef, useState} from 'react';

import {useSending} from '@/components/forms/useSending';
import {NotSent, wentWrong} from '@/components/states/failureText';
import {present} from '@/components/states/present';
import {useLoad} from '@/components/states/useLoad';
import type {MarkEntryStudent} from '@/contract/progress';
import {appConfig} from '@/settings';

import {EnterMarksStudentDetails, SaveEnterMarks, type MarkEntryIds} from './markEntryService';
import {
  heldMarks,
  listed,
  rowsToSend,
  stillUnsaved,
  typedFor,
  withMark,
  type TypedMark,
} from './typedMarks';

/** How long the school may still be at work on a save that the phone has given up, in ms. */
const settling = 10_000;

/**
 * The pupils of one entry and the marks that are typed over theirs. A pupil's first mark has no id yet:
 * sent twice, it is there twice. So a save relies only on a list that was asked for after the save
 * before it had ended, whatever came of that one. Without `ids` there are no pupils.
 */
export const useMarks = (ids?: MarkEntryIds) => {
  const [typed, setTyped] = useState<TypedMark[]>([]);
  /** accepted by the school, but not in the list yet */
  const [accepted, setAccepted] = useState<TypedMark[]>([]);
  const turns = useRef(0);
  const latest = useRef<{turn: number; list: MarkEntryStudent[]}>(undefined);
  const settledAt = useRef(0);

  const fetchList = async () => {
    const turn = turns.current;
    const reply = ids && (await EnterMarksStudentDetails(ids));
    const list = present(reply?.student_list);
    latest.current = {turn, list};
    return list;
  };
  const {data = [], ...load} = useLoad(fetchList, Object.values(ids ?? {}), () => setAccepted([]));

  const post = async (rows: ReturnType<typeof rowsToSend>) => {
    const sentAt = Date.now();
    turns.current++;
    try {
      return await SaveEnterMarks(rows, ids!);
    } catch (failure) {
      const isGivenUp = Date.now() - sentAt >= appConfig.api.timeout;
      settledAt.current = isGivenUp ? Date.now() + settling : 0;
      throw failure;
    } finally {
      turns.current++;
    }
  };

  const save = async () => {
    let due = typed;
    if (latest.current?.turn !== turns.current) {
      const left = Math.max(settledAt.current - Date.now(), 0);
      await new Promise(resolve => setTimeout(resolve, left));
      due = stillUnsaved(typed, await fetchList());
    }
    const {list = []} = latest.current ?? {};
    const rows = rowsToSend(due, list);
    if (due.length && !rows.length) {
      throw new NotSent(wentWrong);
    }
    const reply = rows.length ? await post(rows) : undefined;
    if (reply?.success !== false) {
      const isListed = ({student}: TypedMark) => listed(list, student) !== undefined;
      setAccepted(typed.filter(isListed));
      setTyped(typed.filter(mark => !isListed(mark)));
      await load.reload({isQuiet: true});
    }
    return reply;
  };

  return {
    load,
    students: data,
    /** the mark to show, and whether the school has yet to get it */
    markOf: (student: MarkEntryStudent) => {
      const mine = typedFor(typed, student);
      const {marks} = mine ?? typedFor(accepted, student) ?? {};
      return {marks: marks ?? heldMarks(student), isUnsaved: mine !== undefined};
    },
    unsaved: typed.length,
    enter: (student: MarkEntryStudent, marks: string) =>
      setTyped(before => withMark(before, {student, marks})),
    saving: useSending(save),
  };
};
