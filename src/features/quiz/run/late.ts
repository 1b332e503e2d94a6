import type {Id} from '@/contract/common';
import type {QuizLists} from '@/contract/quiz';
import {sameId} from '@/lib/sameId';
import {showDialog} from '@/platform/alert';
import {keepDraft, readDraft, draftEntries} from '@/Store/drafts';
import {quiz} from '@/Store/slices/quiz';

import {openPaper} from '../paper/paperRun';
import {isOver} from '../quizFacts';
import {isRefusal, quizReason} from '../quizReply';
import {openSheets} from '../sheets/sheetsRun';
import {openWatched} from '../watched/watchedRun';
import {openWatchedSheets} from '../watched/watchedSheetsRun';
import {turnsOf} from './inTurn';
import {isNothing, type AppStore, type KeptTest, type TestKind} from './opening';
import {day, isRefusedForGood, withoutRefusals, withRefusals} from './refusals';

type LateRun = {begin: () => Promise<void>; finishLate: () => Promise<void>};

const openings: Record<TestKind, (store: AppStore) => LateRun> = {
  plain: store => openPaper(store, 'plain'),
  group: store => openPaper(store, 'group'),
  page: openSheets,
  watched: openWatched,
  watchedPage: openWatchedSheets,
};

/** The app's store with a `quiz` slice of its own: the screens see nothing of this test. */
const storeFor = ({getState}: AppStore, quizIdToStart: Id) => {
  let own = {...quiz.getInitialState(), quizIdToStart};
  const store = {
    getState: () => ({...getState(), quiz: own}),
    dispatch: (action: {type: string}) => {
      own = quiz.reducer(own, action);
      return action;
    },
  };
  return store as AppStore;
};

/**
 * Hands in what is kept of a test, as whoever opens it too late would, and says whether it did. What
 * fails waits for the next time.
 */
const sendOne = async (appStore: AppStore, test: string, kept: KeptTest) => {
  const late = {...kept, lateSince: kept.lateSince ?? Date.now()};
  /** A user who has signed out meanwhile leaves nothing behind. */
  const keep = async (rest: KeptTest) => {
    if (appStore.getState().dashboard.dataOwner !== null) {
      await keepDraft(test, rest);
    }
  };
  const known = kept.refusals ?? {};
  // Once it starts again, it is refused no longer.
  await keep({...late, refusals: withoutRefusals(known, 'start')});
  const store = storeFor(appStore, kept.quizid);
  const run = openings[kept.kind](store);
  try {
    await run.begin();
  } catch (failure) {
    const start = {name: 'start', failure};
    const refusals = withRefusals(known, [start]);
    // A school that only has trouble, or is busy, may take the test later.
    const mayGiveUp = isNothing(kept) || isRefusal(failure);
    if (!mayGiveUp || !isRefusedForGood(refusals, start, day)) {
      await keep({...late, refusals});
      return false;
    }
    await keepDraft(test, undefined);
    if (!isNothing(kept)) {
      // They may have arrived with an end whose answer was lost.
      showDialog({
        title: `Some answers to “${kept.name}” may be missing`,
        message: `${quizReason(failure)}\nIts result shows what your school has.`,
      });
    }
    return false;
  }
  const {quizStartData} = store.getState().quiz;
  // By the school's clock the student may still be at it, with another phone: the end is due later.
  if (Array.isArray(quizStartData) || (quizStartData.examtime_seconds ?? 0) > 0) {
    const rest = await readDraft<KeptTest>(test); // without what has given way to that phone
    await keep({...late, answers: {}, sheets: undefined, ...rest, lateSince: late.lateSince});
    return false;
  }
  return run.finishLate().then(
    () => true,
    () => false,
  );
};

let isSending = false;

/**
 * Hands in what was kept of the student's tests whose time is over, or which can't be opened any more.
 * Says whether the school has got any.
 */
export const sendLate = async (store: AppStore, {lstLiveQuizes: live}: QuizLists) => {
  const owner = store.getState().dashboard.dataOwner;
  if (isSending || !owner) {
    return false;
  }
  isSending = true;
  let hasSent = false;
  try {
    for (const test of await draftEntries(owner)) {
      // Whoever has just left it may be sending still.
      const kept = await turnsOf(test)(() => readDraft<KeptTest>(test));
      const isOpen = live?.some(each => sameId(each.quizid, kept?.quizid) && !isOver(each));
      const isDue = kept?.kind && (kept.lateSince || !isOpen);
      if (isDue && store.getState().dashboard.dataOwner === owner) {
        hasSent = (await sendOne(store, test, kept)) || hasSent;
      }
    }
  } finally {
    isSending = false;
  }
  return hasSent;
};
