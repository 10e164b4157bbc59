import { readAppManifest } from '../AppManifest';
import type { DeviceInfo as Contract } from './types';

/** The shorter side of the smallest tablets, in points. */
const TABLET_WIDTH = 600;

const { version, appId } = readAppManifest();

export const DeviceInfo: Contract = {
  system: 'web',
  systemVersion: '',
  apiLevel: null,
  brand: null,
  // A getter: a browser window turns from phone to tablet under the learner's hands.
  get isTablet() {
    return typeof window !== 'undefined' && Math.min(window.innerWidth, window.innerHeight) >= TABLET_WIDTH;
  },
  hasNotch: false,
  appId,
  appVersion: version,
  buildNumber: '1',
};
