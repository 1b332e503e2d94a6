import {useSyncExternalStore} from 'react';

/** A state that lives outside of React, for steps that go on while nothing is drawn. */
export const watchable = <State extends object>(initial: State) => {
  let state = initial;
  const listeners = new Set<() => void>();
  return {
    read: () => state,
    set: (change: Partial<State>) => {
      state = {...state, ...change};
      listeners.forEach(listener => listener());
    },
    subscribe: (listener: () => void) => {
      listeners.add(listener);
      return () => void listeners.delete(listener);
    },
  };
};

type Watched<State> = {read: () => State; subscribe: (listener: () => void) => () => void};

export const useWatched = <State>({read, subscribe}: Watched<State>) =>
  useSyncExternalStore(subscribe, read);
