import * as ScreenOrientation from 'expo-screen-orientation';

import type { Orientation as Contract, OrientationName } from './Orientation.types';

const names: Record<ScreenOrientation.Orientation, OrientationName> = {
  [ScreenOrientation.Orientation.UNKNOWN]: 'PORTRAIT',
  [ScreenOrientation.Orientation.PORTRAIT_UP]: 'PORTRAIT',
  [ScreenOrientation.Orientation.PORTRAIT_DOWN]: 'PORTRAIT-UPSIDEDOWN',
  [ScreenOrientation.Orientation.LANDSCAPE_LEFT]: 'LANDSCAPE-LEFT',
  [ScreenOrientation.Orientation.LANDSCAPE_RIGHT]: 'LANDSCAPE-RIGHT',
};

const ignoreRefusal = () => undefined;
const lock = (side: ScreenOrientation.OrientationLock) => void ScreenOrientation.lockAsync(side).catch(ignoreRefusal);

export const Orientation: Contract = {
  lockToPortrait: () => lock(ScreenOrientation.OrientationLock.PORTRAIT_UP),
  lockToLandscapeLeft: () => lock(ScreenOrientation.OrientationLock.LANDSCAPE_LEFT),
  lockToLandscapeRight: () => lock(ScreenOrientation.OrientationLock.LANDSCAPE_RIGHT),
  // The system's own choice would leave out the upside-down portrait of tablets.
  unlockAll: () => lock(ScreenOrientation.OrientationLock.ALL),
  getCurrent: async () => names[await ScreenOrientation.getOrientationAsync()],
  addListener(listener) {
    const subscription = ScreenOrientation.addOrientationChangeListener(({ orientationInfo }) =>
      listener(names[orientationInfo.orientation]),
    );
    return () => subscription.remove();
  },
};
