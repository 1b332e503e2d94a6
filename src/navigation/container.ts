import {createNavigationContainerRef} from '@react-navigation/native';

import type {PushMessage} from '@/platform/push';
import {store} from '@/Store/store';

import {routeForNotification} from './notificationRoutes';
import type {ParamList} from './params';
import type {RouteName} from './routes';

export const container = createNavigationContainerRef<ParamList>();

let waiting: {route: RouteName; params?: object} | null = null;

const mainStackStands = () =>
  container.isReady() && container.getRootState()?.routeNames?.includes('Drawer');

/** Opens a screen of the main stack, or keeps it until that stack stands. Signed out, it opens nothing. */
export const openRoute = (route: RouteName, params?: object) => {
  if (!store.getState().auth.isLoggedIn) {
    return;
  }
  if (mainStackStands()) {
    (container.navigate as (name: string, params?: object) => void)(route, params);
  } else {
    waiting = {route, params};
  }
};

/** Called when the container has become ready or has changed its navigators. */
export const openWaitingRoute = () => {
  if (waiting && mainStackStands()) {
    const {route, params} = waiting;
    waiting = null;
    openRoute(route, params);
  }
};

export const openNotification = (message: PushMessage | null) => {
  const isAdmin = store.getState().auth.usertypeName === 'Admin';
  openRoute(routeForNotification(message?.data?.type, isAdmin));
};
