import AsyncStorage from '@react-native-async-storage/async-storage';
import {Platform} from 'react-native';

import {askForPush, readPushToken, registerForPush} from '@/platform/push';

const entry = 'fcmTokenKey';

/** The stored token; empty text when there is none. */
export const storedPushToken = async (): Promise<string> => {
  try {
    return (JSON.parse((await AsyncStorage.getItem(entry)) ?? '""') as string | null) ?? '';
  } catch {
    return '';
  }
};

/** Android keeps its first token; iOS asks anew at every start. */
export const keepPushToken = async () => {
  try {
    if (!(await askForPush())) {
      return;
    }
    const needsToken =
      Platform.OS === 'ios' ? await registerForPush() : !(await AsyncStorage.getItem(entry));
    const token = needsToken && (await readPushToken());
    if (token) {
      await AsyncStorage.setItem(entry, JSON.stringify(token));
    }
  } catch {
    // The next start tries again; until then requests carry an empty device id.
  }
};
