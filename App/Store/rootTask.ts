import { buffers, type Task, type TakeableChannel } from 'redux-saga';
import { actionChannel, call, cancel, delay, fork, put, select, take, type SagaGenerator } from 'typed-redux-saga';

import { CrashReports } from 'App/Platform/CrashReports';
import { RemoteConfig } from 'App/Platform/RemoteConfig';
import { isEmpty } from 'App/Utils/Basics/records';

import { getSyncing, PUT_SYNCING_REQUEST, SYNCING_REQUEST } from './AppConfig/actions';
import { AppConfigReducerSelectors } from './AppConfig/selectors';
import { GET_CDN_DATA_FAILURE, GET_CDN_DATA_SUCCESS, getCdnData } from './Cdn/actions';
import type { RequestAction, StoreAction } from './core/action';
import type { TaskRow } from './core/taskRow';
import { watchConnection } from './Network/sagas';
import { rootTaskTable } from './rootTaskTable';

const SYNC_INTERVAL_MS = 59_000;

function* refreshCdnCookies() {
  const toggles = yield* select(AppConfigReducerSelectors.getFeatureToggles);
  if (!RemoteConfig.get('CDN_COOKIES_ENABLED', { toggles })) return;
  yield* put(getCdnData());
  // Without fresh cookies the task runs all the same.
  yield* take([GET_CDN_DATA_SUCCESS, GET_CDN_DATA_FAILURE]);
}

/** Runs one task for one action. An error that escapes the task ends here; it would stop every other task. */
function* sagaWrapper({ run, needsCdn }: TaskRow, action: StoreAction, onEnd: () => void): SagaGenerator<void> {
  try {
    if (needsCdn) yield* call(refreshCdnCookies);
    yield* call(run, action);
  } catch (error) {
    CrashReports.recordError(error);
  } finally {
    onEnd();
  }
}

/** A row with its tasks that are under way. */
interface RunningRow {
  row: TaskRow;
  tasks: { key: unknown; task: Task }[];
}

const groupByType = (rows: readonly RunningRow[], getTypes: (row: TaskRow) => string | readonly string[]) => {
  const rowsByType = new Map<string, RunningRow[]>();
  for (const running of rows) {
    for (const type of [getTypes(running.row)].flat()) rowsByType.set(type, [...(rowsByType.get(type) ?? []), running]);
  }
  return rowsByType;
};

const getKey = ({ latestBy }: TaskRow, action: StoreAction) =>
  latestBy && !isEmpty(action.payload) ? latestBy(action) : undefined;

/** Without a key: all tasks of the row. */
function* endTasks({ tasks }: RunningRow, key: unknown): SagaGenerator<void> {
  for (const running of tasks) if (key === undefined || running.key === key) yield* cancel(running.task);
}

function* startTasks(rows: readonly RunningRow[], action: RequestAction): SagaGenerator<void> {
  let left = rows.length;
  const onEnd = () => {
    left -= 1;
    if (left === 0) action.onEnd?.();
  };
  for (const running of rows) {
    const key = getKey(running.row, action);
    if (running.row.mode !== 'every') yield* endTasks(running, key);
    const task = yield* fork(sagaWrapper, running.row, action, onEnd);
    running.tasks = [...running.tasks.filter((other) => other.task.isRunning()), { key, task }];
  }
}

function* syncSagas(periodMs: number, isSyncing: () => boolean) {
  while (true) {
    yield* delay(periodMs);
    if (!isSyncing()) yield* put(getSyncing());
  }
}

/** From now on all actions, in their order, until somebody takes them. */
export const collectActions = () => actionChannel<StoreAction>('*', buffers.expanding());

/**
 * The root task: starts the tasks of the table for the actions that they are bound to, as long as the client runs.
 * `collected` holds what has been dispatched before.
 */
export function* runTaskTable(
  table: readonly TaskRow[] = rootTaskTable,
  collected?: TakeableChannel<StoreAction>,
): SagaGenerator<void> {
  const actions = collected ?? (yield* collectActions());
  const rows = table.map((row): RunningRow => ({ row, tasks: [] }));
  const startedBy = groupByType(rows, ({ on }) => on);
  const endedBy = groupByType(rows, ({ cancelOn = [] }) => cancelOn);
  const isRunning = (type: string) =>
    startedBy.get(type)?.some(({ tasks }) => tasks.some(({ task }) => task.isRunning())) === true;

  yield* fork(watchConnection);
  yield* fork(syncSagas, SYNC_INTERVAL_MS, () => isRunning(SYNCING_REQUEST) || isRunning(PUT_SYNCING_REQUEST));

  while (true) {
    const action = yield* take(actions);
    try {
      for (const running of endedBy.get(action.type) ?? []) yield* endTasks(running, getKey(running.row, action));
      yield* startTasks(startedBy.get(action.type) ?? [], action);
    } catch (error) {
      // A row's `latestBy` has thrown; the other rows go on.
      CrashReports.recordError(error);
    }
  }
}
