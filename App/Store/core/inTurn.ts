import { call, type SagaGenerator } from 'typed-redux-saga';

/** By key: settles when the last task so far is over. */
const lastInLine = new Map<string, Promise<unknown>>();

/** Runs the tasks with one key one at a time, so that an older request never arrives after a newer one. */
export function* inTurn(key: string, run: () => SagaGenerator<void>): SagaGenerator<void> {
  const before = lastInLine.get(key);
  let end!: () => void;
  const own = Promise.all([before, new Promise<void>((resolve) => (end = resolve))]);
  lastInLine.set(key, own);
  void own.then(() => lastInLine.get(key) === own && lastInLine.delete(key));
  try {
    yield* call(() => Promise.resolve(before));
    yield* call(run);
  } finally {
    end();
  }
}
