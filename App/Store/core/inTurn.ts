import { call, type SagaGenerator } from 'typed-redux-saga';

import { createProcessLocks } from 'App/Platform/Locks/processLocks';
import type { Locks } from 'App/Platform/Locks/types';

const requests = createProcessLocks();

/** Runs the tasks with one name one at a time, so that an older request never arrives after a newer one. */
export function* inTurn(name: string, run: () => SagaGenerator<void>, locks: Locks = requests): SagaGenerator<void> {
  const turn = locks.acquire(name);
  try {
    yield* call(() => turn);
    yield* call(run);
  } finally {
    void turn.then((release) => release());
  }
}
