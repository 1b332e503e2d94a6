import {useSyncExternalStore} from 'react';

/** The seconds that the running paper has left. Only what shows them is drawn each second. */
let seconds = 0;
const listeners = new Set<() => void>();

export const setRootTime = (left: number) => {
  seconds = left;
  listeners.forEach(listener => listener());
};

const subscribe = (listener: () => void) => {
  listeners.add(listener);
  return () => void listeners.delete(listener);
};

export const useRootTime = () => useSyncExternalStore(subscribe, () => seconds);

const twoDigits = (value: number) => String(value).padStart(2, '0');

/** Seconds as a time of the day: after 23 hours they begin anew. */
export const clockText = (time: number) => {
  const ofDay = ((time % 86_400) + 86_400) % 86_400;
  return [ofDay / 3600, (ofDay / 60) % 60, ofDay % 60]
    .map(part => twoDigits(Math.floor(part)))
    .join(':');
};
