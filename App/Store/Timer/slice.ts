import type { ActionCallbacks } from 'App/Utils/Errors/Failure';

import { featureReducer, type ActionsOf } from '../core/featureReducer';
import * as Actions from './actions';

export interface TimerEntry {
  status: 'STARTING' | 'STARTED' | 'ERROR' | 'STOPPED' | 'FREEZED';
  /** Seconds counted so far. */
  timer?: number;
  /** Seconds after which the timer expires. */
  threshold?: number;
  /** When the timer was frozen, in seconds since 1970. */
  savepoint?: number | undefined;
  callbacks?: ActionCallbacks | undefined;
  error?: unknown;
}

/** By timer id. */
export type TimerState = Record<string, TimerEntry>;

const getNow = () => Math.floor(Date.now() / 1000);

const update = (state: TimerState, id: string, changes: TimerEntry) => {
  state[id] = { ...state[id], ...changes };
};

export const timerReducer = featureReducer<TimerState, ActionsOf<typeof Actions>>({}, (on) => {
  on(Actions.TIMER_START_REQUEST, (state, { payload: { id, threshold, callbacks } }) => {
    state[id] = { status: 'STARTING', timer: 0, threshold, callbacks };
  });
  on([Actions.TIMER_START_SUCCESS, Actions.TIMER_RESTORE_SAVEPOINT_SUCCESS], (state, { payload }) =>
    update(state, payload.id, { status: 'STARTED' }),
  );
  on([Actions.TIMER_START_FAILURE, Actions.TIMER_RESTORE_SAVEPOINT_FAILURE], (state, { payload: { id, error } }) =>
    update(state, id, { status: 'ERROR', error }),
  );
  on(Actions.TIMER_SET_TIMER, (state, { payload: { id, timer } }) => {
    state[id] = { status: 'STARTED', ...state[id], timer };
  });
  on(Actions.TIMER_STOP, (state, { payload }) =>
    update(state, payload.id, { status: 'STOPPED', timer: 0, savepoint: undefined, error: undefined }),
  );
  on(Actions.TIMER_SET_SAVEPOINT, (state, { payload }) =>
    update(state, payload.id, { status: 'FREEZED', savepoint: getNow(), error: undefined }),
  );
  on(Actions.TIMER_RESTORE_SAVEPOINT_REQUEST, (state, { payload: { id } }) => {
    const { savepoint = getNow(), timer = 0 } = state[id] ?? {};
    update(state, id, {
      status: 'STARTING',
      timer: getNow() - savepoint + timer,
      savepoint: undefined,
      error: undefined,
    });
  });
  on(Actions.TIMER_DELETE, (state, { payload }) => {
    delete state[payload.id];
  });
  on(Actions.TIMER_DELETE_ALL, () => ({}));
});
