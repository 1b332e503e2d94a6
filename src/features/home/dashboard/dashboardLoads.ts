import type {UnknownAction} from '@reduxjs/toolkit';

import type {ApplicationArray, DashboardData} from '@/contract/home';
import {debugLog} from '@/platform/debugLog';
import {refreshTokenService} from '@/services/authService';
import {
  endSession,
  getIsLoggedIn,
  isCurrentSession,
  sessionContext,
} from '@/services/http/apiClient';
import type {Context} from '@/services/http/createClient';
import {storedPushToken} from '@/services/pushToken';
import {fetchDashboardData} from '@/services/studentRecord';
import {storeStudent} from '@/Store/account';
import {studentOf} from '@/Store/people';
import {dashboard} from '@/Store/slices/dashboard';
import {notification} from '@/Store/slices/notification';
import {store} from '@/Store/store';

import {fetchNotifications} from '../notifications/notificationService';
import {
  fetchAlerts,
  fetchDashboardCount,
  fetchLocation,
  fetchParentDesk,
  fetchSocialConnect,
} from './dashboardService';

const {dispatch} = store;
const currentProfile = () => studentOf(store.getState()).studentprofileid;

type Outcome = {isKept: boolean; failure?: unknown};
type Running = {askedBy: Context; since: number; outcome: Promise<Outcome>};

/** Several events may ask for the same thing at once; they share one request. */
const atOnce = 1000;

/**
 * A request whose reply belongs into the store. It counts only while the session that asked is
 * still the phone's, and never over the reply of a later request.
 */
const loadOf = <Reply>(
  ask: () => Promise<Reply>,
  keep: (reply: Reply) => void,
  busy?: (isRunning: boolean) => UnknownAction,
) => {
  let running: Running | undefined;
  let lastAsked = 0;
  let lastKept = 0;
  const run = async (askedBy: Context): Promise<Outcome> => {
    const turn = ++lastAsked;
    const counts = () =>
      getIsLoggedIn(store.getState()) && isCurrentSession(askedBy) && turn > lastKept;
    if (busy) {
      dispatch(busy(true));
    }
    try {
      const reply = await ask();
      const isKept = counts();
      if (isKept) {
        keep(reply);
        lastKept = turn;
      }
      return {isKept};
    } catch (failure) {
      debugLog('dashboard', (failure as Error).message);
      return {isKept: false, failure: counts() ? failure : undefined};
    } finally {
      if (turn === lastAsked) {
        running = undefined;
        if (busy) {
          dispatch(busy(false));
        }
      }
    }
  };
  return () => {
    const isShared =
      running && isCurrentSession(running.askedBy) && Date.now() - running.since < atOnce;
    if (!running || !isShared) {
      const askedBy = sessionContext();
      running = {askedBy, since: Date.now(), outcome: run(askedBy)};
    }
    return running.outcome;
  };
};

const lists: (keyof ApplicationArray)[] = [
  'Academics',
  'Communication',
  'Digital_Learning',
  'Parent_Desk',
  'other',
  'other_app_integration',
];

/** A record without its features would empty the dashboard. */
const isComplete = (student?: DashboardData): student is DashboardData =>
  lists.every(list => Array.isArray(student?.application_array?.[list]));

const loadCounts = loadOf(
  () => fetchDashboardCount(currentProfile()),
  reply => dispatch(dashboard.actions.setDashboardCount(reply?.data ?? {})),
  dashboard.actions.setIsCountLoading,
);

export const loadStudent = loadOf(
  async () => {
    const student = (await fetchDashboardData())?.data;
    if (!isComplete(student)) {
      throw new Error('The student record is incomplete');
    }
    return student;
  },
  student => {
    dispatch(storeStudent(student));
    if (student.studentprofileid) {
      void loadCounts();
    }
  },
);

export const loadAlerts = loadOf(
  fetchAlerts,
  // Until the first answer their place is kept; a school without any sends no list.
  reply => dispatch(dashboard.actions.setAlerts(reply?.data ?? {})),
  dashboard.actions.setIsAlertLoading,
);

export const loadParentDesk = loadOf(fetchParentDesk, reply =>
  dispatch(dashboard.actions.setParentDesk(reply?.data ?? null)),
);

export const loadSocialConnect = loadOf(fetchSocialConnect, reply =>
  dispatch(dashboard.actions.setSocialConnect(reply?.data?.social_array?.[0] ?? null)),
);

export const loadLocation = loadOf(fetchLocation, reply =>
  dispatch(dashboard.actions.setLocation(reply?.data ?? {})),
);

export const loadNotifications = loadOf(
  async () => fetchNotifications(currentProfile(), await storedPushToken()),
  reply => dispatch(notification.actions.setNotifications(reply?.data?.notification_array ?? [])),
);

/** Everything that the dashboard shows. The outcome is that of the student's record. */
export const refreshAll = () => {
  const others = [loadAlerts, loadParentDesk, loadSocialConnect, loadLocation, loadNotifications];
  others.forEach(load => void load());
  return loadStudent();
};

/** The same load for a screen that tells of a failure itself. */
export const orThrow = (load: typeof loadStudent) => async () => {
  const {failure} = await load();
  if (failure) {
    throw failure as Error;
  }
};

/** Asks whether the session still stands. Only an answer ends it, not an empty one; its token is not taken over. */
export const checkSession = async () => {
  if (!currentProfile()) {
    return;
  }
  const askedBy = sessionContext();
  try {
    const reply = await refreshTokenService({deviceId: await storedPushToken()});
    if (reply && !reply.token) {
      endSession(askedBy);
    }
  } catch (failure) {
    debugLog('session check', (failure as Error).message);
  }
};
