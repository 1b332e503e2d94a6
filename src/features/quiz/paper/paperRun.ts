import type {Id} from '@/contract/common';
import type {AttachmentSlots} from '@/contract/quiz';
import {isNewFile, withoutSlot} from '@/lib/slots';
import {showDialog} from '@/platform/alert';
import {homework} from '@/Store/slices/homework';
import {quiz} from '@/Store/slices/quiz';

import {expectMessage, isRefusal, quizReason} from '../quizReply';
import {clearQuizAnswer, submitGroupQuiz} from '../quizService';
import {openDelivery, tellUnsaved, type KeptAnswer} from '../run/delivery';
import {openEnding} from '../run/ending';
import type {Place} from '../run/heldAnswers';
import {observable} from '../run/observable';
import {openTest, type AppStore} from '../run/opening';
import {Status, type Held} from '../run/paperRules';
import {isOpen, isTooLate, loading, type Phase} from '../run/phase';
import type {Section} from '../run/startPaper';

type RunState = Place &
  Phase & {
    /** empty until the school has sent the paper of this opening */
    sections: Section[];
    isSaving: boolean;
    sheet: 'summary' | 'review' | null;
  };

/** A paper without sections, or with them. */
export type PaperKind = 'plain' | 'group';

/** What leads away from the shown question, and what follows once it is saved. */
type SaveOptions = {
  isSubmit?: boolean;
  /** null moves nowhere */
  isGoingForward?: boolean | null;
  isLastQuestion?: boolean;
  moveToReview?: boolean;
  isEndquiz?: boolean;
  toSection?: number;
  /** the shown section is handed in before */
  submitsSection?: boolean;
};

/** A sheet closes or opens this long after the tap that asked for it. */
const turnOfSheets = 1000;

/**
 * One opening of a paper that is taken question by question: what is shown, what a tap leads to, and
 * the end. Nothing here renders.
 */
