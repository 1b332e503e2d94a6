import {isNewFile, readSlots, slotName, withoutSlot} from '@/components/files/slots';
import type {Id} from '@/contract/common';
import type {AttachmentSlots, NewSlotFile, QuizQuestion} from '@/contract/quiz';
import {showAlert} from '@/platform/alert';
import {quiz} from '@/Store/slices/quiz';

import {tellUnsaved} from '../run/delivery';
import {open, type EndState} from '../run/ending';
import {inTurn} from '../run/inTurn';
import {openTest, type AppStore} from '../run/opening';
import {answerFields, heldAtStart, isChoice, requestPart} from '../run/paperRules';
import {startSinglePaper} from '../run/startPaper';
import {watchable} from '../run/watchable';
import {expectMessage, isRefusal, quizReason} from '../quizReply';
import {saveQuizAnswer} from '../quizService';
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
    ...{questions: null, unsent: [], isEnding: false},
    ...open,
  });
  /** Apart from the rest: a tap draws its own question only. */
  const choices = watchable<{saving: readonly Id[]}>({saving: []});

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
      noteUnsent();
    }
  };
  const sendSheets = async () => {
    for (const slot of [...unsent.keys()]) {
      await sendSheet(slot);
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

  /** Once the time is over, a refused sheet is told but holds nothing up. */
  const handIn = async () => {
    const refusals: string[] = [];
    for (const slot of [...unsent.keys()]) {
      try {
        await sendSheet(slot);
      } catch (failure) {
        if (!isRefusal(failure) || !read().isClosed) {
          throw failure;
        }
        refusals.push(`${slot}: ${quizReason(failure)}`);
      }
    }
    await sendSheetForm(test, [['is_auto_submit', '1']]);
    if (refusals.length) {
      showAlert({title: notSent, message: refusals.join('\n')});
    }
  };
  const askForTime = () =>
    test.askForTime(
      () => Boolean(read().questions) && !read().isSubmitted,
      () => end.reopen(),
    );
  const end = endOfPage({test, dispatch, read, set, handIn, askForTime});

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

    /** The option is chosen once the school has it. */
    choose: async (question: QuizQuestion, position: number, option: Id) => {
      const {saving} = choices.read();
      if (end.isResting() || saving.includes(question.id)) {
        return;
      }
      choices.set({saving: [...saving, question.id]});
      try {
        await inTurn(async () => {
          test.checkOwner();
          const fields = answerFields(test.taker, question, option, false);
          expectMessage(await saveQuizAnswer([requestPart(fields)]));
        });
        if (!test.hasLeft()) {
          const answers = getState().quiz.quizAnswerData;
          const next = answers.map((old, at) => (at === position ? option : old));
          dispatch(actions.setQuizAnswerData(next));
        }
      } catch (failure) {
        tellUnsaved(failure);
      }
      choices.set({saving: choices.read().saving.filter(id => id !== question.id)});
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
          await sendSheetForm(test, [['counter', numberOf(slot)]]);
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
        const last = read().isClosed ? end.leave() : inTurn(sendSheets);
        last.catch(failure => showAlert({title: notSent, message: quizReason(failure)}));
      }
    },
  };
};

export type SheetsRun = ReturnType<typeof openSheets>;
