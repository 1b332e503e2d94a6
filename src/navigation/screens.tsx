import {useEffect, useState, type ComponentType} from 'react';
import {View} from 'react-native';

import {Colors} from '@/styling/variables';

import {LoadFailed} from './LoadFailed';
import {ToComePage} from './ToComePage';

// A screen names its own parameters, so the table can only promise some component.
// eslint-disable-next-line @typescript-eslint/no-explicit-any
type AnyScreen = ComponentType<any>;
export type ScreenLoader = () => Promise<{default: AnyScreen}>;

/** A screen whose code arrives when it is first opened and stays from then on. */
const lazyScreen = (load: ScreenLoader): AnyScreen => {
  let loaded: AnyScreen | undefined;
  return function LazyScreen(props: object) {
    const [Screen, setScreen] = useState<AnyScreen | undefined>(() => loaded);
    const [failed, setFailed] = useState(false);
    useEffect(() => {
      if (Screen || failed) {
        return;
      }
      load().then(
        module => {
          loaded = module.default;
          setScreen(() => module.default);
        },
        () => setFailed(true),
      );
    }, [Screen, failed]);
    if (Screen) {
      return <Screen {...props} />;
    }
    return failed ? (
      <LoadFailed onRetry={() => setFailed(false)} />
    ) : (
      <View style={{flex: 1, backgroundColor: Colors.white}} />
    );
  };
};

const made = new Map<ScreenLoader, AnyScreen>();

/** The component behind a row of the route table: always the same one for the same row. */
export const screenOf = (load: ScreenLoader | null): AnyScreen => {
  if (!load) {
    return ToComePage;
  }
  const screen = made.get(load) ?? lazyScreen(load);
  made.set(load, screen);
  return screen;
};
