import {useEffect, useEffectEvent} from 'react';

import type {BackHandling} from './backButton';

/**
 * The browser's own back button is the phone's. It can only be noticed once it has left an entry of
 * the history, so one spare entry always lies on top of the page's own.
 */
const handlers: BackHandling[] = [];
const addSpare = () => window.history.pushState(null, '');

const goBack = () => {
  if (handlers.toReversed().some(handler => handler())) {
    addSpare();
    return;
  }
  window.history.back();
  setTimeout(addSpare, 500); // only runs where nothing lies before this page, or after a return to it
};

let isWatching = false;
const watch = () => {
  if (!isWatching) {
    isWatching = true;
    addSpare();
    window.addEventListener('popstate', goBack);
  }
};

export const onBackButton = (handler: BackHandling) => {
  watch();
  handlers.push(handler);
  return () => void handlers.splice(handlers.indexOf(handler), 1);
};

export const useBackButton = (handler: BackHandling, active = true) => {
  const onBack = useEffectEvent(handler);
  useEffect(() => (active ? onBackButton(() => onBack()) : undefined), [active]);
};
