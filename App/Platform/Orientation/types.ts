export type OrientationName = 'PORTRAIT' | 'PORTRAIT-UPSIDEDOWN' | 'LANDSCAPE-LEFT' | 'LANDSCAPE-RIGHT';

/** Locks do nothing on devices that refuse them, such as most desktop browsers. */
export interface Orientation {
  lockToPortrait: () => void;
  lockToLandscapeLeft: () => void;
  lockToLandscapeRight: () => void;
  unlockAll: () => void;
  getCurrent: () => Promise<OrientationName>;
  /** Answers the function that ends the listening. */
  addListener: (listener: (orientation: OrientationName) => void) => () => void;
  /** How the device itself is held, also while the screen is locked; begins with the current side. */
  addDeviceListener: (listener: (orientation: OrientationName) => void) => () => void;
}
