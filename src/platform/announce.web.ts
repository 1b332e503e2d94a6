import type {useAnnounced as onPhone} from './announce';

const live = {'aria-live': 'polite'} as const;

export const useAnnounced: typeof onPhone = () => live;
