import { createProcessLocks } from './processLocks';
import type { Locks as Contract } from './types';

const createTabLocks = (locks: LockManager): Contract => ({
  acquire: (name) =>
    new Promise((resolve, reject) => {
      locks.request(name, () => new Promise<void>((release) => resolve(release))).catch(reject);
    }),
  isHeld: async (name) => (await locks.query()).held?.some((lock) => lock.name === name) ?? false,
});

// Only pages from https or from this machine have locks.
const locks = typeof document === 'undefined' ? undefined : navigator.locks;

export const Locks = locks ? createTabLocks(locks) : createProcessLocks();
