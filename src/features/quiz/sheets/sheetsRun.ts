import {isNewFile, readSlots, slotName, withoutSlot} from '@/components/files/slots';
import {NotSent} from '@/components/states/failureText';
import type {AttachmentSlots, NewSlotFile, QuizQuestion} from '@/contract/quiz';
import {showAlert} from '@/platform/alert';
import {quiz} from '@/Store/slices/quiz';

import {open, type EndState} from '../run/ending';
import {inTurn} from '../run/inTurn';
import {openTest, type AppStore} from '../run/opening';
import {heldAtStart, isChoice} from '../run/paperRules';
import {startSinglePaper} from '../run/startPaper';
import {watchable} from '../run/watchable';
import {isRefusal, quizReason} from '../quizReply';
import {openChoices} from './choices';
import {endOfPage, sendSheetForm} from './onePage';

type SheetsState = EndState & {
  /** none until the school has sent the paper of this opening */
  questions: QuizQuestion[] | null;
  /** sheets that the school does not have */
  unsent: readonly string[];
  isEnding: boolean;
};

const {actions} = quiz;

/** How many sheets a paper takes. */
export const mostSheets = 10;

const numberOf = (slot: string) =>
  1 + Array.from({length: mostSheets}, (_, at) => slotName(at + 1)).indexOf(slot);

const notSent = 'The sheet could not be sent';

/** One opening of a paper on one page: choices are saved at once, written answers are handed in as sheets. */
export const openSheets = (store: AppStore) => {
  const {getState, dispatch} = store;
  const test = openTest(store, startSinglePaper);
  const {read, set, subscribe} = watchable<SheetsState>({
    questions: null,
    unsent: [],
    isEnding: false,
    ...open,
  });

  const slots = () => getState().quiz.quizAttachmentJson;
  const keepSlots = (next: AttachmentSlots) => {
    if (!test.hasLeft()) {
      dispatch(actions.setQuizAttachmentJson(next));
    }
  };

  const unsent = new Map<string, NewSlotFile>();
  const noteUnsent = () => set({unsent: [...unsent.keys()]});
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

  /** Off the page, but perhaps still at the school. What it refuses to give up comes back. */
  const removed = new Map<string, AttachmentSlots[string]>();
  const sendRemoval = async (slot: string) => {
    const file = removed.get(slot);
    try {
      await sendSheetForm(test, [['counter', numberOf(slot)]]);
      removed.delete(slot);
    } catch (failure) {
      if (file && isRefusal(failure)) {
        removed.delete(slot);
        keepSlots({...slots(), [slot]: file});
      }
      throw failure;
    }
  };

  /** "Processing.." covers the page meanwhile. */
  const process = async (step: () => Promise<void>, failed: string) => {
    dispatch(actions.setIsQuizStartLoading(true));
    try {
      await inTurn(step);
    } catch (failure) {
      if (!read().isClosed) {
        showAlert({title: failed, message: quizReason(failure)});
      }
    }
    if (!test.hasLeft()) {
      dispatch(actions.setIsQuizStartLoading(false));
    }
  };

  /** Sends all that the school lacks; gives the reasons for what failed and `holdsUp` nothing. */
  const sendRest = async (holdsUp: (failure: unknown) => boolean) => {
    const emptied = [...removed.keys()].filter(slot => !unsent.has(slot));
    const reasons: string[] = [];
    for (const [name, send] of [
      ...choices.rest(),
      ...emptied.map(slot => [slot, () => sendRemoval(slot)] as const),
      ...[...unsent.keys()].map(slot => [slot, () => sendSheet(slot)] as const),
    ]) {
      try {
        await send();
      } catch (failure) {
        const reason = `${name}: ${quizReason(failure)}`;
        if (holdsUp(failure)) {
          throw isRefusal(failure) ? new NotSent(reason) : failure;
        }
        reasons.push(reason);
      }
    }
    return reasons;
  };
  const tellRest = (reasons: readonly string[]) => {
    if (reasons.length) {
      showAlert({title: 'Not all of your test could be sent', message: reasons.join('\n')});
    }
  };

  /** Once the time is over, what is refused is told but holds nothing up. */
  const handIn = async () => {
    const reasons = await sendRest(failure => !isRefusal(failure) || !read().isClosed);
    await sendSheetForm(test, [['is_auto_submit', '1']]);
    tellRest(reasons);
  };
  const askForTime = () =>
    test.askForTime(
      () => Boolean(read().questions) && !read().isSubmitted,
      () => end.reopen(),
    );
  const end = endOfPage({test, dispatch, read, set, handIn, askForTime});
  const choices = openChoices(store, test, end.isResting);

  return {
    read,
    subscribe,
    choices,
    askForTime,
    finish: end.finish,
    timeOver: end.timeOver,
    tryAgain: end.tryAgain,

    /** Asks the school for the paper; fails with the reason. */
    begin: async () => {
      const started = await test.start();
      if (started) {
        const {data, sections} = started;
        const questions = sections[0]!.questions;
        const chosen = questions.map(question =>
          isChoice(question) ? heldAtStart(question).answer : '',
        );
        dispatch(actions.setQuizDuration(Number(data.examtime_seconds) || 0));
        dispatch(actions.setQuizAttachmentJson(readSlots(data.student_attachment)));
        dispatch(actions.setQuizAnswerData(chosen));
        set({questions});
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
      if (!test.hasLeft()) {
        test.leave();
        const rest = async () => read().isSubmitted || tellRest(await sendRest(() => false));
        (read().isClosed ? end.leave() : inTurn(rest)).catch(end.tell);
      }
    },
  };
};

export type SheetsRun = ReturnType<typeof openSheets>;
