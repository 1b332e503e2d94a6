import {useEffect, useState, type ComponentType} from 'react';
import {Platform} from 'react-native';

import {useIsInFront} from '@/components/states/useIsInFront';
import type {ApplicationEntry} from '@/contract/home';
import {fetchWhileIdle} from '@/navigation/idleScreens';
import {whenIdle} from '@/platform/whenIdle';

import {featureOf, isVisible} from '../tiles/features';
import type {SampleListProps} from './SampleList';

let hasDrawnSample = Platform.OS !== 'web';

/**
 * While the dashboard stands in front, the code of the screens behind its tiles arrives. A browser
 * then draws a list unseen: the first one costs it half as much again as any other, and now nobody waits.
 */
export const IdleWork = ({entries}: {entries: ApplicationEntry[]}) => {
  const isInFront = useIsInFront();
  const [Sample, setSample] = useState<ComponentType<SampleListProps>>();
  useEffect(() => {
    const drawSample = () => {
      if (!hasDrawnSample) {
        hasDrawnSample = true;
        import('./SampleList').then(
          ({SampleList}) => whenIdle(() => setSample(() => SampleList)),
          () => undefined, // without a connection the first list takes a little longer
        );
      }
    };
    const routes = entries.filter(isVisible).map(entry => featureOf(entry)?.route);
    return isInFront
      ? fetchWhileIdle(
          routes.filter(route => !!route),
          drawSample,
        )
      : undefined;
  }, [isInFront, entries]);
  return Sample ? <Sample onEnd={() => setSample(undefined)} /> : null;
};
