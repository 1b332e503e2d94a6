import {
  CommonActions,
  createNavigationContainerRef,
  StackActions,
  type NavigationState,
  type PartialState,
} from '@react-navigation/native';

import {isUserTypeAdmin} from '@/components/text/userType';
import {afterSystemDialogs} from '@/platform/systemDialogs';
import {closePopups} from '@/platform/openPopups';
import type {PushMessage} from '@/platform/push';
import {store} from '@/Store/store';

import {isUnsent, mayInterrupt, onHoldEnded} from './heldPages';
import {routeForNotification} from './notificationRoutes';
import type {ParamList, PlainRoute} from './params';
import type {RouteName} from './routes';

export const container = createNavigationContainerRef<ParamList>();

type Opening = {route: RouteName; params?: object; isNotified?: boolean};

let waiting: Opening | null = null;

/** Whether somebody has tapped a notification that has to wait. */
export const hasWaitingRoute = () => waiting !== null;

const mainStackStands = () =>
  container.isReady() && container.getRootState()?.routeNames?.includes('Drawer');

/** The pages of the main stack, the uppermost last. */
const pages = () =>
  (container.getRootState()?.routes[0]?.state?.routes as {key: string; name: string}[]) ?? [];

const mayOpen = ({isNotified}: Opening) => mainStackStands() && (!isNotified || mayInterrupt());

const lastIndexOf = (route: RouteName) => pages().findLastIndex(({name}) => name === route);

const goTo = (route: RouteName, params?: object) => {
  const navigate = container.navigate as (name: string, params?: object, options?: object) => void;
  navigate(route, params, {pop: true});
};

const show = ({route, params, isNotified}: Opening) => {
  const known = lastIndexOf(route);
  if (known >= 0 && pages().slice(known).some(isUnsent)) {
    container.dispatch(StackActions.push(route, params));
    return;
  }
  goTo(route, params);
  if (isNotified) {
    container.dispatch(StackActions.replace(route, params));
  }
};

/** It waits until the main stack stands; signed out, it opens nothing. */
const open = (opening: Opening) => {
  if (!store.getState().auth.isLoggedIn) {
    return;
  }
  if (!mayOpen(opening)) {
    waiting = opening;
  } else if (opening.isNotified) {
    void closePopups(() => show(opening));
  } else {
    show(opening);
  }
};

/**
 * Opens a screen of the main stack, or returns to it where it lies under others. It never closes a
 * form that holds something unsent: then it opens on top.
 */
export const openRoute = <Name extends RouteName>(
  route: Name,
  ...[params]: [Name] extends [PlainRoute] ? [params?: ParamList[Name]] : [params: ParamList[Name]]
) => open({route, params});

/**
 * For a way back, or for what was sent: returns to a screen that lies under others. A form that lies
 * between and holds something unsent comes first.
 */
export const returnTo = (route: PlainRoute) => {
  const beneath = pages().slice(0, -1);
  const form = beneath.findLastIndex(isUnsent);
  if (form > lastIndexOf(route)) {
    container.dispatch(StackActions.pop(beneath.length - form));
  } else {
    goTo(route);
  }
};

/**
 * Another child has been signed in: what lies between the dashboard and the page in front was the
 * former child's, a half-written form too.
 */
export const closePagesBeneath = () => {
  const stack = mainStackStands() ? container.getRootState()?.routes[0]?.state : undefined;
  if (stack && stack.routes.length > 2) {
    const routes = [
      stack.routes[0],
      stack.routes.at(-1),
    ] as PartialState<NavigationState>['routes'];
    container.dispatch({...CommonActions.reset({index: 1, routes}), target: stack.key});
  }
};

/** Called when the container has become ready or has changed its navigators, and when a test has ended. */
export const openWaitingRoute = () =>
  afterSystemDialogs(() => {
    if (!store.getState().auth.isLoggedIn) {
      waiting = null; // it was for whoever has left
    } else if (waiting && mayOpen(waiting)) {
      const opening = waiting;
      waiting = null;
      open(opening);
    }
  });
onHoldEnded(openWaitingRoute);

/**
 * Opens the screen that a notification tells of. It loads anew also where it already stands, and it
 * waits while a test or a payment is under way, on iPhones also while the camera or the like lies over
 * the app.
 */
export const openNotified = (route: PlainRoute) => {
  waiting = {route, isNotified: true};
  openWaitingRoute();
};

export const openNotification = (message: PushMessage | null) =>
  openNotified(routeForNotification(message?.data?.type, isUserTypeAdmin()));
