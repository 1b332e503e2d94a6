import type {NotificationItem} from '@/contract/home';

import {data, set, slice} from '../slice';

type NotificationState = {
  notifications: NotificationItem[];
  isNotificationLoading: boolean;
};

const initial: NotificationState = {
  notifications: [],
  isNotificationLoading: false,
};

export const notification = slice('notifications', initial, {
  setNotifications: data('notifications', 'isNotificationLoading'),
  setIsNotificationsLoading: set('isNotificationLoading'),
});
