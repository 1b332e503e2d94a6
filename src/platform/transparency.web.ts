import {useSyncExternalStore} from 'react';

const wish = window.matchMedia('(prefers-reduced-transparency: reduce)');

const subscribe = (listener: () => void) => {
  wish.addEventListener('change', listener);
  return () => wish.removeEventListener('change', listener);
};

export const useLessTransparency = () => useSyncExternalStore(subscribe, () => wish.matches);
