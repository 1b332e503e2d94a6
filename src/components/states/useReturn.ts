import {NavigationRouteContext} from '@react-navigation/native';
import {useContext, useEffect, useEffectEvent, useRef} from 'react';

import {useIsInFront} from './useIsInFront';
import {usePagesBeneath} from './usePagesBeneath';

/** How often something was sent from the page above a page, by that page's key. */
const sentAbove = new Map<string, number>();

/**
 * To be called when the school has taken what a page sent, or may have: a lost answer may have been a yes.
 * The page beneath hears of it as soon as the user comes back, or that of the `route` to which a sending
 * leads.
 */
export const useTellBelow = () => {
  const pagesBeneath = usePagesBeneath();
  return (route?: string) => {
    const below = pagesBeneath().findLast(({name}) => !route || name === route);
    if (below) {
      sentAbove.set(below.key, (sentAbove.get(below.key) ?? 0) + 1);
    }
  };
};

/**
 * Runs each time the user comes back to the screen that renders this, not when it opens, and tells whether
 * the page above has sent something since. A page of `TabPages` tells whether it `isOpen`.
 */
export const useReturn = (onReturn: (wasSent: boolean) => void, isOpen = true) => {
  const isInFront = useIsInFront() && isOpen;
  const key = useContext(NavigationRouteContext)?.key ?? '';
  const wasLeft = useRef(false);
  // What was sent before this first rendered is in the list that it loads first.
  const heard = useRef(sentAbove.get(key));
  const comeBack = useEffectEvent(() => {
    const sent = sentAbove.get(key);
    const wasSent = sent !== heard.current;
    heard.current = sent;
    onReturn(wasSent);
  });
  useEffect(() => {
    if (isInFront && wasLeft.current) {
      comeBack();
    }
    wasLeft.current = !isInFront;
  }, [isInFront]);
};

type Options = {isOpen?: boolean; onSent?: () => void};
type List = {reload: (how: {isQuiet: boolean} | {isAnew: boolean}) => unknown};

/**
 * Loads a list anew on each return to it. After a form above it has sent something, the older rows are
 * hidden meanwhile: editing one of them would bring its old texts back. `onSent` hears of that, too.
 */
export const useReloadOnReturn = ({reload}: List, {isOpen = true, onSent}: Options = {}) =>
  useReturn(wasSent => {
    if (wasSent) {
      onSent?.();
    }
    void reload(wasSent ? {isAnew: true} : {isQuiet: true});
  }, isOpen);
