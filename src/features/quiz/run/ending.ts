import {briefly} from '@/components/forms/settling';

import {isRefusal, quizReason} from '../quizReply';
import type {OpenedTest} from './opening';
import {
  failureOf,
  haveArrived,
  missingOf,
  sendParts,
  tellMissing,
  type Missing,
  type Part,
} from './parts';

export type EndState = {
  isSubmitted: boolean;
  /** the time is over, and the school does not have everything yet */
  isClosed: boolean;
  /** why the last attempt to hand it in has failed */
  reason: string;
  /** it has failed only because the school refuses to end a test whose answers it has */
  hasArrived: boolean;
};

export const notEnded: EndState = {
  isSubmitted: false,
  isClosed: false,
  reason: '',
  hasArrived: false,
};

/** The answer on the screen. Its form also ends the test when `isEnd`. */
export type ShownAnswer = {isUnsent: boolean; part: (isEnd: boolean) => Part};

export type EndingTools = {
  test: Omit<OpenedTest, 'keep' | 'start'>;
  read: () => EndState;
  set: (change: Partial<EndState>) => void;
  /** after whatever is still on its way; the page shows that it is busy */
  inTurn: (step: () => Promise<void>) => Promise<void>;
  /** all that the school lacks, apart from the shown answer */
  parts: () => readonly Part[];
  shown?: () => ShownAnswer | undefined;
  /** ends the test without an answer */
  submit: () => Promise<void>;
  /** opens the test again when the school has given more time */
  askForTime?: () => Promise<void>;
};

const pauseBetweenAttempts = 10_000;
const patience = 3000;

/** The end of every test: one attempt while there is time, and attempts until it has succeeded afterwards. */
export const openEnding = (tools: EndingTools) => {
  const {test, read, set, inTurn, askForTime} = tools;
  let next: ReturnType<typeof setTimeout> | undefined;
  let isTrying = false;
  /** While somebody waits, a refused end is tried again: the test would count as not handed in. */
  let isEndGivenUp = test.isHopeless;

  /** While there is time, any failure keeps the test open. Afterwards what is refused is left out. */
  const mayEnd = (missing: readonly Missing[], isLeftOut = test.isLeftOut) =>
    missing.every(({failure}) => read().isClosed && isLeftOut(failure));

  /** Sends all that the school lacks, and ends the test. Gives what was left out. */
  const handIn = async (): Promise<readonly Missing[]> => {
    const missing = [...(await sendParts(tools.parts()))];
    const shown = tools.shown?.();
    if (!mayEnd(missing)) {
      const unsaved = shown?.isUnsent ? await sendParts([shown.part(false)]) : [];
      throw failureOf([...missing, ...unsaved]);
    }

    if (shown) {
      // What the school has already may be newer there, from another phone: it goes out only if it must.
      if (read().isClosed && !shown.isUnsent && (await test.trySubmit())) {
        return missing;
      }
      const refused = await sendParts([shown.part(true)]);
      if (!refused.length) {
        return missing;
      }
      if (!mayEnd(refused)) {
        throw failureOf([...missing, ...refused]);
      }
      if (shown.isUnsent) {
        missing.push(...refused);
      }
    }

    // There is no answer to end the test with, or the school has refused it.
    const failed = (await sendParts([['', tools.submit]])).map(end => ({
      ...end,
      isOnlyEnd: !missing.length && isRefusal(end.failure),
    }));
    if (!mayEnd(failed, isEndGivenUp)) {
      throw failureOf(failed);
    }
    return [...missing, ...failed];
  };

  /** What each way to the end does when its turn has come. */
  const end = async () => {
    if (!read().isSubmitted) {
      const leftOut = await handIn();
      test.end();
      set({isSubmitted: true, isClosed: false, reason: ''});
      tellMissing(test.name(), leftOut);
    }
  };

  const finish = () => inTurn(end);

  /** A phone that slept or was cut off knows nothing of an extension. */
  const mayHaveMoreTime = () => Boolean(askForTime) && !test.isOpenedLate();

  const tryAgain = async () => {
    clearTimeout(next);
    if (test.hasLeft() || isTrying || !read().isClosed) {
      return;
    }
    isTrying = true;
    if (mayHaveMoreTime()) {
      await briefly(askForTime!(), patience);
    }
    try {
      if (read().isClosed && !test.hasLeft()) {
        // The school may give more time before the turn comes.
        await inTurn(async () => (read().isClosed ? end() : undefined));
      }
    } catch (failure) {
      if (read().isClosed && !test.hasLeft()) {
        set({reason: quizReason(failure), hasArrived: haveArrived(missingOf(failure))});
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
    /**
     * The school has given more time. What is being handed in may still succeed: nobody writes until then.
     * Only time that `isNews` starts a countdown, without which nothing would end the test.
     */
    reopen: async (isNews: () => boolean) => {
      // An open page is not covered meanwhile: somebody may be writing.
      if (read().isClosed) {
        await inTurn(async () => {
          if (isNews()) {
            clearTimeout(next);
            set({isClosed: false, reason: ''});
          }
        });
      }
    },
    /**
     * The student goes. Behind the next screen a closed test is handed in, unless the school has given
     * more time; an open one sends its rest.
     */
    leave: (sendRest: () => Promise<readonly Missing[]>) =>
      test.leave(async () => {
        clearTimeout(next);
        isEndGivenUp = test.isLeftOut;
        return test.inTurn(async () => {
          if (read().isClosed) {
            const isExtended = mayHaveMoreTime() && (await briefly(test.addedTime(), patience));
            if (!isExtended) {
              await end();
            }
          }
          return read().isSubmitted ? [] : sendRest();
        });
      }),
  };
};
