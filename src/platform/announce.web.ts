/*
 * Leaves the speaking to the browser through aria-live, so text and delay go unused.
 */
import type {useAnnounced as onPhone, useScreenReader as onPhones} from './announce';

const live = {'aria-live': 'polite'} as const;

export const useAnnounced: typeof onPhone = () => live;

/** Browsers don't tell. */
export const useScreenReader: typeof onPhones = () => false;
