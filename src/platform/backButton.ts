import {useEffect, useEffectEvent} from 'react';
import {BackHandler} from 'react-native';

/** The handler that came last is asked first; `true` says that it took care of the press. */
export type BackHandling = () => boolean;

export const onBackButton = (handler: BackHandling) => {
  const subscription = BackHandler.addEventListener('hardwareBackPress', handler);
  return () => subscription.remove();
};

/** Holds for as long as the component stands, also while other screens lie over it, unless `active` is false. */
export const useBackButton = (handler: BackHandling, active = true) => {
  const onBack = useEffectEvent(handler);
  useEffect(() => (active ? onBackButton(() => onBack()) : undefined), [active]);
};
