import {useEffect, useState, type ComponentType} from 'react';
import {ActivityIndicator, View} from 'react-native';

import {FadeIn} from '@/platform/FadeIn';
import {Colors} from '@/styling/variables';

import {PlainPage} from './PlainPage';
import {ScreenBoundary} from './ScreenBoundary';
import {SecondTapShield} from './SecondTapShield';

// A screen names its own parameters, so the table can only promise some component.
// eslint-disable-next-line @typescript-eslint/no-explicit-any
type AnyScreen = ComponentType<any>;
export type ScreenLoader = () => Promise<{default: AnyScreen}>;

const fetched = new Map<ScreenLoader, AnyScreen>();

/** Fetches a screen's code, so that it renders at once when it opens. */
export const fetchScreen = async (load: ScreenLoader) => {
  const screen = fetched.get(load) ?? (await load()).default;
  fetched.set(load, screen);
  return screen;
};

/** A screen whose code arrives when it is first opened and stays from then on. */
const lazyScreen = (load: ScreenLoader): AnyScreen =>
  function LazyScreen(props: object) {
    const [Screen, setScreen] = useState<AnyScreen | undefined>(() => fetched.get(load));
    const [failed, setFailed] = useState(false);
    useEffect(() => {
      if (Screen || failed) {
        return;
      }
      fetchScreen(load).then(
        screen => setScreen(() => screen),
        () => setFailed(true),
      );
    }, [Screen, failed]);
    if (Screen) {
      return (
        <>
          <ScreenBoundary>
            <Screen {...props} />
          </ScreenBoundary>
          <SecondTapShield />
        </>
      );
    }
    return failed ? (
      <PlainPage
        title="Whoops!!"
        text="Slow or no internet connection. Please check your internet settings"
        onRetry={() => setFailed(false)}
      />
    ) : (
      <View style={{flex: 1, justifyContent: 'center', backgroundColor: Colors.white}}>
        <FadeIn rise={0} delay={300}>
          <ActivityIndicator size="large" color={Colors.primary} accessibilityLabel="Loading" />
        </FadeIn>
      </View>
    );
  };

const made = new Map<ScreenLoader, AnyScreen>();

/** The component behind a row of the route table: always the same one for the same row. */
export const screenOf = (load: ScreenLoader): AnyScreen => {
  const screen = made.get(load) ?? lazyScreen(load);
  made.set(load, screen);
  return screen;
};
