import { call, cancel, fork, getContext, put, take, type SagaGenerator } from 'typed-redux-saga';

import * as CourseApi from 'App/Api/CourseApi';
import { eventBus, SYNCHRONISATION } from 'App/Navigation/EventBus';
import { updateCourseTracking } from 'App/Offline/Sync/readBack';
import { type SyncRun, synchronize } from 'App/Offline/Sync/synchronize';
import { Locks } from 'App/Platform/Locks';
import { ErrorCodes } from 'App/Utils/Errors/ErrorCodes';
import { getErrorStatus } from 'App/Utils/Errors/ErrorHelpers';

import * as Actions from '../AppConfig/actions';
import { AppConfigReducerSelectors } from '../AppConfig/selectors';
import type { ActionOf } from '../core/action';
import { inTurn } from '../core/inTurn';
import { getSensitiveInfo } from '../core/sessionHelpers';
import { renewAccessToken } from '../core/tokenRefresh';
import type { AppStore } from '../createAppStore';
import { DownloadReducerSelectors } from '../Download/selectors';
import { LOGOUT_REQUEST, removeOfflineContent } from '../Session/actions';
import { requestUser } from '../Session/signInSteps';

/** Two runs at a time would send the same study time twice. */
const RUN_LOCK = 'synchronisation';

/** Whoever comes from an address that the company doesn't allow is refused everything, which says nothing of a course. */
function* isLetIn({ accessToken }: SyncRun['session']): SagaGenerator<boolean> {
  try {
    yield* requestUser(accessToken);
    return true;
  } catch {
    return false;
  }
}

const isClosed = (session: SyncRun['session'], courseId: string): Promise<boolean> =>
  CourseApi.getCourseStatus(session, { courseId }).then(
    () => false,
    (error: unknown) => getErrorStatus(error) === ErrorCodes.FORBIDDEN_ERROR,
  );

/** No logout ends it: what the platform has accepted must still be settled. */
function* runSync(isUploadWanted: boolean): SagaGenerator<void> {
  const store = yield* getContext<AppStore>('store');
  let hasLeft = false;
  let hasSent = false;
  let refusedToken: unknown;
  const closedIds = new Set<string>();
  const watcher = yield* fork(function* watchLogout() {
    yield* take(LOGOUT_REQUEST);
    hasLeft = true;
  });
  try {
    const run: SyncRun = {
      session: yield* getSensitiveInfo(),
      hasLeft: () => hasLeft,
      isOfflineMode: () => AppConfigReducerSelectors.isOfflineMode(store.getState()),
      isDownloading: (courseId) => DownloadReducerSelectors.isDownloading(store.getState(), courseId),
      onSent: () => {
        hasSent = true;
      },
      onFailure(error, courseId) {
        if (getErrorStatus(error) === ErrorCodes.ACCESS_TOKEN_ERROR) refusedToken = error;
        store.dispatch(Actions.syncingFailure(error, courseId));
      },
      onClosed: (courseId) => closedIds.add(courseId),
    };
    yield* call(synchronize, run, isUploadWanted);
    // Whoever learns from what is on the device sends nothing else that would renew it.
    if (refusedToken && !hasLeft && (yield* call(renewAccessToken, refusedToken)) === 'renewed') {
      run.session = yield* getSensitiveInfo();
      yield* call(synchronize, run, isUploadWanted);
    }

    // A course that the platform no longer lets the learner have leaves the device too. What she has not sent waits: she may
    // get the course back. It is asked for again, as she may only now be back at an address that the company allows.
    if (closedIds.size && !hasLeft && (yield* isLetIn(run.session)))
      for (const courseId of closedIds)
        if (!hasLeft && (yield* call(isClosed, run.session, courseId)) && !hasLeft)
          yield* put(removeOfflineContent(courseId));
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

/** For a course that has just been read. Nothing is sent, so its page stays up to date. */
export function* readBackCourse(session: SyncRun['session'], courseId: string): SagaGenerator<void> {
  const readBack = async () =>
    updateCourseTracking({ ...session, courseId }, await CourseApi.getCourseStatus(session, { courseId }));
  yield* inTurn(RUN_LOCK, () => call(() => readBack().catch(() => undefined)), Locks);
}

/** The timer's run, which uploads only when an object has been played. It gives way to another tab's. */
export function* intervalCheckSyncSagas(_action: ActionOf<typeof Actions.getSyncing>): SagaGenerator<void> {
  if (!(yield* call(Locks.isHeld, RUN_LOCK))) yield* inTurn(RUN_LOCK, () => runSync(false), Locks);
}
