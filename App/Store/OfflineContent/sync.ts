import { call, cancel, fork, getContext, put, take, type SagaGenerator } from 'typed-redux-saga';

import { eventBus, SYNCHRONISATION } from 'App/Navigation/EventBus';
import { type SyncRun, synchronize } from 'App/Offline/Sync/synchronize';
import { Locks } from 'App/Platform/Locks';
import { ErrorCodes } from 'App/Utils/Errors/ErrorCodes';
import { getErrorStatus } from 'App/Utils/Errors/ErrorHelpers';

import * as Actions from '../AppConfig/actions';
import { AppConfigReducerSelectors } from '../AppConfig/selectors';
import type { ActionOf } from '../core/action';
import { inTurn } from '../core/inTurn';
import { getSensitiveInfo } from '../core/sessionHelpers';
import type { AppStore } from '../createAppStore';
import { DownloadReducerSelectors } from '../Download/selectors';
import { discardOfflineContent, LOGOUT_REQUEST } from '../Session/actions';

/** Two runs at a time would send the same study time twice. */
const RUN_LOCK = 'synchronisation';

/** No logout ends it: what the platform has accepted must still be settled. */
function* runSync(isUploadWanted: boolean): SagaGenerator<void> {
  const store = yield* getContext<AppStore>('store');
  let hasLeft = false;
  let hasSent = false;
  const watcher = yield* fork(function* watchLogout() {
    yield* take(LOGOUT_REQUEST);
    hasLeft = true;
  });
  try {
    const session = yield* getSensitiveInfo();
    const run: SyncRun = {
      session,
      hasLeft: () => hasLeft,
      isOfflineMode: () => AppConfigReducerSelectors.isOfflineMode(store.getState()),
      isDownloading: (courseId) => DownloadReducerSelectors.isDownloading(store.getState(), courseId),
      onSent: () => {
        hasSent = true;
      },
      // A refusal that is meant for the learner who has left must not cost the next one a course.
      onFailure: (error, courseId) => store.dispatch(Actions.syncingFailure(error, hasLeft ? undefined : courseId)),
    };
    yield* call(synchronize, run, isUploadWanted);
  } catch (error) {
    yield* put(Actions.syncingFailure(error));
  } finally {
    yield* cancel(watcher);
  }
  if (hasSent) eventBus.emit(SYNCHRONISATION, { action: 'PROGRESS_SENT' });
}

let isRunWaiting = false;

/** After a sign-in, and when offline mode ends. Requests that come during a run make one more run after it. */
export function* putSyncingSagas(_action: ActionOf<typeof Actions.putSyncingData>): SagaGenerator<void> {
  if (isRunWaiting) return;
  isRunWaiting = true;
  let hasStarted = false;
  try {
    const run = () => {
      hasStarted = true;
      isRunWaiting = false;
      return runSync(true);
    };
    yield* inTurn(RUN_LOCK, run, Locks);
  } finally {
    if (!hasStarted) isRunWaiting = false;
  }
}

/** The timer's run, which uploads only when an object has been played. It gives way to another tab's. */
export function* intervalCheckSyncSagas(_action: ActionOf<typeof Actions.getSyncing>): SagaGenerator<void> {
  if (!(yield* call(Locks.isHeld, RUN_LOCK))) yield* inTurn(RUN_LOCK, () => runSync(false), Locks);
}

/** A course that the platform no longer lets the learner have leaves the device too. */
export function* handlerInternalCheckFailureSagas({
  payload,
}: ActionOf<typeof Actions.syncingFailure>): SagaGenerator<void> {
  if (payload.courseId && getErrorStatus(payload.error) === ErrorCodes.FORBIDDEN_ERROR)
    yield* put(discardOfflineContent(payload.courseId));
}
