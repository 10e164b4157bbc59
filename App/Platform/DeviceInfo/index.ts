import { applicationId, nativeApplicationVersion, nativeBuildVersion } from 'expo-application';
import * as Device from 'expo-device';
import { Platform } from 'react-native';
import { initialWindowMetrics } from 'react-native-safe-area-context';

import type { DeviceInfo as Contract } from './types';

/** Status bars without a notch or camera hole are lower than this. */
const NOTCH_INSET = 30;

export const DeviceInfo: Contract = {
  system: Platform.OS === 'ios' ? 'ios' : 'android',
  systemVersion: Device.osVersion ?? '',
  apiLevel: Device.platformApiLevel,
  brand: Device.brand,
  isTablet: Device.deviceType === Device.DeviceType.TABLET,
  hasNotch: (initialWindowMetrics?.insets.top ?? 0) > NOTCH_INSET,
  appId: applicationId ?? '',
  appVersion: nativeApplicationVersion ?? '',
  buildNumber: nativeBuildVersion ?? '',
};