export const openPaper = (store: AppStore, kind: PaperKind) => {
  const {dispatch} = store;
  const {read, set, subscribe} = observable<RunState>({
    section: 0,
    question: 0,
    sections: [],
    isSaving: false,
    sheet: null,
    ...loading,
  });
  const test = openTest<KeptAnswer>(store, kind, {read, set});
  const {inTurn} = test;
  let paper = openDelivery([], test, dispatch);
  let running = 0;
  let sheetTimer: ReturnType<typeof setTimeout> | undefined;
  let isSheetComing = false;

  const shown = (): Place => read();
  const takesChanges = () => isOpen(read()) && !read().isSaving && !isSheetComing;
  const change = (held: Partial<Held>, emptied: string[] = []) => {
    if (takesChanges()) {
      paper.change(shown(), held, emptied);
    }
  };
  const slots = () => paper.answers.at(shown())?.slots ?? {};

  /**
   * The school may have forgotten this answer: what stays on the page goes out again, all but files
   * of an earlier opening, which only the school had.
   */
  const countAsUnsent = (place: Place) => {
    const held = Object.entries(paper.answers.at(place)?.slots ?? {});
    const kept = Object.fromEntries(held.filter(([, file]) => isNewFile(file)));
    const lost = held.flatMap(([slot]) => (kept[slot] ? [] : [slot]));
    paper.change(place, {slots: kept}, lost);
  };

  const busyInTurn = async (step: () => Promise<void>) => {
    running++;
    set({isSaving: true});
    try {
      await inTurn(step);
    } finally {
      running--;
      set({isSaving: running > 0});
    }
  };

  /** Who opens a test too late has no question on the screen. */
  const answeredPlace = () => (isTooLate(read()) ? undefined : shown());
  const ending = openEnding({
    test,
    inTurn: busyInTurn,
    parts: () => paper.parts(answeredPlace()),
    shown: () => {
      const place = answeredPlace();
      return place && paper.shown(place);
    },
    submit: test.submit,
    isExtendable: true,
  });

  const show = (sheet: RunState['sheet'], delay = 0) => {
    clearTimeout(sheetTimer);
    // Until the sheet shows, the question beneath ignores taps: they may be impatient second ones.
    isSheetComing = Boolean(sheet && delay);
    const turn = () => {
      isSheetComing = false;
      if (isOpen(read())) {
        set({sheet});
      }
    };
    if (delay) {
      sheetTimer = setTimeout(turn, delay);
    } else {
      turn();
    }
  };

  /** Whether the school has taken the shown section. */
  const submitSection = async () => {
    const question_group = read().sections[read().section]!.id;
    try {
      await busyInTurn(async () => {
        const reply = await submitGroupQuiz({...test.taker, question_group});
        expectMessage(reply, 'Group Submitted Successfully.');
      });
      return true;
    } catch (failure) {
      const reason = quizReason(failure);
      showDialog({message: `Failed to submit your group/section due to error '${reason}'`});
      return false;
    }
  };

  const follow = async (options: SaveOptions) => {
    const {isGoingForward = null, toSection, submitsSection} = options;
    if (isGoingForward !== null) {
      set({question: read().question + (isGoingForward ? 1 : -1)});
    }
    if (toSection !== undefined && (!submitsSection || (await submitSection())) && isOpen(read())) {
      paper.answers.show(toSection);
      set({section: toSection, question: 0});
    }
    if (options.moveToReview) {
      show('review');
    }
    if (options.isLastQuestion || options.isEndquiz) {
      show('summary');
    }
  };

  return {
    read,
    subscribe,

    /** Asks the school for the paper; fails with the reason. */
    begin: async () => {
      const started = await test.start();
      if (started) {
        const {data, sections, kept} = started;
        const seconds = data.examtime_seconds ?? 0;
        dispatch(quiz.actions.setQuizDuration(seconds));
        paper = openDelivery(sections, test, dispatch, kept.answers);
        set({sections});
      }
    },

    keepRest: () => paper.keepRest(),
    /** Sends in the background what the school lacks. */
    sendRest: async () => {
      if (takesChanges()) {
        await inTurn(paper.sendRest);
      }
    },

    /** The student goes; what the school lacks is sent behind the next screen. */
    leave: () => {
      if (!read().hasLeft) {
        paper.keepRest();
        paper.answers.letGo();
        clearTimeout(sheetTimer);
        void ending.leave(paper.sendRest);
      }
    },

    answer: (answer: Id) => change({answer}),
    setFiles: (filled: AttachmentSlots) => change({slots: filled}),
    removeFile: (slot: string) => change({slots: withoutSlot(slots(), slot)}, [slot]),
    clear: () => change({answer: '', slots: {}}, Object.keys(slots())),
    /** In a group test the school forgets the answer at once, which gives back its attempt. */
    clearAtSchool: async () => {
      const place = shown();
      const question = paper.questionAt(place);
      if (!question || !takesChanges()) {
        return;
      }
      try {
        await busyInTurn(async () => {
          try {
            test.beforeSending(question, '');
            const reply = await clearQuizAnswer({...test.taker, questionid: question.id});
            expectMessage(reply, 'Question refresh successfully');
          } catch (failure) {
            if (!isRefusal(failure)) {
              countAsUnsent(place);
            }
            throw failure;
          }
          paper.answers.put(place, {answer: '', slots: {}, status: Status.notAnswered});
          paper.keepRest();
        });
      } catch (failure) {
        const reason = quizReason(failure);
        showDialog({message: `Failed to clear your answer due to error '${reason}'`});
      }
    },
    toggleMark: () => {
      if (takesChanges()) {
        const status = paper.isMarked(shown()) ? Status.notAnswered : Status.later;
        paper.answers.put(shown(), {status});
      }
    },

    /** Sends the shown answer; what the options ask for follows only when the school has it. */
    saveCurrentAnswer: async (options: SaveOptions) => {
      if (!takesChanges()) {
        return;
      }
      const place = {section: read().section, question: read().question};
      const isSectionMove = options.toSection !== undefined;
      const isMove = isSectionMove || typeof options.isGoingForward === 'boolean';
      // Above a section's limit a move leaves the answer where it is.
      const isSent =
        paper.questionAt(place) &&
        !paper.isMarked(place) &&
        (!isMove || paper.answers.isAllowed(place));
      try {
        if (options.isSubmit) {
          await ending.finish();
        } else if (isSent) {
          await busyInTurn(() => paper.send(place));
        }
      } catch (failure) {
        if (isOpen(read())) {
          tellUnsaved(failure, isSectionMove ? 0 : undefined);
        }
        return;
      }
      if (isOpen(read())) {
        await follow(options);
      }
    },

    /** The palette shows a question without saving anything. */
    goTo: (question: number) => {
      set({question});
      show(null, turnOfSheets);
    },
    closeSheet: () => show(null),
    reviewAfterSummary: () => {
      show(null);
      show('review', turnOfSheets);
    },

    timeOver: () => {
      if (read().isSubmitted) {
        // Handed in already: once more, and whatever comes of it changes nothing.
        inTurn(test.submit).catch(() => undefined);
      } else if (read().sections.length) {
        // Nothing that lies over the paper may hide what follows.
        show(null);
        dispatch(homework.actions.setUploadModalVisible(false));
        ending.timeOver();
      }
    },
    tryAgain: ending.tryAgain,
    finishLate: ending.finishLate,
    askForTime: ending.askForTime,
  };
};

export type PaperRun = ReturnType<typeof openPaper>;
