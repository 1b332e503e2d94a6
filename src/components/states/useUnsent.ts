import {NavigationContext, NavigationRouteContext} from '@react-navigation/native';
import {useContext, useEffect} from 'react';

import {holdNotifications, holdUnsent, isUnsent} from '@/navigation/heldPages';

/**
 * While it holds, the page has something that was entered and not sent: no swipe from the edge leads
 * back, and a tapped notification opens its screen on top of the page instead of closing it.
 */
export const useUnsent = (isHeld: boolean) => {
  const navigation = useContext(NavigationContext);
  const page = useContext(NavigationRouteContext);
  const key = page?.key;
  useEffect(() => {
    if (!isHeld || !navigation || !key) {
      return;
    }
    const release = holdUnsent(key);
    navigation.setOptions({gestureEnabled: false});
    return () => {
      release();
      const stands = navigation.getState()?.routes.some(route => route.key === key);
      if (stands && !isUnsent({key})) {
        navigation.setOptions({gestureEnabled: true});
      }
    };
  }, [isHeld, navigation, key]);
};

/** A tapped notification waits for as long as it holds; a swipe from the edge still leads back. */
export const useHeldNotifications = (isHeld = true) =>
  useEffect(() => (isHeld ? holdNotifications() : undefined), [isHeld]);

/** Both: for a running payment or watched test, which nobody leaves by the way. */
export const useUninterrupted = (isHeld = true) => {
  useUnsent(isHeld);
  useHeldNotifications(isHeld);
};

/** Whether a form with something unsent lies beneath this page, which a notification has opened over it. */
export const useIsOverForm = () => {
  const navigation = useContext(NavigationContext);
  const page = useContext(NavigationRouteContext);
  const pages = navigation?.getState()?.routes ?? [];
  const place = pages.findIndex(({key}) => key === page?.key);
  return pages.slice(0, Math.max(place, 0)).some(isUnsent);
};
