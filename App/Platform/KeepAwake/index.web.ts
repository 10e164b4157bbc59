import type { KeepAwake as Contract } from './types';

const owners = new Set<string>();
let lock: WakeLockSentinel | undefined;

const update = async () => {
  if (owners.size === 0) await lock?.release();
  else if (!lock || lock.released) lock = await navigator.wakeLock.request('screen');
};

let lastUpdate = Promise.resolve();
/** One after the other: two requests at once would bring two locks, of which one is never released. */
const updateInTurn = () => {
  if (typeof navigator === 'undefined' || !navigator.wakeLock) return;
  lastUpdate = lastUpdate.then(update).catch(() => undefined);
};

// The browser takes the lock back whenever the page is hidden.
if (typeof document !== 'undefined') document.addEventListener('visibilitychange', updateInTurn);

export const KeepAwake: Contract = {
  activate(owner) {
    owners.add(owner);
    updateInTurn();
  },
  deactivate(owner) {
    owners.delete(owner);
    updateInTurn();
  },
};
