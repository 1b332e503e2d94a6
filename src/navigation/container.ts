import {createNavigationContainerRef, StackActions} from '@react-navigation/native';

import {afterPopups, closePopups} from '@/platform/openPopups';
import type {PushMessage} from '@/platform/push';
import {store} from '@/Store/store';

import {routeForNotification} from './notificationRoutes';
import type {ParamList, PlainRoute} from './params';
import type {RouteName} from './routes';

export const container = createNavigationContainerRef<ParamList>();

type Opening = {route: RouteName; params?: object; anew?: boolean};

let waiting: Opening | null = null;

const mainStackStands = () =>
  container.isReady() && container.getRootState()?.routeNames?.includes('Drawer');

/** It waits until the main stack stands; signed out, it opens nothing. */
const open = (opening: Opening) => {
  if (!store.getState().auth.isLoggedIn) {
    return;
  }
  if (!mainStackStands()) {
    waiting = opening;
    return;
  }
  const navigate = container.navigate as (name: string, params?: object, options?: object) => void;
  navigate(opening.route, opening.params, {pop: true});
  if (opening.anew) {
    container.dispatch(StackActions.replace(opening.route, opening.params));
  }
};

/** Opens a screen of the main stack, or returns to it where it lies under others. */
export const openRoute = <Name extends RouteName>(
  route: Name,
  ...[params]: [Name] extends [PlainRoute] ? [params?: ParamList[Name]] : [params: ParamList[Name]]
) => open({route, params});

/** Called when the container has become ready or has changed its navigators. */
export const openWaitingRoute = () => {
  if (waiting && mainStackStands()) {
    const opening = waiting;
    waiting = null;
    open(opening);
  }
};

/** Opens the screen that a notification tells of. It loads anew also where it already stands. */
export const openNotified = (route: PlainRoute) => open({route, anew: true});

export const openNotification = (message: PushMessage | null) => {
  const isAdmin = store.getState().auth.usertypeName === 'Admin';
  const route = routeForNotification(message?.data?.type, isAdmin);
  closePopups();
  void afterPopups(() => openNotified(route));
};
