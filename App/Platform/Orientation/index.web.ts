import type { Orientation as Contract, OrientationName } from './types';

const names: Partial<Record<string, OrientationName>> = {
  'portrait-primary': 'PORTRAIT',
  'portrait-secondary': 'PORTRAIT-UPSIDEDOWN',
  'landscape-primary': 'LANDSCAPE-LEFT',
  'landscape-secondary': 'LANDSCAPE-RIGHT',
};

const getOrientation = () => (typeof screen === 'undefined' ? undefined : screen.orientation);
const getCurrentName = () => names[getOrientation()?.type ?? ''] ?? 'PORTRAIT';

// Browsers turn the screen only for pages in full screen, and only on phones; many know no lock at all.
const lock = (side: string) => {
  const orientation = getOrientation() as { lock?: (side: string) => Promise<void> } | undefined;
  void orientation?.lock?.(side).catch(() => undefined);
};

const addListener: Contract['addListener'] = (listener) => {
  const orientation = getOrientation();
  const notify = () => listener(getCurrentName());
  orientation?.addEventListener('change', notify);
  return () => orientation?.removeEventListener('change', notify);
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
