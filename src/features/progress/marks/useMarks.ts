import {useRef, useState} from 'react';

import {leavesDoubt, settledAfter, waitUntil} from '@/components/forms/settling';
import {useDraft} from '@/components/forms/useDraft';
import {useReason} from '@/components/forms/useReason';
import {useSending} from '@/components/forms/useSending';
import {useLoad} from '@/components/states/useLoad';
import type {ApiReply} from '@/contract/common';
import type {MarkEntryStudent} from '@/contract/progress';
import {NotSent, wentWrong} from '@/lib/failureText';

import {EnterMarksStudentDetails, SaveEnterMarks, type MarkEntryIds} from './markEntryService';
import {
  hasNewer,
  heldMarks,
  listed,
  rowsToSend,
  stillUnsaved,
  typedFor,
  withMark,
  type TypedMark,
} from './typedMarks';

const done: ApiReply = {success: true};

/**
 * The pupils of one entry and the marks that are typed over theirs. A pupil's first mark has no id yet:
 * sent twice, it is there twice. A colleague may have entered it meanwhile, or a save without an answer:
 * so each save asks for the list first. Without `ids` there are no pupils.
 */
export const useMarks = (ids?: MarkEntryIds) => {
  const [typed, setTyped] = useState<TypedMark[]>([]);
  /** accepted by the school, but not in the list yet */
  const [accepted, setAccepted] = useState<TypedMark[]>([]);
  /** The school may have some of the typed marks: the last save got no clear answer. */
  const [isInDoubt, setIsInDoubt] = useState(false);
  const settledAt = useRef(0);

  const fetchList = async () => (ids && (await EnterMarksStudentDetails(ids)))?.student_list ?? [];
  const {data = [], ...load} = useLoad(fetchList, Object.values(ids ?? {}), () => setAccepted([]));

  const page = `FillMarks ${Object.values(ids ?? {}).join(' ')}`;
  useDraft(page, typed.length ? typed : undefined, kept => {
    const known = kept.map(mark => ({...mark, isKept: true}));
    setTyped(now => now.reduce(withMark, known));
    setIsInDoubt(true);
  });

  const post = async (rows: ReturnType<typeof rowsToSend>) => {
    const sentAt = Date.now();
    setIsInDoubt(true);
    try {
      return await SaveEnterMarks(rows, ids!);
    } catch (failure) {
      settledAt.current = settledAfter(sentAt);
      setIsInDoubt(leavesDoubt(failure));
      throw failure;
    }
  };

  const save = async () => {
    await waitUntil(settledAt.current);
    const list = await fetchList();
    const overtaken = typed.filter(mark => hasNewer(list, mark));
    if (overtaken.length) {
      const known = overtaken.map(mark => ({...mark, student: listed(list, mark.student)!}));
      setTyped(known.reduce(withMark, typed));
      const first = known
        .slice(0, 3)
        .map(({student}) => `${student.name}: ${heldMarks(student) || '-'}`);
      const names = [...first, ...(known.length > 3 ? ['...'] : [])].join(', ');
      throw new NotSent(`Your school has other marks by now (${names}). Save again to send yours.`);
    }
    const due = isInDoubt ? stillUnsaved(typed, list) : typed;
    const rows = rowsToSend(due, list);
    if (due.length && !rows.length) {
      throw new NotSent(wentWrong, 'fault');
    }
    const reply = rows.length ? await post(rows) : done;
    // An empty answer is neither yes nor no: the list tells.
    const missing = reply ? [] : stillUnsaved(due, await fetchList());
    setIsInDoubt(missing.length > 0);
    if (reply?.success === false) {
      return reply;
    }
    const isSaved = (mark: TypedMark) =>
      listed(list, mark.student) !== undefined && !missing.includes(mark);
    // The list that brings those of an earlier save may still be on its way.
    setAccepted(before => typed.filter(isSaved).reduce(withMark, before));
    setTyped(typed.filter(mark => !isSaved(mark)));
    if (missing.length) {
      throw new NotSent('The school gave no answer. Please save again.', 'fault');
    }
    void load.reload({isQuiet: true});
    return reply;
  };

  const saving = useSending(save);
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
    isInDoubt,
    enter: (student: MarkEntryStudent, marks: string) =>
      setTyped(before => withMark(before, {student, marks})),
    saving,
    /** why the last save failed, until another mark is typed */
    refusal: useReason(saving.refusal, typed)?.text,
  };
};
