import * as Application from 'expo-application';
import * as Device from 'expo-device';
import {Platform} from 'react-native';

import type {DeviceDetails} from '@/contract/signin';

/** What the phone tells the school's server about itself at a sign-in. */
export const deviceDetails = (): DeviceDetails => ({
  androidOSVersion: Device.osVersion ?? undefined,
  manufacturerName: Device.manufacturer ?? undefined,
  deviceModelName: Device.designName ?? Device.modelId ?? undefined,
  appversioncode: Application.nativeApplicationVersion ?? undefined,
  os: Platform.OS,
});

/** Version and build number of the installed app. */
export const appVersion = () =>
  [Application.nativeApplicationVersion, Application.nativeBuildVersion].filter(Boolean).join('.');
