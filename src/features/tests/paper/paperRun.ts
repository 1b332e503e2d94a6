import {NotSent} from '@/components/states/failureText';
import type {Id} from '@/contract/common';
import type {
  AttachmentSlots,
  GroupQuizStartData,
  QuizQuestion,
  QuizStartData,
} from '@/contract/quiz';
import {showAlert} from '@/platform/alert';
import {studentOf} from '@/Store/people';
import type {RootState} from '@/Store/reducer';
import {homework} from '@/Store/slices/homework';
import {quiz} from '@/Store/slices/quiz';
import type {AppDispatch} from '@/Store/store';

import {expectMessage, quizReason} from '../quizReply';
import {clearQuizAnswer, saveQuizAnswer, sendQuizAnswer, submitGroupQuiz} from '../quizService';
import {open, openEnding, type EndState} from './ending';
import {askForExtraTime} from './extraTime';
import {holdAnswers, type Place} from './heldAnswers';
import {inTurn} from './inTurn';
import {keepOwner} from './owner';
import {
  answerForm,
  isStatus,
  Status,
  statusAfterSave,
  submitOnlyForm,
  withoutSlot,
  type Held,
} from './paperRules';
import type {Section, Starter} from './startPaper';
import {watchable} from './watchable';

type StartedPaper = {data: QuizStartData | GroupQuizStartData; sections: Section[]};

type RunState = Place &
  EndState & {
    /** empty until the school has sent the paper of this opening */
    sections: Section[];
    isSaving: boolean;
    sheet: 'summary' | 'review' | null;
  };

