import { delay, put, type SagaGenerator, select } from 'typed-redux-saga';

import { ErrorCodes } from 'App/Utils/Errors/ErrorCodes';

import type { ActionOf } from '../core/action';
import { report } from '../core/report';
import { taskRow } from '../core/taskRow';
import * as Actions from './actions';
import { TimerReducerSelectors } from './selectors';

const SECOND_MS = 1000;

type TimerAction = ActionOf<typeof Actions.timerStart | typeof Actions.timerRestoreSavepoint>;

function* countSagas({ payload: { id } }: TimerAction): SagaGenerator<void> {
  const entry = yield* select(TimerReducerSelectors.getTimer, id);
  if (entry?.status !== 'STARTED') return;
  const { threshold, startedAt, callbacks } = entry;
  if (entry.timer >= threshold) {
    yield* put(Actions.timerStop(id));
    yield* report(callbacks?.onError, { code: ErrorCodes.GENERIC_ERROR, errorCaught: undefined });
    return;
  }
  let count = entry.timer;
  while (count <= threshold) {
    yield* put(Actions.timerSetTimer(id, count));
    // A device whose clock is set back still counts a second every second.
    yield* delay(Math.min(SECOND_MS, startedAt + (count + 1) * SECOND_MS - Date.now()));
    count = Math.max(count + 1, Math.floor((Date.now() - startedAt) / SECOND_MS));
  }
  yield* put(Actions.timerStop(id));
  yield* report(callbacks?.onSuccess, undefined);
}

export const timerTaskRows = [
  taskRow<TimerAction>({
    on: [Actions.TIMER_START_REQUEST, Actions.TIMER_RESTORE_SAVEPOINT_REQUEST],
    run: countSagas,
    latestBy: ({ payload }) => payload.id,
    cancelOn: [Actions.TIMER_SET_SAVEPOINT, Actions.TIMER_DELETE],
  }),
];
