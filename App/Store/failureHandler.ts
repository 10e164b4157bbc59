import type { StoreAction } from './action';

export interface TaskFailureRecord {
  errorCaught: unknown;
  /** The action that started the task; dispatched again after a token refresh. */
  originalAction?: StoreAction | undefined;
  actionFailure: StoreAction;
  message?: string | undefined;
}

/** Turns a task's failure into the client's reaction. With `skipNetworkError` a missing connection reaches `onError` instead of raising the network notice. */
export function* handlerErrorSagas(_failure: TaskFailureRecord, _skipNetworkError = false): Generator<unknown, void> {}
