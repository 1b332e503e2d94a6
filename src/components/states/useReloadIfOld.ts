import {NavigationRouteContext} from '@react-navigation/native';
import {useContext} from 'react';

import {isUnsent} from '@/navigation/heldPages';
import {useIsOpen} from '@/platform/useIsOpen';

import type {BodyStateProps} from './BodyState';
import {useReturn} from './useReturn';

/**
 * Loads quietly what is older than five minutes, or failed, when its page is seen again, after another page or
 * another app: yesterday's list must not pass for today's. A page with something unsent is left in peace.
 */
export const useReloadIfOld = (reload: BodyStateProps['reload']) => {
  const page = useContext(NavigationRouteContext);
  useReturn(() => {
    if (!page || !isUnsent(page)) {
      // What the screen itself loads on its return goes first, and is not old then.
      queueMicrotask(() => void reload?.({isQuiet: true, ifOld: true}));
    }
  }, useIsOpen());
};
