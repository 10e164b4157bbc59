import { call, type SagaGenerator } from 'typed-redux-saga';

/**
 * Calls back whoever asked for the task. What they dispatch then may end this very task, which only a resting
 * generator survives: hence an effect instead of a plain call.
 */
export function* report<Value>(callback: ((value: Value) => void) | undefined, value: Value): SagaGenerator<void> {
  if (!callback) return;
  yield* call(() => {
    callback(value);
  });
}
