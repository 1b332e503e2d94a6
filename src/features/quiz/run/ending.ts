import {briefly} from '@/components/forms/settling';

import {hasReason, isAnswer, quizReason} from '../quizReply';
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
import {isTooLate, isWaiting} from './phase';

/** The answer on the screen. Its form also ends the test when `isEnd`. */
export type ShownAnswer = {isUnsent: boolean; part: (isEnd: boolean) => Part};

export type EndingTools = {
  test: Omit<OpenedTest, 'keep' | 'start'>;
  /** after whatever is still on its way; the page shows that it is busy */
  inTurn: (step: () => Promise<void>) => Promise<void>;
  /** all that the school lacks, apart from the shown answer */
  parts: () => readonly Part[];
  shown?: () => ShownAnswer | undefined;
  /** ends the test without an answer */
  submit: () => Promise<void>;
  /** the school may give more time */
  isExtendable?: boolean;
};

/** From one attempt to the next the pause doubles: photos cost the student's data each time. */
const firstPause = 10_000;
const longestPause = 300_000;
/** How long asking for more time may hold up the end, in ms. */
const addedTimeTimeout = 3000;

/** The end of every test: one attempt while there is time, and attempts until it has succeeded afterwards. */
export const openEnding = ({test, inTurn, isExtendable = false, ...tools}: EndingTools) => {
  const {phase, move} = test;
  let timer: ReturnType<typeof setTimeout> | undefined;
  let pause = firstPause;
  let isTrying = false;

  /**
   * While there is time, any failure keeps the test open. Afterwards the end waits, since the school
   * takes no answer behind it, for all but what is refused for good.
   */
  const mayEnd = (missing: readonly Missing[]) =>
    missing.every(part => phase().isClosed && test.isRefusedForGood(part));

  /** One odd answer costs nothing: what has only met trouble is sent once more before it is left out. */
  const send = async (
    parts: () => readonly Part[],
    isSecond = false,
  ): Promise<readonly Missing[]> => {
    const missing = await sendParts(parts());
    test.noteRefusals(missing);
    const isInDoubt = missing.some(({failure}) => !hasReason(failure));
    return isInDoubt && mayEnd(missing) && !isSecond ? send(parts, true) : missing;
  };

  /** Sends all that the school lacks, and ends the test. Gives what was left out. */
  const handIn = async (): Promise<readonly Missing[]> => {
    const missing = [...(await send(tools.parts))];
    const shown = tools.shown?.();
    if (!mayEnd(missing)) {
      const unsaved = shown?.isUnsent ? await send(() => [shown.part(false)]) : [];
      throw failureOf([...missing, ...unsaved]);
    }

    if (shown) {
      // What the school has already may be newer there, from another phone: it goes out only if it must.
      const isOnlyEnd = phase().isClosed && !shown.isUnsent;
      if (isOnlyEnd && (await test.trySubmit())) {
        return missing;
      }
      const refused = await send(() => [shown.part(true)]);
      if (!refused.length) {
        return missing;
      }
      if (!isOnlyEnd) {
        if (!mayEnd(refused)) {
          throw failureOf([...missing, ...refused]);
        }
        missing.push(...refused);
      }
    }

    // There is no answer to end the test with, or the school has refused it.
    const failed = (await send(() => [['', tools.submit]])).map(end => ({
      ...end,
      isOnlyEnd: !missing.length && isAnswer(end.failure),
    }));
    // While somebody waits, it is tried again: the test would count as handed in. Nor is it given up where
    // an answer has only met trouble: a school that takes nothing may take all of it later.
    const isGivenUp =
      phase().hasLeft && mayEnd(failed) && missing.every(({failure}) => hasReason(failure));
    if (failed.length && !isGivenUp) {
      throw failureOf([...missing, ...failed]);
    }
    return [...missing, ...failed];
  };

  /** What each way to the end does when its turn has come. */
  const end = async () => {
    if (!phase().isSubmitted) {
      const leftOut = await handIn();
      test.end();
      tellMissing(test.name(), leftOut);
    }
  };

  const finish = () => inTurn(end);

  /** Opens the test again when the school has given more time. */
  const askForTime = async () => {
    const seconds = await test.addedTime();
    const extend = async () => test.extend(seconds);
    // What is being handed in may still succeed: nobody writes until then.
    await (seconds && isWaiting(phase()) ? inTurn(extend) : extend());
  };

  /** A phone that slept or was cut off knows nothing of an extension. */
  const mayHaveMoreTime = () => isExtendable && !isTooLate(phase());

  const tryAgain = async () => {
    clearTimeout(timer);
    if (isTrying || !isWaiting(phase())) {
      return;
    }
    isTrying = true;
    if (mayHaveMoreTime()) {
      await briefly(askForTime(), addedTimeTimeout);
    }
    try {
      if (isWaiting(phase())) {
        // The school may give more time before the turn comes.
        await inTurn(async () => (phase().isClosed ? end() : undefined));
      }
    } catch (failure) {
      const hasArrived = haveArrived(missingOf(failure));
      if (move({type: 'failed', reason: quizReason(failure), hasArrived})) {
        timer = setTimeout(tryAgain, pause);
        pause = Math.min(2 * pause, longestPause);
      }
    }
    isTrying = false;
  };

  return {
    finish,
    /** Somebody asks for it, or the connection is back: should this one fail, the next follows soon. */
    tryAgain: () => {
      pause = firstPause;
      return tryAgain();
    },
    askForTime,
    timeOver: () => {
      move({type: 'timeOver', now: Date.now()});
      pause = firstPause;
      test.writeDraft(); // also an app that is closed meanwhile hands the test in later
      void tryAgain();
    },
    /** For a test that nobody looks at: one attempt, as after the end of its time. */
    finishLate: () => {
      move({type: 'left'});
      move({type: 'timeOver', now: Date.now()});
      return finish();
    },
    /**
     * The student goes. Behind the next screen a closed test is handed in, unless the school has given
     * more time; an open one sends its rest.
     */
    leave: async (sendRest: () => Promise<readonly Missing[]>) => {
      move({type: 'left'});
      clearTimeout(timer);
      const missing = await test
        .inTurn(async () => {
          if (phase().isClosed) {
            const isExtended =
              mayHaveMoreTime() && (await briefly(test.addedTime(), addedTimeTimeout));
            if (!isExtended) {
              await end();
            }
          }
          return phase().isSubmitted ? [] : sendRest();
        })
        .catch((failure: unknown) => missingOf(failure));
      const outlook = phase().lateSince
        ? 'It stays on this phone and goes out when you open your tests again.'
        : 'It stays on this phone: open the test again to send it.';
      tellMissing(test.name(), missing, test.isOwner() ? outlook : '');
    },
  };
};
