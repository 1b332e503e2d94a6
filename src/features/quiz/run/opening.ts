import type {Id} from '@/contract/common';
import type {QuizQuestion} from '@/contract/quiz';
import {showDialog} from '@/platform/alert';
import {RequestFailure} from '@/services/http/createClient';
import {keepDraft, readDraft} from '@/Store/drafts';
import {studentOf} from '@/Store/people';
import type {RootState} from '@/Store/reducer';
import {quiz} from '@/Store/slices/quiz';
import type {AppDispatch} from '@/Store/store';

import {withoutLive} from '../quizFacts';
import {expectMessage, expectYes, isRefusal, nothingIn} from '../quizReply';
import {extendQuizTime, saveQuizAnswer, sendQuizAnswer} from '../quizService';
import {turnsOf} from './inTurn';
import {newest, withSeen, type Seen} from './newest';
import {heldAtStart, submitOnlyForm} from './paperRules';
import type {Missing} from './parts';
import {next, type Phase, type PhaseEvent} from './phase';
import {isRefusedForGood, withRefusals, type Refusals} from './refusals';
import {questionName, startGroupPaper, startSinglePaper, type Section} from './startPaper';

export type AppStore = {getState: () => RootState; dispatch: AppDispatch};

/** The ways to take a test: question by question, in sections, on one page, and the same two watched. */
export type TestKind = 'plain' | 'group' | 'page' | 'watched' | 'watchedPage';

/** What the school lacks: answers by the question's id, and sheets that belong to no question. */
export type Kept<Answer, Sheets> = {answers: Record<string, Answer>; sheets?: Sheets};

export const isNothing = ({answers, sheets}: Kept<unknown, unknown>) =>
  !sheets && !Object.keys(answers).length;

/** The same on the phone, with what decides whether it still counts. */
export type KeptTest<Answer = unknown, Sheets = unknown> = Kept<Answer, Sheets> & {
  kind: TestKind;
  quizid: Id;
  name: string;
  seen: Seen;
  lateSince?: Phase['lateSince'];
  /** earlier versions of the app did not store them */
  refusals?: Refusals;
};

const {actions} = quiz;

/** How long the same end is sent again while the school does not answer, in ms. */
const resendingTime = 60_000;

const tellLost = () =>
  showDialog({
    message:
      'Some answers or pictures that your school does not have yet are gone from this phone. Please add them again.',
  });

/** Tells which kept answers have given way to newer ones. */
const tellOutdated = (
  test: string,
  sections: readonly Section[],
  kept: Readonly<Record<string, unknown>> = {},
  left: typeof kept,
) => {
  const names = sections.flatMap(section =>
    section.questions.flatMap(({id}, at) =>
      kept[id] && !left[id] ? [questionName(section, at)] : [],
    ),
  );
  if (names.length) {
    showDialog({
      title: `“${test}” was answered on another phone, too`,
      message: `${names.join(', ')}: Your school has a newer answer than this phone. That one counts.`,
    });
  }
};

/**
 * What every way to take a test has in common: whose test it is, its start, whether it is still open,
 * and what it keeps of the answers and sheets that the school lacks.
 */
