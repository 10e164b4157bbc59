import type { Orientation as Contract, OrientationName } from './types';

const getOrientation = () => (typeof screen === 'undefined' ? undefined : screen.orientation);
const getWideWindow = () => (typeof matchMedia === 'undefined' ? undefined : matchMedia('(orientation: landscape)'));

/** The window counts, not the monitor: a narrow window on a desk is upright. */
const getCurrentName = (): OrientationName => {
  const side = getOrientation()?.type;
  if (getWideWindow()?.matches) return side === 'landscape-secondary' ? 'LANDSCAPE-RIGHT' : 'LANDSCAPE-LEFT';
  return side === 'portrait-secondary' ? 'PORTRAIT-UPSIDEDOWN' : 'PORTRAIT';
};

// Browsers turn the screen only for pages in full screen, and only on phones; many know no lock at all.
const lock = (side: string) => {
  const orientation = getOrientation() as { lock?: (side: string) => Promise<void> } | undefined;
  void orientation?.lock?.(side).catch(() => undefined);
};

const addListener: Contract['addListener'] = (listener) => {
  const wideWindow = getWideWindow();
  const notify = () => listener(getCurrentName());
  wideWindow?.addEventListener('change', notify);
  return () => wideWindow?.removeEventListener('change', notify);
};

export const Orientation: Contract = {
  lockToPortrait: () => lock('portrait-primary'),
  lockToLandscapeLeft: () => lock('landscape-primary'),
  lockToLandscapeRight: () => lock('landscape-secondary'),
  unlockAll: () => getOrientation()?.unlock?.(),
  getCurrent: async () => getCurrentName(),
  addListener,
  // A browser follows the device, unless the system forbids it.
  addDeviceListener(listener) {
    listener(getCurrentName());
    return addListener(listener);
  },
};
