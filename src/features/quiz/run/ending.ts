import {quizReason} from '../quizReply';
import type {OpenedTest} from './opening';
import {failureOf, sendParts, tellMissing, type Missing, type Part} from './parts';

export type EndState = {
  isSubmitted: boolean;
  /** the time is over, and the school does not have everything yet */
  isClosed: boolean;
  /** why the last attempt to hand it in has failed */
  reason: string;
};

export const open: EndState = {isSubmitted: false, isClosed: false, reason: ''};

type Tools = {
  test: Pick<OpenedTest, 'name' | 'close' | 'isLeftOut' | 'isHopeless' | 'end'>;
  read: () => EndState;
  set: (change: Partial<EndState>) => void;
  /** after whatever is still on its way */
  inTurn: (step: () => Promise<void>) => Promise<void>;
  /** all that the school lacks, apart from the last part */
  parts: () => readonly Part[];
  /** the answer on the screen, whose form also ends the test when `isEnd` */
  last?: (isEnd: boolean) => Part | undefined;
  /** ends the test without an answer */
  submit: () => Promise<void>;
  /** opens the test again when the school has given more time */
  askForTime?: () => Promise<void>;
};

const pauseBetweenAttempts = 10_000;
const patience = 3000;

/** Settles with the step, or without it. */
const brieflyWaitFor = (step: Promise<void>) =>
  new Promise<void>(resolve => {
    const timer = setTimeout(resolve, patience);
    const end = () => {
      clearTimeout(timer);
      resolve();
    };
    step.then(end, end);
  });

/** The end of every test: one attempt while there is time, and attempts until it has succeeded afterwards. */
export const openEnding = (tools: Tools) => {
  const {test, read, set, inTurn, askForTime} = tools;
  let next: ReturnType<typeof setTimeout> | undefined;
  let isTrying = false;
  let hasLeft = false;
  /** A refused end is tried again while somebody waits: the test would count as not handed in. */
  let isEndGivenUp = test.isHopeless;

  /** While there is time, any failure keeps the test open. Afterwards what is refused is left out. */
  const mayEnd = (missing: readonly Missing[]) =>
    missing.every(({failure}) => read().isClosed && test.isLeftOut(failure));

  /** Tries every part, whatever became of the others, and ends the test. Gives what was left out. */
  const handIn = async () => {
    const missing = await sendParts(tools.parts());
    const isEnd = mayEnd(missing);
    const last = tools.last?.(isEnd);
    const unsaved = await sendParts(last ? [last] : []);
    const all = [...missing, ...unsaved];
    if (!mayEnd(all)) {
      throw failureOf(all);
    }
    if (last && isEnd && !unsaved.length) {
      return all;
    }
    const failed = await sendParts([['', tools.submit]]);
    if (!failed.every(({failure}) => read().isClosed && isEndGivenUp(failure))) {
      throw failureOf(failed);
    }
    return [...all, ...failed];
  };

  const finish = () =>
    inTurn(async () => {
      if (!read().isSubmitted) {
        const leftOut = await handIn();
        test.end();
        set({isSubmitted: true, isClosed: false, reason: ''});
        tellMissing(test.name(), leftOut);
      }
    });

  const tryAgain = async () => {
    clearTimeout(next);
    if (hasLeft || isTrying || !read().isClosed) {
      return;
    }
    isTrying = true;
    if (read().reason && askForTime) {
      // Who was cut off may have been given more time meanwhile.
      await brieflyWaitFor(askForTime());
    }
    try {
      if (read().isClosed) {
        await finish();
      }
    } catch (failure) {
      if (read().isClosed && !hasLeft) {
        set({reason: quizReason(failure)});
        next = setTimeout(tryAgain, pauseBetweenAttempts);
      }
    }
    isTrying = false;
  };

  return {
    finish,
    tryAgain,
    timeOver: () => {
      test.close();
      set({isClosed: true, reason: ''});
      void tryAgain();
    },
    /** For a test that nobody looks at: one attempt, as after the end of its time. */
    finishLate: () => {
      isEndGivenUp = test.isLeftOut;
      set({isClosed: true});
      return finish();
    },
    /** The school has given more time. What is being handed in may still succeed: nobody writes until then. */
    reopen: async () => {
      // A page that takes answers anyway is not covered meanwhile: somebody may be writing.
      if (read().isClosed) {
        await inTurn(async () => {
          clearTimeout(next);
          if (!read().isSubmitted) {
            set({isClosed: false, reason: ''});
          }
        });
      }
    },
    /** The student goes: a closed test is handed in once more, behind the next screen. */
    leave: async (): Promise<readonly Missing[]> => {
      hasLeft = true;
      isEndGivenUp = test.isLeftOut;
      clearTimeout(next);
      if (read().isClosed) {
        await finish();
      }
      return [];
    },
  };
};
