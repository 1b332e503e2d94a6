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

/**
 * Opens a screen of the main stack, or returns to it where it lies under others. It waits until that
 * stack stands; signed out, it opens nothing.
 */
export const openRoute = (route: RouteName, params?: object) => {
  if (!store.getState().auth.isLoggedIn) {
    return;
  }
  if (mainStackStands()) {
    const navigate = container.navigate as (
      name: string,
      params?: object,
      options?: object,
    ) => void;
    navigate(route, params, {pop: true});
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
