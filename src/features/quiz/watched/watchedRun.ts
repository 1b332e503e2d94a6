/*
 * Runs one opening of a watched test: it fetches the paper, holds the answers in work, sends them
 * and brings the test to its end. A move saves the shown answer, changes the position and fetches
 * the paper again, so the page goes back to what the school has, plus the unsent answers kept on
 * the phone. Page state and held answers sit in two observables, while the lists behind the
 * summary go to the quiz slice. Saves the student asks for run in turn, with the page marked busy.
 */
import {isPicked, type FormFile, type LocalAttachment} from '@/components/files/pickAttachments';
import type {Id, ServerAttachment} from '@/contract/common';
import type {QuizQuestion} from '@/contract/quiz';
import {sameId} from '@/lib/sameId';
import {readSlots} from '@/lib/slots';
import {showDialog} from '@/platform/alert';
import {fileParts} from '@/services/http/uploadForm';
import {homework} from '@/Store/slices/homework';
import {quiz} from '@/Store/slices/quiz';

import {expectMessage, quizReason} from '../quizReply';
import {saveQuizAnswer} from '../quizService';
import {openEnding} from '../run/ending';
import {observable} from '../run/observable';
import {openTest, type AppStore} from '../run/opening';
import {answerFields, hasAnswer, heldAtStart, requestPart, Status} from '../run/paperRules';
import {sendParts, sendWhole, type Part} from '../run/parts';
import {isOpen, loading, type Phase} from '../run/phase';

/** What the phone holds of a question until a reload has brought it back from the school. */
type WatchedAnswer = {
  answer: Id;
  /**
   * School attachments and newly picked files stand side by side; send uploads only those that
   * isPicked accepts.
   */
  files: FormFile[];
  /** addresses of picked files that the school has already */
  sent?: readonly string[];
  /**
   * Left out for an answer as the school sent it, false after a change, true after a send. The
   * checks compare with false, so a missing value does not count as unsaved.
   */
  isSaved?: boolean;
};

type WatchedState = Phase & {
  /** none until the paper has come once */
  questions: QuizQuestion[] | null;
  position: number;
  /** the whole length of the test in seconds, which runs from the first load */
  duration: number;
  isLoading: boolean;
  isSaving: boolean;
  /** why there is no paper */
  failure: string;
  isSummaryOpen: boolean;
};

const {actions} = quiz;

/** The answer as the school sent it. */
export const storedAnswer = (question: QuizQuestion): WatchedAnswer => ({
  answer: heldAtStart(question).answer,
  files: Object.values(
    readSlots(question.studentQuizQuestionAnswer?.student_attachment_object),
  ) as ServerAttachment[],
});

const isAnswered = (question: QuizQuestion) => heldAtStart(question).status === Status.answered;

