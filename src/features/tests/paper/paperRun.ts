import type {LocalAttachment} from '@/components/files/pickAttachments';
import {NotSent} from '@/components/states/failureText';
import type {Id} from '@/contract/common';
import type {GroupQuizStartData, QuizQuestion, QuizStartData} from '@/contract/quiz';
import {showAlert} from '@/platform/alert';
import {studentOf} from '@/Store/people';
import type {RootState} from '@/Store/reducer';
import {homework} from '@/Store/slices/homework';
import {quiz} from '@/Store/slices/quiz';
import type {AppDispatch} from '@/Store/store';

import {expectMessage, quizReason} from '../quizReply';
import {extendQuizTime, saveQuizAnswer, sendQuizAnswer} from '../quizService';
import {inTurn} from './inTurn';
import {
  answerForm,
  answerSlots,
  countOf,
  fillSlots,
  heldAtStart,
  isStatus,
  Status,
  statusAfterSave,
  submitOnlyForm,
  withoutSlot,
  type Held,
} from './paperRules';
import type {Section, Starter} from './startPaper';

type StartedPaper = {data: QuizStartData | GroupQuizStartData; sections: Section[]};

type Place = {section: number; question: number};

export type RunState = Place & {
  /** empty until the school has sent the paper of this opening */
  sections: Section[];
  isSaving: boolean;
  sheet: 'summary' | 'review' | null;
  isSubmitted: boolean;
  /** the time is over, and the school does not have all answers yet */
  isClosed: boolean;
  /** why the last attempt to hand them in has failed */
  reason: string;
};

/** What leads away from the shown question, and what follows once it is saved. */
export type SaveOptions = {
  isSubmit?: boolean;
  /** null moves nowhere */
  isGoingForward?: boolean | null;
  isLastQuestion?: boolean;
  moveToReview?: boolean;
  isEndquiz?: boolean;
};

type AppStore = {getState: () => RootState; dispatch: AppDispatch};

/** A sheet closes or opens this long after the tap that asked for it. */
const turnOfSheets = 1000;
const pauseBetweenAttempts = 10_000;

/**
 * One opening of a paper that is taken question by question. It holds the answers, sends them, and
 * mirrors them in the `quiz` slice for the screen. Nothing here is drawn.
 */
