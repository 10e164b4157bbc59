import type { Locks } from './types';

/** For a client that has its storage to itself. */
export const createProcessLocks = (): Locks => {
  const lastTurns = new Map<string, Promise<void>>();
  return {
    async acquire(name) {
      const earlier = lastTurns.get(name);
      let end: () => void;
      const turn = new Promise<void>((resolve) => (end = resolve));
      lastTurns.set(name, turn);
      await earlier;
      return () => {
        if (lastTurns.get(name) === turn) lastTurns.delete(name);
        end();
      };
    },
    isHeld: async (name) => lastTurns.has(name),
  };
};
