import type {PushMessage} from './push';

/** A browser takes no push messages: the permission is granted and the token is made up once. */
export const askForPush = async () => true;
export const registerForPush = async () => true;
export const readPushToken = async () => `browser-${crypto.randomUUID()}`;

type Handler = (message: PushMessage) => void;

/** Development and tests tap a notification by an event of this name. */
export const onNotificationTap = (handler: Handler) => {
  const listener = (event: Event) => handler((event as CustomEvent<PushMessage>).detail);
  window.addEventListener('notification-tap', listener);
  return () => window.removeEventListener('notification-tap', listener);
};

export const launchNotification = async (): Promise<PushMessage | null> => null;
