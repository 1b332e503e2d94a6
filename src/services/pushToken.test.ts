import AsyncStorage from '@react-native-async-storage/async-storage';
import {getToken} from '@react-native-firebase/messaging';
import {PermissionsAndroid} from 'react-native';

import {handlePermissions} from '@/platform/permissions';

import {keepPushToken, storedPushToken} from './pushToken';

jest.mock('@/platform/push', () => jest.requireActual('@/platform/push.ts'));
jest.mock('@react-native-firebase/messaging', () => ({
  getMessaging: jest.fn(),
  getToken: jest.fn(async () => 'device'),
}));

/** Like the phone: a question asked while another one stands is refused unseen. */
const askLikeThePhone = (allows: boolean) => {
  let isAsking = false;
  return jest.spyOn(PermissionsAndroid, 'requestMultiple').mockImplementation(async wanted => {
    const answer = allows && !isAsking ? 'granted' : 'denied';
    isAsking = true;
    await new Promise(resolve => setTimeout(resolve, 5));
    isAsking = false;
    return Object.fromEntries(wanted.map(name => [name, answer])) as never;
  });
};

test('the push token is fetched once notifications are allowed, and only once', async () => {
  for (const allows of [false, true, true]) {
    askLikeThePhone(allows);
    await Promise.all([handlePermissions(), keepPushToken()]);
    expect(await storedPushToken()).toBe(allows ? 'device' : '');
  }
  expect(await AsyncStorage.getItem('fcmTokenKey')).toBe('"device"');
  expect(getToken).toHaveBeenCalledTimes(1);
});