export const openTest = <Answer, Sheets = never>(
  {getState, dispatch}: AppStore,
  kind: TestKind,
  {read: phase, set}: {read: () => Phase; set: (phase: Phase) => void},
) => {
  const owner = getState().dashboard.dataOwner;
  const {studentid, studentprofileid} = studentOf(getState());
  const taker = {quizid: getState().quiz.quizIdToStart, studentid};
  const key = `${owner} ${taker.quizid}`;
  const inTurn = turnsOf(key);
  let name = '';
  let seen: Seen = {};
  let lacks: Kept<Answer, Sheets> = {answers: {}};
  let refusals: Refusals = {};

  /** Says whether the event still counts. */
  const move = (event: PhaseEvent) => {
    const after = next(phase(), event);
    const counts = after !== phase();
    if (counts) {
      set(after);
    }
    return counts;
  };

  const isOwner = () => getState().dashboard.dataOwner === owner;

  /** Answers go out under the name of the student who gave them: others wait for the next sign-in. */
  const checkOwner = () => {
    if (!isOwner()) {
      const message = 'You are no longer signed in as the student who takes this test.';
      throw new RequestFailure('POST', 'quiz', 401, {message});
    }
  };

  /** What the school lacks comes back with the next start. A user who has signed out leaves nothing behind. */
  const writeDraft = () => {
    const {isSubmitted, lateSince} = phase();
    if (!isSubmitted && getState().dashboard.dataOwner !== null) {
      const test = {kind, quizid: taker.quizid, name, seen, lateSince, refusals, ...lacks};
      void keepDraft(key, lateSince || !isNothing(lacks) ? test : undefined);
    }
  };
  const keep = (rest: Kept<Answer, Sheets>) => {
    lacks = rest;
    writeDraft();
  };

  /** What the school has added, in seconds; 0 where the countdown knows of it. */
  const addedTime = async () => {
    const {data} = (await extendQuizTime(taker.quizid)) ?? {};
    const seconds = Number(data?.examtime_seconds);
    const isMore = Number(data?.examtime_minute) > 0 && seconds > 0;
    return isMore && seconds !== phase().countdown ? seconds : 0;
  };

  return {
    taker,
    inTurn,
    phase,
    move,
    isOwner,
    checkOwner,
    name: () => name,
    /** Before each answer that goes out. */
    beforeSending: (question: QuizQuestion, answer: Id) => {
      checkOwner();
      seen = withSeen(seen, question, answer);
    },
    /** Ends the test without an answer. Schools confirm it in various words. */
    submit: async () => {
      checkOwner();
      expectYes(await saveQuizAnswer(submitOnlyForm(taker)));
    },
    /**
     * The same, where the shown answer can end the test as well: says whether the school has agreed.
     * While it can't be reached or has trouble this fails, and is repeated; after a minute that counts as a no, too.
     */
    trySubmit: async () => {
      checkOwner();
      const mayRetry = Date.now() - (phase().lateSince ?? 0) < resendingTime;
      try {
        expectMessage(await sendQuizAnswer(submitOnlyForm(taker)));
        return true;
      } catch (failure) {
        if (mayRetry && !isRefusal(failure)) {
          throw failure;
        }
        return false;
      }
    },
    /** The paper, which then stands in the slice, and what was kept; nothing for a student who has left meanwhile. */
    start: async () => {
      dispatch(actions.setIsQuizStartLoading(true));
      try {
        let hasLost = false;
        const onLost = () => {
          hasLost = true;
        };
        const request = kind === 'group' ? startGroupPaper : startSinglePaper;
        const [started, stored] = await inTurn(async () => {
          checkOwner();
          return [
            await request({...taker, studentprofileid}),
            await readDraft<KeptTest<Answer, Sheets>>(key, onLost),
          ] as const;
        });
        if (phase().hasLeft) {
          return undefined;
        }
        const questions = started.sections.flatMap(section => section.questions);
        const known = stored?.kind === kind ? stored : undefined;
        if (!questions.length && Object.keys(known?.answers ?? {}).length) {
          throw nothingIn(undefined); // the answers would be gone with their questions
        }
        name = started.data.questionpapername ?? '';
        dispatch(actions.setQuizStartData(started.data));
        if (stored && !known) {
          onLost(); // the school has changed how this test is taken
        }
        seen = {...known?.seen, ...seen};
        const answers = newest(known?.answers ?? {}, seen, questions);
        const kept = {answers, sheets: known?.sheets};
        for (const question of questions) {
          seen = withSeen(seen, question, heldAtStart(question).answer);
        }
        const seconds = Number(started.data.examtime_seconds);
        move({type: 'started', seconds, lateSince: known?.lateSince});
        refusals = (phase().lateSince && known?.refusals) || {};
        if (stored) {
          keep(kept);
        }
        if (hasLost) {
          tellLost();
        }
        tellOutdated(name, started.sections, known?.answers, answers);
        return {...started, kept};
      } catch (failure) {
        if (!phase().hasLeft) {
          dispatch(actions.setIsQuizStartLoading(false));
          throw failure;
        }
      }
    },
    keep,
    writeDraft,
    /** Once the time is over: what the school has refused it may refuse for good. */
    noteRefusals: (missing: readonly Missing[]) => {
      if (phase().isClosed && missing.length) {
        refusals = withRefusals(refusals, missing);
        writeDraft();
      }
    },
    isRefusedForGood: (part: Missing) => isRefusedForGood(refusals, part),
    addedTime,
    /** Counts down from what the school has added. */
    extend: (seconds: number) => {
      if (move({type: 'extended', seconds})) {
        refusals = {};
        writeDraft();
        dispatch(actions.setQuizDuration(seconds));
      }
    },
    /** The school has the test: it is not offered again, also before the lists have come anew. */
    end: () => {
      void keepDraft(key, undefined);
      const {quizData} = getState().quiz;
      if (isOwner() && !Array.isArray(quizData)) {
        dispatch(actions.setQuiz(withoutLive(quizData, taker.quizid)));
      }
      move({type: 'submitted'});
    },
  };
};

export type OpenedTest<Answer = never, Sheets = never> = ReturnType<
  typeof openTest<Answer, Sheets>
>;
