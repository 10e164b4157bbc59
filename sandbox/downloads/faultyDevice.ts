import { AsyncLocalStorage } from 'node:async_hooks';

import { Locks } from 'App/Platform/Locks';
import { createProcessLocks } from 'App/Platform/Locks/processLocks';
import { RecordStorage } from 'App/Platform/RecordStorage';
import { fileTree } from 'App/Platform/shared/webFolders';

/** A process of the client. Once it has ended, whatever it asks of the device or the network never happens. */
export interface Life {
  hasEnded: Promise<void>;
  isOver: () => boolean;
  /** Runs work, and all that follows from it, as this process. */
  run: <Result>(work: () => Result) => Result;
  end: () => void;
  /** Ends the process before or after one of its next steps: a write, a move, a request. */
  endAfter: (halfSteps: number) => void;
  /** Fails one of its next writes. */
  failWriteAfter: (writes: number) => void;
}

type Operation = (...inputs: never[]) => Promise<unknown>;

interface Hooks {
  locks: typeof Locks;
  perform: (operation: () => Promise<unknown>, isWrite: boolean) => Promise<unknown>;
}

const current = new AsyncLocalStorage<Hooks>();
const never = () => new Promise<never>(() => undefined);

export const startLife = (): Life => {
  let isOver = false;
  let halfStepsLeft = Infinity;
  let writesLeft = Infinity;
  let end: () => void;
  const hasEnded = new Promise<void>((resolve) => {
    end = () => {
      isOver = true;
      resolve();
    };
  });
  const goesOn = () => {
    halfStepsLeft -= 1;
    if (halfStepsLeft < 0) end();
    return !isOver;
  };
  const hooks: Hooks = {
    locks: createProcessLocks(),
    async perform(operation, isWrite) {
      if (!goesOn()) return never();
      if (isWrite) writesLeft -= 1;
      if (isWrite && writesLeft === -1) throw new Error('The disk is full');
      // What the operation does inside is one step.
      const result = current.exit(operation);
      await result.catch(() => undefined);
      return goesOn() ? result : never();
    },
  };
  return {
    hasEnded,
    isOver: () => isOver,
    run: (work) => current.run(hooks, work),
    end: () => end(),
    endAfter: (halfSteps) => (halfStepsLeft = halfSteps),
    failWriteAfter: (writes) => (writesLeft = writes),
  };
};

const intercept = <Name extends string>(owner: Record<Name, Operation>, name: Name, isWrite: boolean) => {
  const original = owner[name].bind(owner);
  const intercepted: Operation = (...inputs) =>
    current.getStore()?.perform(() => original(...inputs), isWrite) ?? original(...inputs);
  owner[name] = intercepted;
};

/** Puts records, files, locks and the network under the rule of the process that uses them, for the rest of a test file. */
export const installLives = (): void => {
  intercept(RecordStorage, 'write', true);
  for (const name of ['putFile', 'writeFile', 'moveFile'] as const) intercept(fileTree, name, true);
  for (const name of ['makeFolder', 'remove'] as const) intercept(fileTree, name, false);
  intercept(globalThis, 'fetch', false);
  const outside = createProcessLocks();
  Locks.acquire = (name) => (current.getStore()?.locks ?? outside).acquire(name);
  Locks.isHeld = (name) => (current.getStore()?.locks ?? outside).isHeld(name);
};
