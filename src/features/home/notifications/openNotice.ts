import {isUserTypeAdmin} from '@/components/text/userType';
import type {NotificationItem} from '@/contract/home';
import {openNotified} from '@/navigation/container';
import {routeForListed} from '@/navigation/notificationRoutes';
import {storedPushToken} from '@/services/pushToken';
import {studentOf} from '@/Store/people';
import {store} from '@/Store/store';

import {seenNotifications} from './notificationService';

/** Tells the school that a notification was seen, then opens its screen if the user still waits. */
export const openNotice = async (notice: NotificationItem, isAwaited: () => boolean) => {
  const {studentprofileid} = studentOf(store.getState());
  await seenNotifications(studentprofileid, await storedPushToken(), notice.summaryid);
  if (isAwaited()) {
    openNotified(routeForListed(notice.applicationname, isUserTypeAdmin()));
  }
};
