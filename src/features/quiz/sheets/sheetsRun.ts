import type {AttachmentSlots, NewSlotFile, QuizQuestion} from '@/contract/quiz';
import {fillSlots, isNewFile, readSlots, slotName, withoutSlot} from '@/lib/slots';
import {showDialog} from '@/platform/alert';
import {quiz} from '@/Store/slices/quiz';

import {isRefusal, quizReason} from '../quizReply';
import {observable} from '../run/observable';
import {openTest, type AppStore} from '../run/opening';
import {heldAtStart, isChoice} from '../run/paperRules';
import {sendParts, type Part} from '../run/parts';
import {isOpen, loading, type Phase} from '../run/phase';
import {openChoices, type KeptChoice} from './choices';
import {endOfPage, sendSheetForm} from './onePage';

type SheetsState = Phase & {
  /** none until the school has sent the paper of this opening */
  questions: QuizQuestion[] | null;
  /** sheets that the school does not have */
  unsent: readonly string[];
  isEnding: boolean;
};

/** The sheets that the school lacks, and those that it doesn't know to be removed. */
type KeptSheets = {added: Record<string, NewSlotFile>; removed: AttachmentSlots};

const {actions} = quiz;

/** How many sheets a paper takes. */
export const mostSheets = 10;

const numberOf = (slot: string) =>
  1 + Array.from({length: mostSheets}, (_, at) => slotName(at + 1)).indexOf(slot);

const notSent = 'The sheet could not be sent';

/** One opening of a paper on one page: choices are saved at once, written answers are handed in as sheets. */
export const openSheets = (store: AppStore) => {
  const {getState, dispatch} = store;
  const {read, set, subscribe} = observable<SheetsState>({
    questions: null,
    unsent: [],
    isEnding: false,
    ...loading,
  });
  const test = openTest<KeptChoice, KeptSheets>(store, 'page', {read, set});
  const {inTurn} = test;

  const slots = () => getState().quiz.quizAttachmentJson;
  const keepSlots = (next: AttachmentSlots) => {
    if (!read().hasLeft) {
      dispatch(actions.setQuizAttachmentJson(next));
    }
  };

  const unsent = new Map<string, NewSlotFile>();
  /** Off the page, but perhaps still at the school. What it refuses to give up comes back. */
  const removed = new Map<string, AttachmentSlots[string]>();
  /** From here on it outlives the page, and the app. */
  const keepRest = () => {
    const sheets = {added: Object.fromEntries(unsent), removed: Object.fromEntries(removed)};
    const isNone = !unsent.size && !removed.size;
    test.keep({answers: choices.kept(), sheets: isNone ? undefined : sheets});
  };
  const noteUnsent = () => {
    set({unsent: [...unsent.keys()]});
    keepRest();
  };
  const sendSheet = async (slot: string) => {
    const file = unsent.get(slot);
    if (file) {
      await sendSheetForm(test, [
        ['file', file],
        ['counter', numberOf(slot)],
      ]);
      unsent.delete(slot);
      removed.delete(slot);
      noteUnsent();
    }
  };
  const sendSheets = async () => {
    for (const slot of [...unsent.keys()]) {
      await sendSheet(slot);
    }
  };

  const sendRemoval = async (slot: string) => {
    const file = removed.get(slot);
    try {
      await sendSheetForm(test, [['counter', numberOf(slot)]]);
      removed.delete(slot);
    } catch (failure) {
      if (file && isRefusal(failure) && isOpen(read())) {
        removed.delete(slot);
        keepSlots({...slots(), [slot]: file});
      }
      throw failure;
    } finally {
      keepRest();
    }
  };

  /** "Processing.." covers the page meanwhile. */
  const process = async (step: () => Promise<void>, failed: string) => {
    dispatch(actions.setIsQuizStartLoading(true));
    try {
      await inTurn(step);
    } catch (failure) {
      if (!read().isClosed) {
        showDialog({title: failed, message: quizReason(failure)});
      }
    }
    if (!read().hasLeft) {
      dispatch(actions.setIsQuizStartLoading(false));
    }
  };

  /** All that the school lacks. */
  const rest = (): Part[] => {
    const emptied = [...removed.keys()].filter(slot => !unsent.has(slot));
    return [
      ...choices.rest(),
      ...emptied.map((slot): Part => [slot, () => sendRemoval(slot)]),
      ...[...unsent.keys()].map((slot): Part => [slot, () => sendSheet(slot)]),
    ];
  };

  const end = endOfPage({
    test,
    dispatch,
    read,
    set,
    parts: rest,
    submit: () => sendSheetForm(test, [['is_auto_submit', '1']]),
    isExtendable: true,
  });
  const choices = openChoices(store, test, end.isResting, keepRest);

  return {
    read,
    subscribe,
    choices,
    askForTime: end.askForTime,
    finish: end.finish,
    timeOver: end.timeOver,
    tryAgain: end.tryAgain,
    finishLate: end.finishLate,

    /** Asks the school for the paper; fails with the reason. */
    begin: async () => {
      const started = await test.start();
      if (started) {
        const {data, sections, kept} = started;
        const questions = sections[0]!.questions;
        const seconds = data.examtime_seconds ?? 0;
        const chosen = questions.map(question =>
          isChoice(question) ? heldAtStart(question).answer : '',
        );
        dispatch(actions.setQuizDuration(seconds));
        dispatch(actions.setQuizAnswerData(chosen));
        let sheets = readSlots(data.student_attachment);
        choices.putBack(questions, kept.answers);
        const {added = {}, removed: gone = {}} = kept.sheets ?? {};
        for (const [slot, file] of Object.entries(gone)) {
          removed.set(slot, file);
          sheets = withoutSlot(sheets, slot);
        }
        // Another phone may have filled their old places.
        const {slots: filled} = fillSlots(sheets, Object.values(added), mostSheets);
        for (const [slot, file] of Object.entries(filled)) {
          if (isNewFile(file)) {
            unsent.set(slot, file);
          }
        }
        dispatch(actions.setQuizAttachmentJson(filled));
        set({questions, unsent: [...unsent.keys()]});
      }
    },

    /** New sheets stay on the page, and are sent again, until the school has them. */
    setSheets: async (filled: AttachmentSlots) => {
      if (!end.isResting()) {
        for (const [slot, file] of Object.entries(filled)) {
          if (slots()[slot] !== file && isNewFile(file)) {
            unsent.set(slot, file);
          }
        }
        keepSlots(filled);
        noteUnsent();
        await process(sendSheets, notSent);
      }
    },
    sendAgain: (slot: string) => process(() => sendSheet(slot), notSent),
    removeSheet: async (slot: string) => {
      if (!end.isResting()) {
        await process(async () => {
          try {
            await sendRemoval(slot);
          } catch (failure) {
            if (isRefusal(failure)) {
              throw failure;
            }
            removed.set(slot, slots()[slot]!); // the end repeats it
          }
          unsent.delete(slot);
          noteUnsent();
          keepSlots(withoutSlot(slots(), slot));
        }, 'The sheet could not be removed');
      }
    },

    /** The student goes; what the school lacks is sent behind the next screen. */
    leave: () => {
      if (!read().hasLeft) {
        void end.leave(() => sendParts(rest()));
      }
    },
  };
};

export type SheetsRun = ReturnType<typeof openSheets>;
