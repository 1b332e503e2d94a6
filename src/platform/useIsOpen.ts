import {useSyncExternalStore} from 'react';
import {AppState} from 'react-native';

const watch = (changed: () => void) => {
  const listener = AppState.addEventListener('change', changed);
  return () => listener.remove();
};

/** Whether the app is open: not behind another one, nor in a browser's hidden tab. */
export const useIsOpen = () =>
  useSyncExternalStore(watch, () => AppState.currentState !== 'background');
