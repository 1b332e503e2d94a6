import {Image} from 'react-native';

import type {Message} from '@/components/states/IllustrationMessage';
import {messages} from '@/components/states/messages';
import {buildSettings} from '@/settings';

import {mainRoutes, type RouteName} from './routes';
import {fetchScreen, type ScreenLoader} from './screens';

/** Safari has no idle callbacks; a pause lets it finish what it does. */
const whenIdle: (step: () => void) => void =
  typeof requestIdleCallback === 'function'
    ? step => requestIdleCallback(step)
    : step => setTimeout(step, 200);

/** The first screen's own pictures and requests go before. */
const startDelay = 1500;

/** Without a connection a browser could not fetch the picture that says so; phones carry theirs. */
const fetchPictures = () => {
  for (const {imgSource} of Object.values<Message>(messages)) {
    if (typeof imgSource === 'object' && 'uri' in imgSource && imgSource.uri) {
      Image.prefetch(imgSource.uri).catch(() => undefined);
    }
  }
};

/**
 * Brings the code of screens that may open next, one at a time while the phone is idle, so that
 * their first opening costs what the second does. Gives the step that ends it.
 */
export const fetchWhileIdle = (names: RouteName[]) => {
  // The development server would have to build each of them.
  if (__DEV__ || buildSettings.isPlainBuild) {
    return;
  }
  const waiting = [...new Set(names)]
    .map(name => (mainRoutes as Partial<Record<string, ScreenLoader>>)[name])
    .filter(load => !!load);
  let isOver = false;
  const next = () => {
    const load = isOver ? undefined : waiting.shift();
    if (load) {
      fetchScreen(load).then(
        () => whenIdle(next),
        () => undefined, // without a connection the rest can wait
      );
    }
  };
  const timer = setTimeout(() => {
    fetchPictures();
    whenIdle(next);
  }, startDelay);
  return () => {
    isOver = true;
    clearTimeout(timer);
  };
};
