/*
 * Runs one opening of a paper whose questions stand on one page. A chosen option goes to the
 * school at once and reaches the store after the reply; picked sheets are shown first and held
 * until they are sent. Requests pass through `inTurn`, and handing in sends the held sheets before
 * the form that ends the test. Own state tells what is unsent or ending, while answers, slots and
 * loading flags live in the shared quiz slice, which is why many writes ask first whether the
 * student has left.
 */
import type {Id} from '@/contract/common';
import type {AttachmentSlots, QuizQuestion} from '@/contract/quiz';
import {showAlert} from '@/platform/alert';
import type {FormPart} from '@/services/http/uploadForm';
import {studentOf} from '@/Store/people';
import {homework} from '@/Store/slices/homework';
import {quiz} from '@/Store/slices/quiz';

import {open, openEnding, type EndState} from '../paper/ending';
import {askForExtraTime} from '../paper/extraTime';
import {inTurn} from '../paper/inTurn';
import {keepOwner} from '../paper/owner';
import {
  answerFields,
  heldAtStart,
  isChoice,
  isNewFile,
  readSlots,
  requestPart,
  slotName,
  withoutSlot,
} from '../paper/paperRules';
import type {AppStore} from '../paper/paperRun';
import {startSinglePaper} from '../paper/startPaper';
import {watchable} from '../paper/watchable';
import {expectMessage, isRefusal, nothingIn, quizReason} from '../quizReply';
import {saveConsolidatedQuiz, saveQuizAnswer} from '../quizService';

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

/**
 * Finds a slot's number by trying the names of 1 to 10 until one matches; a name outside these
 * gives 0.
 */
const numberOf = (slot: string) =>
  Array.from({length: mostSheets}, (_, at) => at + 1).find(number => slotName(number) === slot) ??
  0;

