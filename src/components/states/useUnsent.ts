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

/** While it holds, a test or a payment is under way: a tapped notification waits until it has ended. */
export const useHeldNotifications = (isHeld = true) =>
  useEffect(() => (isHeld ? holdNotifications() : undefined), [isHeld]);
