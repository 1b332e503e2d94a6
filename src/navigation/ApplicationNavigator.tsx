import {NavigationContainer} from '@react-navigation/native';
import {useEffect, useState} from 'react';
import {Platform, StatusBar} from 'react-native';
import {SafeAreaView} from 'react-native-safe-area-context';

import {useBackButton} from '@/platform/backButton';
import {launchNotification, onNotificationTap} from '@/platform/push';
import {noticeTouch} from '@/platform/systemDialogs';
import {loadAxios} from '@/services/http/createClient';
import {useAppSelector} from '@/Store/hooks';
import {wasLoggedIn} from '@/Store/persistence';
import {store} from '@/Store/store';
import {useCurrentTheme} from '@/styling/theme';

import {closePagesBeneath, container, openNotification, openWaitingRoute} from './container';
import {mainRoutes, signInRoutes} from './routes';
import {fetchScreen, screenOf} from './screens';
import {SignInStack} from './SignInStack';

const loadDrawer = () => import('./MainDrawer');
const MainDrawer = screenOf(loadDrawer);

const fetchDashboard = () =>
  Promise.allSettled([fetchScreen(loadDrawer), fetchScreen(mainRoutes.Dashboard)]);

void wasLoggedIn.then(isLoggedIn => (isLoggedIn ? fetchDashboard() : undefined));

/** The app opens with its first screen in place; one that fails to arrive says so itself. */
export const fetchFirstScreen = async () => {
  if (store.getState().auth.isLoggedIn) {
    await fetchDashboard();
  } else {
    await Promise.allSettled([fetchScreen(signInRoutes.SchoolCode)]);
  }
};

const goBack = () => {
  const canGoBack = container.isReady() && container.canGoBack();
  if (canGoBack) {
    container.goBack();
  }
  return canGoBack;
};

/** Signed in or not decides which stack stands; no screen moves from one to the other. */
export const ApplicationNavigator = () => {
  const {Colors} = useCurrentTheme();
  const isLoggedIn = useAppSelector(state => state.auth.isLoggedIn);
  const owner = useAppSelector(state => state.dashboard.dataOwner);
  const [showsFilm, setShowsFilm] = useState(false);
  const followRoute = () => {
    openWaitingRoute();
    setShowsFilm(container.getCurrentRoute()?.name === 'VideoContainer');
  };
  // On a phone React Navigation hears the back button itself.
  useBackButton(goBack, Platform.OS === 'web');
  useEffect(() => closePagesBeneath(), [owner]);
  useEffect(() => {
    // Both arrive while somebody signs in, after the first screen's fonts and pictures.
    const timer = setTimeout(() => {
      loadAxios().catch(() => undefined);
      void fetchDashboard();
    }, 1000);
    return () => clearTimeout(timer);
  }, []);
  useEffect(() => {
    void launchNotification().then(
      message => message && openNotification(message),
      () => undefined,
    );
    return onNotificationTap(openNotification);
  }, []);
  return (
    <SafeAreaView
      onTouchStart={noticeTouch}
      style={{
        flex: 1,
        // what shows around the notch and behind the system's bars
        backgroundColor: showsFilm ? Colors.black : Colors.darkBlue,
      }}
    >
      <StatusBar barStyle="light-content" backgroundColor={Colors.darkBlue} />
      <NavigationContainer
        ref={container}
        onReady={openWaitingRoute}
        onStateChange={followRoute}
        documentTitle={{enabled: false}}
      >
        {isLoggedIn ? <MainDrawer /> : <SignInStack />}
      </NavigationContainer>
    </SafeAreaView>
  );
};
