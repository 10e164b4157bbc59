import type { Task } from 'redux-saga';
import { call, cancel, delay, fork, put, race, select, take, type SagaGenerator } from 'typed-redux-saga';

import { CrashReports } from 'App/Platform/CrashReports';
import { RemoteConfig } from 'App/Platform/RemoteConfig';

import { getSyncing, PUT_SYNCING_REQUEST, SYNCING_REQUEST } from './AppConfig/actions';
import { AppConfigReducerSelectors } from './AppConfig/selectors';
import { GET_CDN_DATA_FAILURE, GET_CDN_DATA_SUCCESS, getCdnData } from './Cdn/actions';
import type { StoreAction } from './core/action';
import type { TaskRow } from './core/taskRow';
import { watchConnection } from './Network/sagas';
import { rootTaskTable } from './rootTaskTable';

const SYNC_INTERVAL_MS = 59_000;

type Run = (action: StoreAction) => Generator;

function* refreshCdnCookies() {
  const toggles = yield* select(AppConfigReducerSelectors.getFeatureToggles);
  if (!RemoteConfig.get('CDN_COOKIES_ENABLED', { toggles })) return;
  yield* put(getCdnData());
  // Without fresh cookies the task runs all the same.
  yield* take([GET_CDN_DATA_SUCCESS, GET_CDN_DATA_FAILURE]);
}

/** Runs one task for one action. An error that escapes the task ends here; it would stop every other task. */
function* sagaWrapper({ run, cancelOn, needsCdn }: TaskRow, action: StoreAction): SagaGenerator<void> {
  try {
    if (needsCdn) yield* call(refreshCdnCookies);
    if (cancelOn) yield* race([call(run as Run, action), take(cancelOn)]);
    else yield* call(run as Run, action);
  } catch (error) {
    CrashReports.recordError(error);
  }
}

/** A row with the task that it started last. */
interface RunningRow {
  row: TaskRow;
  task?: Task;
}

const groupByType = (table: readonly TaskRow[]) => {
  const rowsByType = new Map<string, RunningRow[]>();
  for (const row of table) {
    const runningRow: RunningRow = { row };
    for (const type of [row.on].flat()) rowsByType.set(type, [...(rowsByType.get(type) ?? []), runningRow]);
  }
  return rowsByType;
};

function* syncSagas(periodMs: number, isSyncing: () => boolean) {
  while (true) {
    yield* delay(periodMs);
    // A new request would cancel the synchronisation that runs, and send the same data again.
    if (!isSyncing()) yield* put(getSyncing());
  }
}

/** The root task: starts the tasks of the table for the actions that they are bound to, as long as the client runs. */
export function* mySaga(table: readonly TaskRow[] = rootTaskTable): SagaGenerator<void> {
  const rowsByType = groupByType(table);
  const isRunning = (type: string) => rowsByType.get(type)?.some(({ task }) => task?.isRunning()) === true;

  yield* fork(watchConnection);
  yield* fork(syncSagas, SYNC_INTERVAL_MS, () => isRunning(SYNCING_REQUEST) || isRunning(PUT_SYNCING_REQUEST));

  while (true) {
    const action = yield* take<StoreAction>(({ type }: { type: string }) => rowsByType.has(type));
    for (const runningRow of rowsByType.get(action.type) ?? []) {
      if (runningRow.row.mode !== 'every' && runningRow.task) yield* cancel(runningRow.task);
      runningRow.task = yield* fork(sagaWrapper, runningRow.row, action);
    }
  }
}
