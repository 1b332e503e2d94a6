import {quizReason} from '../quizReply';

export type EndState = {
  isSubmitted: boolean;
  /** the time is over, and the school does not have everything yet */
  isClosed: boolean;
  /** why the last attempt to hand it in has failed */
  reason: string;
};

export const open: EndState = {isSubmitted: false, isClosed: false, reason: ''};

type Tools = {
  read: () => EndState;
  set: (change: Partial<EndState>) => void;
  /** after whatever is still on its way */
  inTurn: (step: () => Promise<void>) => Promise<void>;
  /** sends all that the school lacks and ends the test */
  handIn: () => Promise<void>;
  /** the school has it */
  onEnd: () => void;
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
export const openEnding = ({read, set, inTurn, handIn, onEnd, askForTime}: Tools) => {
  let next: ReturnType<typeof setTimeout> | undefined;
  let isTrying = false;
  let hasLeft = false;

  const finish = () =>
    inTurn(async () => {
      if (!read().isSubmitted) {
        await handIn();
        onEnd();
        set({isSubmitted: true, isClosed: false, reason: ''});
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
      set({isClosed: true, reason: ''});
      void tryAgain();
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
    leave: async () => {
      hasLeft = true;
      clearTimeout(next);
      if (read().isClosed) {
        await finish();
      }
    },
  };
};
