import {
  AuthorizationStatus,
  getInitialNotification,
  getMessaging,
  getToken,
  onNotificationOpenedApp,
  registerDeviceForRemoteMessages,
  requestPermission,
  isDeviceRegisteredForRemoteMessages,
} from '@react-native-firebase/messaging';
import {Platform} from 'react-native';

import {askForNotifications} from './permissions';

/** Push messages: only what a tapped notification carries is read. */
export type PushMessage = {data?: {type?: unknown}};

export const askForPush = async () => {
  if (Platform.OS === 'android') {
    return askForNotifications(); // the messaging SDK asks on iOS only
  }
  const answer = await requestPermission(getMessaging());
  return answer === AuthorizationStatus.AUTHORIZED || answer === AuthorizationStatus.PROVISIONAL;
};

export const registerForPush = async () => {
  const messaging = getMessaging();
  await registerDeviceForRemoteMessages(messaging);
  return isDeviceRegisteredForRemoteMessages(messaging);
};

export const readPushToken = () => getToken(getMessaging());

export const launchNotification = async (): Promise<PushMessage | null> =>
  getInitialNotification(getMessaging());

/**
 * Android may build the app's window anew, and the SDK would report the tapped notification as the one
 * that has launched the app. It holds two copies, and each question clears one.
 */
const forgetTapped = async () => {
  if (Platform.OS === 'android') {
    await launchNotification();
    await launchNotification();
  }
};

export const onNotificationTap = (handler: (message: PushMessage) => void) =>
  onNotificationOpenedApp(getMessaging(), message => {
    handler(message);
    forgetTapped().catch(() => undefined);
  });
