import {settledAfter, waitUntil} from '@/components/forms/settling';
import {explain, NotSent} from '@/lib/failureText';

import {notConfirmed} from './confirmed';

/** Until when a save that was given up may still arrive: also after its page was closed. */
let settledAt = 0;

/**
 * Each save is the whole day, and the last one to arrive counts: so one that was given up gets the time to
 * arrive before the next one leaves.
 */
export const saveInTurn =
  <Args extends unknown[], Reply>(save: (...args: Args) => Promise<Reply>) =>
  async (...args: Args) => {
    await waitUntil(settledAt);
    const sentAt = Date.now();
    try {
      return await save(...args);
    } catch (failure) {
      settledAt = settledAfter(sentAt);
      const isAnswered = explain(failure).kind === 'refused';
      throw settledAt && !isAnswered ? new NotSent(notConfirmed, 'offline') : failure;
    }
  };
