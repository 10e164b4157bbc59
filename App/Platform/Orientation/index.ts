import * as ScreenOrientation from 'expo-screen-orientation';
import { Accelerometer } from 'expo-sensors';
import { Platform } from 'react-native';

import { CrashReports } from '../CrashReports';
import type { Orientation as Contract, OrientationName } from './types';

const names: Record<ScreenOrientation.Orientation, OrientationName> = {
  [ScreenOrientation.Orientation.UNKNOWN]: 'PORTRAIT',
  [ScreenOrientation.Orientation.PORTRAIT_UP]: 'PORTRAIT',
  [ScreenOrientation.Orientation.PORTRAIT_DOWN]: 'PORTRAIT-UPSIDEDOWN',
  [ScreenOrientation.Orientation.LANDSCAPE_LEFT]: 'LANDSCAPE-LEFT',
  [ScreenOrientation.Orientation.LANDSCAPE_RIGHT]: 'LANDSCAPE-RIGHT',
};

const SENSOR_INTERVAL = 300;
/** Of the earth's pull; a device that lies flat or stands between two sides says nothing. */
const CLEAR_PULL = 0.75;

const getUpperSide = (x: number, y: number): OrientationName | undefined => {
  // iOS tells where things fall to, Android what holds them up.
  const sign = Platform.OS === 'ios' ? -1 : 1;
  if (Math.abs(y) > CLEAR_PULL) return y * sign > 0 ? 'PORTRAIT' : 'PORTRAIT-UPSIDEDOWN';
  if (Math.abs(x) > CLEAR_PULL) return x * sign > 0 ? 'LANDSCAPE-RIGHT' : 'LANDSCAPE-LEFT';
  return undefined;
};

let wanted: ScreenOrientation.OrientationLock | undefined;

const lock = async (sides: ScreenOrientation.OrientationLock, orElse?: ScreenOrientation.OrientationLock) => {
  wanted = sides;
  try {
    await ScreenOrientation.lockAsync(sides);
  } catch (error) {
    if ((error as { code?: unknown }).code !== 'ERR_UNSUPPORTED_ORIENTATION_LOCK') CrashReports.recordError(error);
    // The refusal may come after the next lock, which stays.
    else if (orElse !== undefined && wanted === sides) await lock(orElse);
  }
};

export const Orientation: Contract = {
  lockToPortrait: () => void lock(ScreenOrientation.OrientationLock.PORTRAIT_UP),
  lockToLandscapeLeft: () => void lock(ScreenOrientation.OrientationLock.LANDSCAPE_LEFT),
  lockToLandscapeRight: () => void lock(ScreenOrientation.OrientationLock.LANDSCAPE_RIGHT),
  // The system's own choice leaves out the upside-down portrait of tablets, but iPhones and iPads without a home button
  // know no other.
  unlockAll: () => void lock(ScreenOrientation.OrientationLock.ALL, ScreenOrientation.OrientationLock.DEFAULT),
  getCurrent: async () => names[await ScreenOrientation.getOrientationAsync()],
  addListener(listener) {
    const subscription = ScreenOrientation.addOrientationChangeListener(({ orientationInfo }) =>
      listener(names[orientationInfo.orientation]),
    );
    return () => subscription.remove();
  },
  addDeviceListener(listener) {
    let current: OrientationName | undefined;
    Accelerometer.setUpdateInterval(SENSOR_INTERVAL);
    const subscription = Accelerometer.addListener(({ x, y }) => {
      const side = getUpperSide(x, y);
      if (!side || side === current) return;
      current = side;
      listener(side);
    });
    return () => subscription.remove();
  },
};