/** One opening of a paper on one page: choices are saved at once, written answers are handed in as sheets. */
export const openSheets = ({getState, dispatch}: AppStore) => {
  const checkOwner = keepOwner(getState);
  const {studentid, studentprofileid} = studentOf(getState());
  const {quizIdToStart: quizid} = getState().quiz;
  const taker = {quizid, studentid};
  const form: FormPart[] = [
    ['quizid', quizid],
    ['studentid', studentid],
  ];

  const {read, set, subscribe} = watchable<SheetsState>({
    ...{questions: null, unsent: [], isEnding: false},
    ...open,
  });
  /** Apart from the rest: a tap draws its own question only. */
  const choices = watchable<{saving: readonly Id[]}>({saving: []});
  let hasLeft = false;

  // `isEnding` counts too, so that no choice or sheet changes while the paper is being handed in.
  const isOver = () => hasLeft || read().isClosed || read().isSubmitted || read().isEnding;
  const slots = () => getState().quiz.quizAttachmentJson;
  // After leaving, the slice may already serve another paper, so this run stops writing its slots
  // there.
  const keepSlots = (next: AttachmentSlots) =>
    hasLeft || dispatch(actions.setQuizAttachmentJson(next));

  const sendForm = async (parts: FormPart[]) => {
    checkOwner();
    const reply = await saveConsolidatedQuiz([...form, ...parts]);
    // An empty reply counts as a failure, so the callers keep their sheet or stop the hand-in.
    if (!reply) {
      throw nothingIn(reply);
    }
  };

  // Sheets waiting to be sent, by slot. The page draws `unsent`, a copy of the keys, so each
  // change here needs a `set` after it.
  const held = new Map<string, AttachmentSlots[string]>();
  const sendSheet = async (slot: string) => {
    const file = held.get(slot);
    // A file that is not new, or a slot with nothing held, needs no request and is just dropped
    // from the waiting ones.
    if (file && isNewFile(file)) {
      await sendForm([
        ['file', file],
        ['counter', numberOf(slot)],
      ]);
    }
    // A throw above skips this, so a sheet whose sending failed stays held for the next attempt.
    held.delete(slot);
    set({unsent: [...held.keys()]});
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
    if (!hasLeft) {
      dispatch(actions.setIsQuizStartLoading(false));
    }
  };

  const sendSheets = async () => {
    // The keys are copied, so slots added during the sending are not visited here. The first
    // failure ends the loop and leaves the remaining sheets held.
    for (const slot of [...held.keys()]) {
      await sendSheet(slot);
    }
  };
  const notSent = 'The sheet could not be sent';

  const handIn = async () => {
    const refusals: string[] = [];
    for (const slot of [...held.keys()]) {
      try {
        await sendSheet(slot);
      } catch (failure) {
        // While the paper is open, a failure stops the hand-in, so the student can still act. Once
        // it is closed, a refusal is only noted: if the second of three sheets is refused, the
        // third and the final form still go, and one alert then names the second. Failures of
        // another kind stop it in both cases.
        if (!isRefusal(failure) || !read().isClosed) {
          throw failure;
        }
        refusals.push(`${slot}: ${quizReason(failure)}`);
      }
    }
    // Must come last, since a sheet that fails above is to keep the test from being ended without
    // it.
    await sendForm([['is_auto_submit', '1']]);
    if (refusals.length) {
      showAlert({title: notSent, message: refusals.join('\n')});
    }
  };
  const askForTime = async () => {
    const seconds = await askForExtraTime(quizid, getState().quiz.quizDuration);
    if (hasLeft || read().isSubmitted || !read().questions || seconds === undefined) {
      return;
    }
    if (seconds > 0) {
      await ending.reopen();
    }
    // Asked again because the student may have left while the paper was reopening.
    if (!hasLeft) {
      dispatch(actions.setQuizDuration(seconds));
    }
  };
  // `isEnding` is cleared in `finally`, so after a failed hand-in of an open paper the page takes
  // changes again.
  const ending = openEnding({
    read,
    set,
    handIn,
    askForTime,
    inTurn: async step => {
      set({isEnding: true});
      dispatch(actions.setIsConsolidateSubmitLoading(true));
      try {
        await inTurn(step);
      } finally {
        set({isEnding: false});
        dispatch(actions.setIsConsolidateSubmitLoading(false));
      }
    },
  });

  return {
    read,
    subscribe,
    choices,

    /** Asks the school for the paper; fails with the reason. */
    begin: async () => {
      dispatch(actions.setIsQuizStartLoading(true));
      try {
        const {data, sections} = await inTurn(() => startSinglePaper({...taker, studentprofileid}));
        if (hasLeft) {
          return;
        }
        const questions = sections[0]!.questions;
        dispatch(actions.setQuizStartData(data));
        // Text such as "90" becomes 90; a missing or unreadable time becomes 0.
        dispatch(actions.setQuizDuration(Number(data.examtime_seconds) || 0));
        dispatch(actions.setQuizAttachmentJson(readSlots(data.student_attachment)));
        dispatch(
          actions.setQuizAnswerData(
            questions.map(question => (isChoice(question) ? heldAtStart(question).answer : '')),
          ),
        );
        // Set last: until then `finish` and `timeOver` do nothing, and a reply about extra time is
        // dropped.
        set({questions});
      } catch (failure) {
        if (!hasLeft) {
          dispatch(actions.setIsQuizStartLoading(false));
          throw failure;
        }
      }
    },

    /** The option is chosen once the school has it. */
    choose: async (question: QuizQuestion, position: number, option: Id) => {
      const {saving} = choices.read();
      // A second tap on a question is ignored while its first is on the way; other questions can
      // still be tapped and wait their turn.
      if (isOver() || saving.includes(question.id)) {
        return;
      }
      choices.set({saving: [...saving, question.id]});
      try {
        await inTurn(async () => {
          checkOwner();
          const fields = answerFields(taker, question, option, false);
          expectMessage(await saveQuizAnswer([requestPart(fields)]));
        });
        if (!hasLeft) {
          // Read after the reply, not before, so that options saved for other questions in the
          // meantime are kept.
          const answers = getState().quiz.quizAnswerData;
          dispatch(
            actions.setQuizAnswerData(answers.map((old, at) => (at === position ? option : old))),
          );
        }
      } catch (failure) {
        const message = `Failed  To Save Your Answer, due to Error: ${quizReason(failure)}`;
        setTimeout(() => showAlert({message}), 1000);
      }
      // Read afresh, as the list from the start of this call lacks questions tapped since.
      choices.set({saving: choices.read().saving.filter(id => id !== question.id)});
    },

    /** New sheets stay on the page, and are sent again, until the school has them. */
    setSheets: async (filled: AttachmentSlots) => {
      if (isOver()) {
        return;
      }
      for (const [slot, file] of Object.entries(filled)) {
        // Compares with the slots still in the store, so it must run before `keepSlots`. If the
        // first slot keeps its file and the second gets one, only the second is held.
        if (slots()[slot] !== file) {
          held.set(slot, file);
        }
      }
      keepSlots(filled);
      set({unsent: [...held.keys()]});
      await process(sendSheets, notSent);
    },
    sendAgain: (slot: string) => process(() => sendSheet(slot), notSent),
    removeSheet: async (slot: string) => {
      if (!isOver()) {
        await process(async () => {
          // A counter without a file asks for the removal. The slot leaves the page only after the
          // reply, so a failed request changes nothing there.
          await sendForm([['counter', numberOf(slot)]]);
          held.delete(slot);
          set({unsent: [...held.keys()]});
          keepSlots(withoutSlot(slots(), slot));
        }, 'The sheet could not be removed');
      }
    },

    finish: async () => {
      if (!isOver() && read().questions) {
        await ending.finish().catch(failure => {
          if (!read().isClosed) {
            showAlert({title: 'The test could not be handed in', message: quizReason(failure)});
          }
        });
      }
    },
    timeOver: () => {
      if (read().questions && !read().isSubmitted) {
        dispatch(homework.actions.setUploadModalVisible(false));
        ending.timeOver();
      }
    },
    tryAgain: ending.tryAgain,

    askForTime,

    /** The student goes; what the school lacks is sent behind the next screen. */
    leave: () => {
      if (!hasLeft) {
        hasLeft = true;
        // For an open paper this sends the waiting sheets without the form that ends the test; a
        // closed one is left to `ending`.
        const last = read().isClosed ? ending.leave() : inTurn(sendSheets);
        last.catch(failure => showAlert({title: notSent, message: quizReason(failure)}));
      }
    },
  };
};

export type SheetsRun = ReturnType<typeof openSheets>;
