import * as SplashScreen from 'expo-splash-screen';
import {useEffect, useState, type ComponentType} from 'react';
import {Platform} from 'react-native';
import {Provider} from 'react-redux';
import {PersistGate} from 'redux-persist/es/integration/react';

import {ApplicationNavigator, fetchFirstScreen} from '@/navigation/ApplicationNavigator';
import {AlertHost} from '@/platform/alert';

import '@/platform/focusRing';
import {loadFonts} from '@/platform/fonts';
import {KeyboardRoom} from '@/platform/KeyboardRoom';
import {handlePermissions} from '@/platform/permissions';
import {SafeArea} from '@/platform/SafeArea';
import {ToastHost} from '@/platform/toast';
import {keepPushToken} from '@/services/pushToken';
import {persistor, store} from '@/Store/store';

import '@/platform/keys';
import './texts';

let Screens: ComponentType = ApplicationNavigator;
if (process.env.EXPO_PUBLIC_DEV_ENTRY === '1') {
  require('./dev/entry');
  Screens = require('./dev/gallery').Gallery ?? Screens;
}

const fonts = loadFonts();

/** Renders nothing until the stored state, the first screen and the fonts are there. */
export const AppRoot = () => {
  const [hasFonts, setHasFonts] = useState(Platform.OS === 'web');
  useEffect(() => {
    const proceed = () => setHasFonts(true);
    void fonts.then(proceed, proceed);
    void handlePermissions();
    void keepPushToken();
    void SplashScreen.hideAsync().catch(() => undefined);
  }, []);
  return (
    <Provider store={store}>
      <PersistGate persistor={persistor} onBeforeLift={fetchFirstScreen}>
        <SafeArea>
          <KeyboardRoom>
            {hasFonts && <Screens />}
            <ToastHost />
            <AlertHost />
          </KeyboardRoom>
        </SafeArea>
      </PersistGate>
    </Provider>
  );
};
