import type { KeepAwake as Contract } from './types';

const owners = new Set<string>();
let lock: WakeLockSentinel | undefined;

const update = async () => {
  if (typeof navigator === 'undefined' || !navigator.wakeLock) return;
  if (owners.size === 0) {
    await lock?.release();
    lock = undefined;
  } else if (!lock || lock.released) {
    lock = await navigator.wakeLock.request('screen');
    if (owners.size === 0) await update();
  }
};
const updateQuietly = () => void update().catch(() => undefined);

// The browser takes the lock back whenever the page is hidden.
if (typeof document !== 'undefined') document.addEventListener('visibilitychange', updateQuietly);

export const KeepAwake: Contract = {
  activate(owner) {
    owners.add(owner);
    updateQuietly();
  },
  deactivate(owner) {
    owners.delete(owner);
    updateQuietly();
  },
};