/** One opening of a watched test: each move saves the answer and brings the paper anew. */
export const openWatched = (store: AppStore) => {
  const {getState, dispatch} = store;
  const {read, set, subscribe} = observable<WatchedState>({
    questions: null,
    position: 0,
    duration: 0,
    isLoading: true,
    isSaving: false,
    failure: '',
    isSummaryOpen: false,
    ...loading,
  });
  const test = openTest<WatchedAnswer>(store, 'watched', {read, set});
  const {inTurn} = test;
  /** Apart from the rest: a letter typed renders the answer alone. */
  const answers = observable<{held: Record<string, WatchedAnswer>}>({held: {}});
  const heldFor = ({id}: QuizQuestion) => answers.read().held[id];
  // Puts in a new record and a new answer object rather than changing the old ones; send relies on
  // that to notice by identity that an answer changed under way.
  const hold = (question: QuizQuestion, answer: WatchedAnswer) =>
    answers.set({held: {...answers.read().held, [question.id]: answer}});

  const shown = () => read().questions?.[read().position];
  const answerTo = (question: QuizQuestion): WatchedAnswer =>
    heldFor(question) ?? storedAnswer(question);
  // Also true until the first load ends, since isLoading starts as true. Edits and saves are then
  // ignored.
  const isResting = () => {
    const {isSaving, isLoading} = read();
    return !isOpen(read()) || isSaving || isLoading;
  };

  /** The review counts an answer as soon as the school has it. */
  const list = (question: QuizQuestion, isNowAnswered: boolean) => {
    const {answeredList, unVisitedQuestion} = getState().quiz;
    // Taken out first and added at the end, so a question saved twice is listed once. An emptied
    // answer leaves this list and does not go back to the unvisited ones.
    const others = answeredList.filter(({id}) => !sameId(id, question.id));
    dispatch(actions.setAnsweredList(isNowAnswered ? [...others, question] : others));
    if (isNowAnswered) {
      dispatch(
        actions.setUnvisitedQuestion(unVisitedQuestion.filter(({id}) => !sameId(id, question.id))),
      );
    }
  };

  const unsaved = () =>
    Object.entries(answers.read().held).filter(([, {isSaved}]) => isSaved === false);
  /** From here on it outlives the page, and the app. */
  const keepRest = () => {
    if (read().questions) {
      test.keep({answers: Object.fromEntries(unsaved())});
    }
  };

  const send = async (question = shown(), isSubmit = false) => {
    if (!question) {
      return;
    }
    // Read once: with nothing held, answerTo builds a new object at each call, and the comparison
    // after the sending needs this very one.
    const held = answerTo(question);
    test.beforeSending(question, held.answer);
    keepRest();
    const form =
      (files: LocalAttachment[], isEnd = false) =>
      async () => {
        const fields = answerFields(test.taker, question, held.answer, isEnd);
        expectMessage(await saveQuizAnswer([requestPart(fields), ...fileParts('files', files)]));
      };
    const pictures = held.files.filter(isPicked);
    // With two pictures the pieces are three requests: the fields with no file, then the fields
    // with each picture. None of them carries isSubmit, so the end of the test needs a request of
    // its own afterwards.
    const pieces = pictures.map((file): Part => [file.name, form([file])]);
    try {
      const isWhole = await sendWhole(
        form(pictures, isSubmit),
        pieces.length ? [['', form([])], ...pieces] : [],
      );
      if (isSubmit && !isWhole) {
        await test.submit();
      }
      // sendRest leaves the page open to edits, so another answer may be held by now. That one
      // keeps isSaved: false and goes with a later send.
      if ((heldFor(question) ?? held) === held) {
        hold(question, {
          ...held,
          sent: pictures.map(({uri}) => uri),
          isSaved: true,
        });
      }
      list(question, hasAnswer(question, {answer: held.answer, files: held.files.length}));
    } finally {
      keepRest();
    }
  };

  const isUnsaved = (question: QuizQuestion) => heldFor(question)?.isSaved === false;
  const partFor = (question: QuizQuestion, isSubmit = false): Part => [
    `Question ${question.sequnce ?? read().questions!.indexOf(question) + 1}`,
    () => send(question, isSubmit),
  ];
  /** All answers that the school lacks: the shown one, and those that were put back at the start. */
  const rest = (apartFrom?: QuizQuestion) =>
    (read().questions ?? [])
      .filter(question => question !== apartFrom && isUnsaved(question))
      .map(question => partFor(question));

  const busyInTurn = async (step: () => Promise<void>) => {
    // Set before the wait for a turn, so edits are already ignored while an earlier step is still
    // running.
    set({isSaving: true});
    dispatch(actions.setIsSaveAnswerLoading(true));
    try {
      await inTurn(step);
    } finally {
      set({isSaving: false});
      dispatch(actions.setIsSaveAnswerLoading(false));
    }
  };
  const ending = openEnding({
    test,
    inTurn: busyInTurn,
    // The shown question is left out because it is passed by itself below, where its part can take
    // isEnd along.
    parts: () => rest(shown()),
    shown: () => {
      const question = shown();
      return question && {isUnsent: isUnsaved(question), part: isEnd => partFor(question, isEnd)};
    },
    submit: test.submit,
  });

  const tell = (failure: unknown) => showDialog({message: `Failed Save ${quizReason(failure)}`});

  /** Whether the school has the shown answer now. */
  const saved = async () => {
    if (isResting()) {
      return false;
    }
    try {
      await busyInTurn(() => send());
      // The test may have closed while the answer was on its way; then callers must not move on.
      return !isResting();
    } catch (failure) {
      if (!read().isClosed && !read().hasLeft) {
        tell(failure);
      }
      return false;
    }
  };

  const visit = () => {
    const {unVisitedQuestion} = getState().quiz;
    const question = shown();
    dispatch(
      actions.setUnvisitedQuestion(unVisitedQuestion.filter(({id}) => !sameId(id, question?.id))),
    );
  };

  /** Asks the school for the paper; fails with the reason. */
  const begin = async () => {
    // Must be read before set puts the questions in. Only the first load fixes the duration: a
    // totaltime of 45 gives 2700 seconds, a missing one 0.
    const isFirst = !read().questions;
    const started = await test.start();
    if (!started) {
      return;
    }
    const {data, sections, kept} = started;
    const questions = sections[0]!.questions;
    dispatch(actions.setAnsweredList(questions.filter(isAnswered)));
    dispatch(actions.setUnvisitedQuestion(questions.filter(question => !isAnswered(question))));
    // Replaces all held answers: a saved one is read from the question again, an unsent one comes
    // back only if it was kept.
    answers.set({held: kept.answers});
    set({questions, ...(isFirst && {duration: 60 * (data.totaltime ?? 0)})});
    if (isFirst) {
      visit();
    }
  };

  const load = async () => {
    set({isLoading: true, failure: ''});
    try {
      await begin();
    } catch (failure) {
      set({failure: quizReason(failure)});
    }
    set({isLoading: false});
  };

  const showQuestion = async (position: number) => {
    set({position});
    visit();
    await load();
  };

  const finish = () => {
    if (!isResting()) {
      ending.finish().catch(failure => read().isClosed || tell(failure));
    }
  };

  return {
    read,
    subscribe,
    answers,
    begin,
    load,
    enter: () => {
      dispatch(actions.setSubmitQuizFunc(finish));
      void load();
    },

    change: (held: Partial<WatchedAnswer>) => {
      const question = shown();
      if (question && !isResting()) {
        hold(question, {...answerTo(question), ...held, isSaved: false});
      }
    },
    move: async (by: 1 | -1) => {
      if (await saved()) {
        await showQuestion(read().position + by);
      }
    },
    /** A tile of the review, whose answers are saved already. */
    goTo: (position: number) => {
      if (position !== read().position && read().questions?.[position]) {
        void showQuestion(position);
      }
    },
    submitLast: async () => {
      if (await saved()) {
        await load();
        set({isSummaryOpen: !isResting()});
      }
    },
    endQuiz: async () => set({isSummaryOpen: await saved()}),
    saveForReview: saved,
    closeSummary: () => set({isSummaryOpen: false}),
    toggleMark: () => {
      const question = shown();
      const {reviewLater} = getState().quiz;
      if (question && !isResting()) {
        const others = reviewLater.filter(({id}) => !sameId(id, question.id));
        // One fewer after the filter means it was marked: 3 down to 2 takes the mark off, 3 still
        // 3 adds it.
        const isMarked = others.length < reviewLater.length;
        dispatch(actions.setQuizLater(isMarked ? others : [...reviewLater, question]));
      }
    },

    timeOver: () => {
      if (!read().isSubmitted) {
        dispatch(homework.actions.setUploadModalVisible(false));
        set({isSummaryOpen: false});
        ending.timeOver();
      }
    },
    tryAgain: ending.tryAgain,
    finishLate: ending.finishLate,

    keepRest,
    /** Sends in the background what the school lacks. */
    sendRest: async () => {
      if (!isResting()) {
        // Uses inTurn without the busy flags, so the student can go on working. rest() is read
        // when the turn comes, which skips what was saved meanwhile.
        await inTurn(() => sendParts(rest()));
      }
    },

    /** The student goes; what the school lacks is sent behind the next screen. */
    leave: () => {
      if (read().hasLeft) {
        return;
      }
      keepRest();
      dispatch(actions.setSubmitQuizFunc(null));
      void ending.leave(() => sendParts(rest()));
    },
  };
};

export type WatchedRun = ReturnType<typeof openWatched>;
