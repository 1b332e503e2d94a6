/*
 * Keeps the notifications beside one loading flag that starts lowered. The slice is named
 * `notifications`, so its action types begin with `notifications/` and not with the name of the
 * exported constant.
 */
import {createSlice} from '@reduxjs/toolkit';

import type {NotificationItem} from '@/contract/home';

import {operationsOf} from '../operations';

type NotificationState = {
  notifications: NotificationItem[];
  isNotificationLoading: boolean;
};

const initialState: NotificationState = {
  notifications: [],
  isNotificationLoading: false,
};

const {data, set} = operationsOf(initialState);

export const notification = createSlice({
  name: 'notifications',
  initialState,
  reducers: {
    setNotifications: data('notifications', 'isNotificationLoading'),
    setIsNotificationsLoading: set('isNotificationLoading'),
  },
});
