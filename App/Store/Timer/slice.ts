import type { ActionCallbacks } from 'App/Utils/Errors/Failure';

import { featureReducer, type ActionsOf } from '../core/featureReducer';
import * as Actions from './actions';

export interface TimerEntry {
  status: 'STARTED' | 'FREEZED' | 'STOPPED';
  /** Seconds counted so far. */
  timer: number;
  /** Seconds after which the timer expires. */
  threshold: number;
  /** Every count is taken from this moment, so that neither late ticks nor pauses add up to a drift. */
  startedAt: number;
  /** Kept, so that a frozen timer can go on. */
  callbacks?: ActionCallbacks | undefined;
}

/** By timer id. */
type TimerState = Record<string, TimerEntry>;

export const timerReducer = featureReducer<TimerState, ActionsOf<typeof Actions>>({}, (on) => {
  on(Actions.TIMER_START_REQUEST, (state, { payload: { id, threshold, callbacks, now } }) => {
    state[id] = { status: 'STARTED', timer: 0, threshold, callbacks, startedAt: now };
  });
  on(Actions.TIMER_SET_TIMER, (state, { payload: { id, timer } }) => {
    if (state[id]) state[id].timer = timer;
  });
  on(Actions.TIMER_STOP, (state, { payload: { id } }) => {
    if (state[id]) state[id].status = 'STOPPED';
  });
  on(Actions.TIMER_SET_SAVEPOINT, (state, { payload: { id } }) => {
    if (state[id]?.status === 'STARTED') state[id].status = 'FREEZED';
  });
  on(Actions.TIMER_RESTORE_SAVEPOINT_REQUEST, (state, { payload: { id, now } }) => {
    const entry = state[id];
    if (entry?.status !== 'FREEZED') return;
    entry.status = 'STARTED';
    entry.timer = Math.max(entry.timer, Math.floor((now - entry.startedAt) / 1000));
  });
  on(Actions.TIMER_DELETE, (state, { payload }) => {
    delete state[payload.id];
  });
});