export const openPaper = (
  {getState, dispatch}: AppStore,
  start: (ids: Starter) => Promise<StartedPaper>,
) => {
  const owner = getState().dashboard.dataOwner;
  const {studentid, studentprofileid} = studentOf(getState());
  const ids: Starter = {quizid: getState().quiz.quizIdToStart, studentid, studentprofileid};

  let state: RunState = {
    ...{section: 0, question: 0, sections: []},
    ...{isSaving: false, sheet: null, isSubmitted: false, isClosed: false, reason: ''},
  };
  const listeners = new Set<() => void>();
  const set = (change: Partial<RunState>) => {
    state = {...state, ...change};
    listeners.forEach(listener => listener());
  };

  let rows: Held[][] = [];
  /** What the school lacks, by question, with the slots that lost a file. */
  const unsent = new Map<QuizQuestion, Set<string>>();
  let isOpenedLate = false;
  let hasLeft = false;
  let isInsisting = false;
  let running = 0;
  let sheetTimer: ReturnType<typeof setTimeout> | undefined;
  let nextAttempt: ReturnType<typeof setTimeout> | undefined;

  const shown = (): Place => ({section: state.section, question: state.question});
  const questionAt = (place: Place) => state.sections[place.section]?.questions[place.question];
  const heldAt = (place: Place) => rows[place.section]?.[place.question];
  const isMarked = (place: Place) => isStatus(heldAt(place)?.status, Status.later);
  const takesChanges = () => !hasLeft && !state.isClosed && !state.isSubmitted && !state.isSaving;

  const mirror = (fields: (keyof Held)[]) => {
    if (hasLeft) {
      return; // the slice may hold the next paper
    }
    const {actions} = quiz;
    const row = rows[state.section] ?? [];
    if (fields.includes('answer')) {
      dispatch(actions.setQuizAnswerData(row.map(({answer}) => answer)));
    }
    if (fields.includes('slots')) {
      dispatch(actions.setQuizAttachmentJsonArray(row.map(({slots}) => slots)));
    }
    if (fields.includes('status')) {
      dispatch(actions.setQuizQuestionStatus(row.map(({status}) => status)));
    }
  };

  const put = (place: Place, change: Partial<Held>) => {
    rows = rows.map((row, section) =>
      section === place.section
        ? row.map((held, at) => (at === place.question ? {...held, ...change} : held))
        : row,
    );
    mirror(Object.keys(change) as (keyof Held)[]);
  };

  /** The student has changed the shown question; `emptied` are the slots that lose a file. */
  const change = (held: Partial<Held>, emptied: string[] = []) => {
    const question = questionAt(shown());
    if (question && takesChanges()) {
      unsent.set(question, new Set([...(unsent.get(question) ?? []), ...emptied]));
      put(shown(), held);
    }
  };

  /** Whether the section still takes this answer. */
  const isAllowed = (place: Place) => {
    const statuses = (rows[place.section] ?? []).map(({status}) => status);
    const limit = state.sections[place.section]?.limit ?? 0;
    return (
      countOf(statuses, Status.answered) < limit || isStatus(heldAt(place)?.status, Status.answered)
    );
  };

  const busyWith = async <Result>(step: () => Promise<Result>) => {
    running++;
    set({isSaving: true});
    try {
      return await inTurn(step);
    } finally {
      running--;
      set({isSaving: running > 0});
    }
  };

  const send = async (place: Place, isSubmit = false) => {
    const [question, held] = [questionAt(place), heldAt(place)];
    if (!question || !held) {
      return submitOnly(); // a paper without questions
    }
    if (getState().dashboard.dataOwner !== owner) {
      throw new NotSent('You are no longer signed in as the student who wrote this answer.');
    }
    const emptied = unsent.get(question) ?? new Set();
    expectMessage(await sendQuizAnswer(answerForm(ids, question, held, emptied, isSubmit)));
    const now = heldAt(place)!;
    if (now.answer === held.answer && now.slots === held.slots) {
      unsent.delete(question);
    }
    put(place, {status: statusAfterSave(question, now)});
  };

  const submitOnly = async () => void (await saveQuizAnswer(submitOnlyForm(ids)));

  const everyPlace = (): Place[] =>
    state.sections.flatMap(({questions}, section) =>
      questions.map((_, question) => ({section, question})),
    );
  const unsentPlaces = () => everyPlace().filter(place => unsent.has(questionAt(place)!));

  /** "Question 4", or "Physics, question 4" where the numbers begin anew. */
  const nameOf = ({section, question}: Place) => {
    const {name, questions} = state.sections[section]!;
    const number = name ? question + 1 : (questions[question]?.sequnce ?? question + 1);
    return name ? `${name}, question ${number}` : `Question ${number}`;
  };

  /** Marked answers stay on the phone until here. Once the time is over, a refused one is told but holds nothing up. */
  const handIn = async () => {
    if (state.isSubmitted) {
      return;
    }
    const refusals: string[] = [];
    const last = shown();
    for (const place of unsentPlaces()) {
      if (questionAt(place) === questionAt(last) || !(isMarked(place) || isAllowed(place))) {
        continue;
      }
      try {
        await send(place);
      } catch (failure) {
        if (!(failure instanceof NotSent)) {
          throw failure;
        }
        const refusal = `${nameOf(place)}: ${failure.message}`;
        if (!state.isClosed) {
          throw new NotSent(refusal);
        }
        refusals.push(refusal);
      }
    }
    await send(last, true);
    submitted();
    if (refusals.length) {
      tell(new NotSent(refusals.join('\n')));
    }
  };

  const submitted = () => set({isSubmitted: true, isClosed: false, reason: ''});

  const handInLate = async () => {
    if (!state.isSubmitted) {
      await submitOnly();
      submitted();
    }
  };

  const tell = (failure: unknown, delay = turnOfSheets) => {
    const reason = quizReason(failure);
    if (failure instanceof NotSent) {
      showAlert({title: 'Error', message: reason, buttons: [{text: 'OK'}]});
    } else {
      const message = `Failed  To Save Your Answer, due to Error: ${reason}`;
      setTimeout(() => showAlert({message}), delay);
    }
  };

  /** Until the school has the answers, they are sent again and again. */
  const insist = async () => {
    clearTimeout(nextAttempt);
    if (hasLeft || !state.isClosed || isInsisting) {
      return;
    }
    isInsisting = true;
    try {
      await busyWith(isOpenedLate ? handInLate : handIn);
    } catch (failure) {
      if (state.isClosed && !hasLeft) {
        set({reason: quizReason(failure)});
        nextAttempt = setTimeout(insist, pauseBetweenAttempts);
      }
    }
    isInsisting = false;
  };

  /** Nothing that lies over the paper may hide what follows. */
  const close = () => {
    clearTimeout(sheetTimer);
    dispatch(homework.actions.setUploadModalVisible(false));
    set({isClosed: true, sheet: null, reason: ''});
    void insist();
  };

  const show = (sheet: RunState['sheet'], delay = 0) => {
    clearTimeout(sheetTimer);
    const turn = () => !state.isClosed && !state.isSubmitted && set({sheet});
    if (delay) {
      sheetTimer = setTimeout(turn, delay);
    } else {
      turn();
    }
  };

  const follow = ({
    isGoingForward = null,
    moveToReview,
    isLastQuestion,
    isEndquiz,
  }: SaveOptions) => {
    if (isGoingForward !== null) {
      set({question: state.question + (isGoingForward ? 1 : -1)});
    }
    if (moveToReview) {
      show('review');
    }
    if (isLastQuestion || isEndquiz) {
      show('summary');
    }
  };

  return {
    read: () => state,
    subscribe: (listener: () => void) => {
      listeners.add(listener);
      return () => void listeners.delete(listener);
    },

    /** Asks the school for the paper; fails with the reason. */
    begin: async () => {
      dispatch(quiz.actions.setIsQuizStartLoading(true));
      try {
        const {data, sections} = await inTurn(() => start(ids));
        if (hasLeft) {
          return;
        }
        const seconds = Number(data.examtime_seconds) || 0;
        isOpenedLate = seconds < 0;
        dispatch(quiz.actions.setQuizStartData(data));
        dispatch(quiz.actions.setQuizDuration(seconds));
        rows = sections.map(({questions}) => questions.map(heldAtStart));
        mirror(['answer', 'slots', 'status']);
        set({sections});
      } catch (failure) {
        if (!hasLeft) {
          dispatch(quiz.actions.setIsQuizStartLoading(false));
          throw failure;
        }
      }
    },

    /** The student goes; what the school lacks is sent behind the next screen. */
    leave: () => {
      if (hasLeft) {
        return;
      }
      const {isClosed} = state;
      hasLeft = true;
      clearTimeout(sheetTimer);
      clearTimeout(nextAttempt);
      const sendRest = async () => {
        if (state.isSubmitted) {
          return;
        }
        if (isClosed) {
          return isOpenedLate ? handInLate() : handIn();
        }
        for (const place of unsentPlaces().filter(isAllowed)) {
          await send(place);
        }
      };
      if (isClosed || unsent.size) {
        inTurn(sendRest).catch(failure => tell(failure));
      }
    },

    answer: (answer: Id) => change({answer}),
    addFiles: (files: readonly LocalAttachment[]) => {
      if (!takesChanges()) {
        return; // the time ended while the camera was open
      }
      const {slots, left} = fillSlots(heldAt(shown())?.slots ?? {}, files, answerSlots);
      change({slots});
      if (left) {
        showAlert({message: `An answer takes five files. ${left} more did not fit.`});
      }
    },
    removeFile: (slot: string) =>
      change({slots: withoutSlot(heldAt(shown())?.slots ?? {}, slot)}, [slot]),
    clear: () => change({answer: '', slots: {}}, Object.keys(heldAt(shown())?.slots ?? {})),
    toggleMark: () =>
      takesChanges() &&
      put(shown(), {status: isMarked(shown()) ? Status.notAnswered : Status.later}),

    /** Sends the shown answer; what the options ask for follows only when the school has it. */
    saveCurrentAnswer: async (options: SaveOptions) => {
      if (!state.sections.length || !takesChanges()) {
        return;
      }
      const place = shown();
      try {
        if (options.isSubmit) {
          await busyWith(handIn);
          return;
        }
        if (questionAt(place) && !isMarked(place)) {
          await busyWith(() => send(place));
        }
      } catch (failure) {
        if (!state.isClosed && !hasLeft) {
          tell(failure);
        }
        return;
      }
      if (!state.isClosed && !hasLeft) {
        follow(options);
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
      if (state.isSubmitted) {
        // Handed in already: once more, and whatever comes of it changes nothing.
        inTurn(() => send(shown(), true)).catch(() => undefined);
      } else if (state.sections.length) {
        close();
      }
    },
    tryAgain: insist,

    /** Asks whether the school has given more time, which also opens a closed paper again. */
    askForTime: async () => {
      const {data} = (await extendQuizTime(ids.quizid)) ?? {};
      const seconds = Number(data?.examtime_seconds);
      const isNew = seconds !== getState().quiz.quizDuration;
      if (hasLeft || !state.sections.length || !(Number(data?.examtime_minute) > 0) || !isNew) {
        return;
      }
      // What is being handed in may still succeed; until then nobody writes.
      await inTurn(async () => undefined);
      if (!hasLeft) {
        dispatch(quiz.actions.setQuizDuration(seconds));
        if (seconds > 0) {
          isOpenedLate = false;
          clearTimeout(nextAttempt);
          set({isClosed: false, reason: ''});
        }
      }
    },
  };
};

export type PaperRun = ReturnType<typeof openPaper>;
