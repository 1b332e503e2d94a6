import {useRef} from 'react';

import {settledAfter, waitUntil} from '@/components/forms/settling';
import {NotSent} from '@/components/states/failureText';

import {notConfirmed} from './confirmed';

/**
 * Each save is the whole day, and the last one to arrive counts: so one that was given up gets the time to
 * arrive before the next one leaves.
 */
export const useSaveInTurn = <Args extends unknown[], Reply>(
  save: (...args: Args) => Promise<Reply>,
) => {
  const settledAt = useRef(0);
  return async (...args: Args) => {
    await waitUntil(settledAt.current);
    const sentAt = Date.now();
    try {
      return await save(...args);
    } catch (failure) {
      settledAt.current = settledAfter(sentAt);
      throw settledAt.current ? new NotSent(notConfirmed) : failure;
    }
  };
};
