import type {NotificationItem} from '@/contract/home';
import {openNotified} from '@/navigation/container';
import {routeForListed} from '@/navigation/notificationRoutes';
import {storedPushToken} from '@/services/pushToken';
import {store} from '@/Store/store';

import {seenNotifications} from './notificationService';

/** Tells the school that a notification was seen, then opens its screen if the user still waits. */
export const openNotice = async (notice: NotificationItem, isAwaited: () => boolean) => {
  const {auth, dashboard} = store.getState();
  const profile = dashboard.dashboardData?.studentprofileid ?? '';
  await seenNotifications(profile, await storedPushToken(), notice.summaryid);
  if (isAwaited()) {
    openNotified(routeForListed(notice.applicationname, auth.usertypeName === 'Admin'));
  }
};
