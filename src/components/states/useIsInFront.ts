import {NavigationContext} from '@react-navigation/native';
import {useContext, useSyncExternalStore} from 'react';

/** Whether the screen that renders this is the one the user sees; true outside any navigator. */
export const useIsInFront = () => {
  const navigation = useContext(NavigationContext);
  const subscribe = (changed: () => void) => {
    const stops = [
      navigation?.addListener('focus', changed),
      navigation?.addListener('blur', changed),
    ];
    return () => stops.forEach(stop => stop?.());
  };
  return useSyncExternalStore(subscribe, () => navigation?.isFocused() ?? true);
};