/** What leads away from the shown question, and what follows once it is saved. */
export type SaveOptions = {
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

export type AppStore = {getState: () => RootState; dispatch: AppDispatch};

/** A sheet closes or opens this long after the tap that asked for it. */
const turnOfSheets = 1000;

/**
 * One opening of a paper that is taken question by question. It holds the answers and sends them;
 * nothing here is drawn.
 */
export const openPaper = (
  {getState, dispatch}: AppStore,
  start: (ids: Starter) => Promise<StartedPaper>,
) => {
  const checkOwner = keepOwner(getState);
  const {studentid, studentprofileid} = studentOf(getState());
  const {quizIdToStart: quizid} = getState().quiz;
  const taker = {quizid, studentid};

  const {read, set, subscribe} = watchable<RunState>({
    ...{section: 0, question: 0, sections: [], isSaving: false, sheet: null},
    ...open,
  });
  let answers = holdAnswers([], dispatch);
  /** What the school lacks, by question, with the slots that lost a file. */
  const unsent = new Map<QuizQuestion, Set<string>>();
  let isOpenedLate = false;
  let hasLeft = false;
  let running = 0;
  let sheetTimer: ReturnType<typeof setTimeout> | undefined;

  const shown = (): Place => read();
  const questionAt = ({section, question}: Place) => read().sections[section]?.questions[question];
  const isMarked = (place: Place) => isStatus(answers.at(place)?.status, Status.later);
  const isOver = () => hasLeft || read().isClosed || read().isSubmitted;
  const takesChanges = () => read().sections.length > 0 && !isOver() && !read().isSaving;

  /** The student has changed the shown question; `emptied` are the slots that lose a file. */
  const change = (held: Partial<Held>, emptied: string[] = []) => {
    const question = questionAt(shown());
    if (question && takesChanges()) {
      unsent.set(question, new Set([...(unsent.get(question) ?? []), ...emptied]));
      answers.put(shown(), held);
    }
  };
  const slots = () => answers.at(shown())?.slots ?? {};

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

  const submitOnly = async () => {
    checkOwner();
    await saveQuizAnswer(submitOnlyForm(taker));
  };

  const send = async (place: Place, isSubmit = false) => {
    const [question, held] = [questionAt(place), answers.at(place)];
    if (!question || !held) {
      return submitOnly(); // there is no question on the screen
    }
    checkOwner();
    const emptied = unsent.get(question) ?? new Set();
    expectMessage(await sendQuizAnswer(answerForm(taker, question, held, emptied, isSubmit)));
    const now = answers.at(place)!;
    if (now.answer === held.answer && now.slots === held.slots) {
      unsent.delete(question);
    }
    answers.put(place, {status: statusAfterSave(question, now)});
  };

  const unsentPlaces = () =>
    read()
      .sections.flatMap(({questions}, section) =>
        questions.map((_, question) => ({section, question})),
      )
      .filter(place => unsent.has(questionAt(place)!));

  /** "Question 4", or "Physics, question 4" where the numbers begin anew. */
  const nameOf = ({section, question}: Place) => {
    const {name, questions} = read().sections[section]!;
    return name
      ? `${name}, question ${question + 1}`
      : `Question ${questions[question]?.sequnce ?? question + 1}`;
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

  /**
   * Marked answers stay on the phone until here. Once the time is over, a refused one is told but holds
   * nothing up.
   */
  const handIn = async () => {
    if (isOpenedLate) {
      return submitOnly();
    }
    const refusals: string[] = [];
    const last = questionAt(shown());
    for (const place of unsentPlaces()) {
      if (questionAt(place) === last || !(isMarked(place) || answers.isAllowed(place))) {
        continue;
      }
      try {
        await send(place);
      } catch (failure) {
        if (!(failure instanceof NotSent)) {
          throw failure;
        }
        refusals.push(`${nameOf(place)}: ${failure.message}`);
        if (!read().isClosed) {
          throw new NotSent(refusals[0]);
        }
      }
    }
    await send(shown(), true);
    if (refusals.length) {
      tell(new NotSent(refusals.join('\n')));
    }
  };
  /** More time also opens a closed paper again. */
  const askForTime = async () => {
    const seconds = await askForExtraTime(quizid, getState().quiz.quizDuration);
    if (hasLeft || read().isSubmitted || !read().sections.length || seconds === undefined) {
      return;
    }
    if (seconds > 0) {
      isOpenedLate = false;
      await ending.reopen();
    }
    if (!hasLeft) {
      dispatch(quiz.actions.setQuizDuration(seconds));
    }
  };
  const ending = openEnding({read, set, inTurn: busyInTurn, handIn, askForTime});

  const show = (sheet: RunState['sheet'], delay = 0) => {
    clearTimeout(sheetTimer);
    const turn = () => !isOver() && set({sheet});
    if (delay) {
      sheetTimer = setTimeout(turn, delay);
    } else {
      turn();
    }
  };

  const submitSection = async (section: number) => {
    const question_group = read().sections[section]!.id;
    const reply = await submitGroupQuiz({...taker, question_group});
    expectMessage(reply, 'Group Submitted Successfully.');
  };

  const showSection = (section: number) => {
    answers.show(section);
    set({section, question: 0});
  };

  const follow = async (options: SaveOptions) => {
    const {isGoingForward = null, toSection, submitsSection} = options;
    if (isGoingForward !== null) {
      set({question: read().question + (isGoingForward ? 1 : -1)});
    }
    if (toSection !== undefined) {
      if (submitsSection) {
        try {
          await busyInTurn(() => submitSection(read().section));
        } catch (failure) {
          const reason = quizReason(failure);
          showAlert({message: `Failed to submit your group/section due to error '${reason}'`});
          return;
        }
      }
      if (!isOver()) {
        showSection(toSection);
      }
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
      dispatch(quiz.actions.setIsQuizStartLoading(true));
      try {
        const {data, sections} = await inTurn(() => start({...taker, studentprofileid}));
        if (hasLeft) {
          return;
        }
        const seconds = Number(data.examtime_seconds) || 0;
        isOpenedLate = seconds < 0;
        dispatch(quiz.actions.setQuizStartData(data));
        dispatch(quiz.actions.setQuizDuration(seconds));
        answers = holdAnswers(sections, dispatch);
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
      hasLeft = true;
      answers.letGo();
      clearTimeout(sheetTimer);
      const sendRest = async () => {
        const rest = read().isSubmitted ? [] : unsentPlaces().filter(answers.isAllowed);
        for (const place of rest) {
          await send(place);
        }
      };
      const last = read().isClosed ? ending.leave() : inTurn(sendRest);
      last.catch(failure => tell(failure));
    },

    answer: (answer: Id) => change({answer}),
    setFiles: (filled: AttachmentSlots) => change({slots: filled}),
    removeFile: (slot: string) => change({slots: withoutSlot(slots(), slot)}, [slot]),
    clear: () => change({answer: '', slots: {}}, Object.keys(slots())),
    /** In a group test the school forgets the answer at once, which gives back its attempt. */
    clearAtSchool: async () => {
      const [place, question] = [shown(), questionAt(shown())];
      if (!question || !takesChanges()) {
        return;
      }
      try {
        await busyInTurn(async () => {
          const reply = await clearQuizAnswer({...taker, questionid: question.id});
          expectMessage(reply, 'Question refresh successfully');
          answers.put(place, {answer: '', slots: {}, status: Status.notAnswered});
        });
      } catch (failure) {
        const reason = quizReason(failure);
        showAlert({message: `Failed to clear your answer due to error '${reason}'`});
      }
    },
    toggleMark: () =>
      takesChanges() &&
      answers.put(shown(), {status: isMarked(shown()) ? Status.notAnswered : Status.later}),

    /** Sends the shown answer; what the options ask for follows only when the school has it. */
    saveCurrentAnswer: async (options: SaveOptions) => {
      if (!takesChanges()) {
        return;
      }
      const place = shown();
      const isSectionMove = options.toSection !== undefined;
      const isMove = isSectionMove || typeof options.isGoingForward === 'boolean';
      try {
        if (options.isSubmit) {
          await ending.finish();
          return;
        }
        // Above a section's limit a move leaves the answer where it is.
        if (questionAt(place) && !isMarked(place) && (!isMove || answers.isAllowed(place))) {
          await busyInTurn(() => send(place));
        }
      } catch (failure) {
        if (!isOver()) {
          tell(failure, isSectionMove ? 0 : undefined);
        }
        return;
      }
      if (!isOver()) {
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
        inTurn(() => send(shown(), true)).catch(() => undefined);
      } else if (read().sections.length) {
        // Nothing that lies over the paper may hide what follows.
        clearTimeout(sheetTimer);
        dispatch(homework.actions.setUploadModalVisible(false));
        set({sheet: null});
        ending.timeOver();
      }
    },
    tryAgain: ending.tryAgain,

    askForTime,
  };
};

export type PaperRun = ReturnType<typeof openPaper>;
