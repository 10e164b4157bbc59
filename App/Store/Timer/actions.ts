import type { ActionCallbacks } from 'App/Utils/Errors/Failure';

import { storeAction } from '../core/action';
import * as Types from './actionTypes';

export * from './actionTypes';

/**
 * Counts from 0 to `threshold`, and calls `onSuccess` when that second is over. `onError` is called in its place when
 * no time is left to count, as after a long stay in the background.
 */
export const timerStart = (id: string, threshold: number, callbacks?: ActionCallbacks) =>
  storeAction(Types.TIMER_START_REQUEST, { id, threshold, callbacks, now: Date.now() });
export const timerSetTimer = (id: string, timer: number) => storeAction(Types.TIMER_SET_TIMER, { id, timer });
export const timerStop = (id: string) => storeAction(Types.TIMER_STOP, { id });

/** Ends the ticks. The time goes on: a restored timer has counted it. */
export const timerSetSavepoint = (id: string) => storeAction(Types.TIMER_SET_SAVEPOINT, { id });
export const timerRestoreSavepoint = (id: string) =>
  storeAction(Types.TIMER_RESTORE_SAVEPOINT_REQUEST, { id, now: Date.now() });

export const timerDelete = (id: string) => storeAction(Types.TIMER_DELETE, { id });
