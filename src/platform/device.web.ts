import Constants from 'expo-constants';

import type {DeviceDetails} from '@/contract/signin';

/** A browser counts as an Android phone whose make nobody knows. */
export const deviceDetails = (): DeviceDetails => ({
  appversioncode: Constants.expoConfig?.version,
  os: 'android',
});

/** A browser's build has no number of its own. */
export const appVersion = () => Constants.expoConfig?.version ?? '';
