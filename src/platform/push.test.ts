import {launchNotification, onNotificationTap, type PushMessage} from './push';

let mockTap: (message: PushMessage) => void;
/** What the SDK holds of a tapped notification: a copy, and the one in its store behind it. */
let mockHeld: PushMessage[] = [];
jest.unmock('@/platform/push');
jest.mock('@react-native-firebase/messaging', () => ({
  getMessaging: jest.fn(),
  onNotificationOpenedApp: (_: unknown, handler: typeof mockTap) => (mockTap = handler),
  getInitialNotification: async () => mockHeld.shift() ?? null,
}));

test('a notification that was tapped does not open again when Android builds the window anew', async () => {
  const opened = jest.fn();
  onNotificationTap(opened);
  const message = {data: {type: 'Circular'}};
  mockHeld = [message, message];
  mockTap(message);
  await new Promise(resolve => setImmediate(resolve));
  expect(opened).toHaveBeenCalledTimes(1);
  expect(await launchNotification()).toBeNull();
});
