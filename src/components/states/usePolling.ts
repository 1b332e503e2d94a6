import {useEffect, useEffectEvent} from 'react';

/**
 * Repeats a step while the screen stands: the next wait begins when the step has ended, so a slow
 * network never piles steps up. `null` pauses it.
 */
export const usePolling = (step: () => unknown, ms: number | null) => {
  const run = useEffectEvent(async () => {
    try {
      await step();
    } catch {
      // The next round tries again.
    }
  });
  useEffect(() => {
    if (ms === null) {
      return;
    }
    let timer: ReturnType<typeof setTimeout> | undefined;
    let isOver = false;
    const wait = () => {
      timer = setTimeout(async () => {
        await run();
        if (!isOver) {
          wait();
        }
      }, ms);
    };
    wait();
    return () => {
      isOver = true;
      clearTimeout(timer);
    };
  }, [ms]);
};
