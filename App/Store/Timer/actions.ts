import type { ActionCallbacks } from 'App/Utils/Errors/Failure';

import { requestAction, storeAction } from '../core/action';
import * as Types from './actionTypes';

export * from './actionTypes';

/** Calls `onSuccess` after `threshold` seconds. The slice keeps the callbacks, so that a frozen timer can go on. */
export const timerStart = (id: string, threshold: number, callbacks?: ActionCallbacks, timeOption?: string) =>
  requestAction(Types.TIMER_START_REQUEST, { id, threshold, callbacks, timeOption }, callbacks);
export const timerStartSuccess = (id: string) => storeAction(Types.TIMER_START_SUCCESS, { id });
export const timerStartFailure = (id: string, error: unknown) => storeAction(Types.TIMER_START_FAILURE, { id, error });
export const timerStop = (id: string) => storeAction(Types.TIMER_STOP, { id });
export const timerSetTimer = (id: string, timer: number) => storeAction(Types.TIMER_SET_TIMER, { id, timer });

export const timerSetSavepoint = (id: string) => storeAction(Types.TIMER_SET_SAVEPOINT, { id });
export const timerRestoreSavepoint = (id: string) => storeAction(Types.TIMER_RESTORE_SAVEPOINT_REQUEST, { id });
export const timerRestoreSavepointSuccess = (id: string) => storeAction(Types.TIMER_RESTORE_SAVEPOINT_SUCCESS, { id });
export const timerRestoreSavepointFailure = (id: string, error: unknown) =>
  storeAction(Types.TIMER_RESTORE_SAVEPOINT_FAILURE, { id, error });

export const timerDelete = (id: string) => storeAction(Types.TIMER_DELETE, { id });
export const timerDeleteAll = () => storeAction(Types.TIMER_DELETE_ALL);
