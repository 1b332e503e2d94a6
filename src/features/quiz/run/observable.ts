import {useSyncExternalStore} from 'react';

/** A state that lives outside of React, for steps that go on while nothing is rendered. */
export const observable = <State extends object>(initial: State) => {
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

type Observable<State> = {read: () => State; subscribe: (listener: () => void) => () => void};

export const useObserved = <State>({read, subscribe}: Observable<State>) =>
  useSyncExternalStore(subscribe, read);
