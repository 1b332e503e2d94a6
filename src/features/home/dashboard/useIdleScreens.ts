import {useEffect} from 'react';

import {useIsInFront} from '@/components/states/useIsInFront';
import type {ApplicationEntry} from '@/contract/home';
import {fetchWhileIdle} from '@/navigation/idleScreens';

import {featureOf, isVisible} from '../tiles/features';

/** While the dashboard stands in front, the code of the screens behind its tiles arrives. */
export const useIdleScreens = (entries: ApplicationEntry[]) => {
  const isInFront = useIsInFront();
  useEffect(() => {
    const routes = entries.filter(isVisible).map(entry => featureOf(entry)?.route);
    return isInFront ? fetchWhileIdle(routes.filter(route => !!route)) : undefined;
  }, [isInFront, entries]);
};
