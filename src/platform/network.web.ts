import {useSyncExternalStore} from 'react';

import {afterLoss} from './afterLoss';

export const isOnline = async () => navigator.onLine;

const subscribe = (listener: () => void) => {
  window.addEventListener('online', listener);
  window.addEventListener('offline', listener);
  return () => {
    window.removeEventListener('online', listener);
    window.removeEventListener('offline', listener);
  };
};

export const useOnline = () => useSyncExternalStore(subscribe, () => navigator.onLine);

export const onReconnect = (step: () => void) => {
  const {hear, stop} = afterLoss(step);
  const tell = () => hear(navigator.onLine);
  tell();
  const unsubscribe = subscribe(tell);
  return () => {
    unsubscribe();
    stop();
  };
};
