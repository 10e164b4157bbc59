import { call, put, select, type SagaGenerator } from 'typed-redux-saga';

import { t } from 'App/I18n/i18n';
import { Screen } from 'App/Navigation/Screens';
import { SystemAlert } from 'App/Platform/SystemAlert';
import { debounce } from 'App/Utils/Basics/debounce';
import { ErrorCodes } from 'App/Utils/Errors/ErrorCodes';
import {
  getErrorCode,
  getErrorMessage,
  getErrorStatus,
  getRefusedToken,
  hasErrorCode,
  isTimeOut,
} from 'App/Utils/Errors/ErrorHelpers';

import { setMaintenanceMode, setNetworkError, setRootScreen } from '../AppConfig/actions';
import { AppConfigReducerSelectors } from '../AppConfig/selectors';
import { logout } from '../Session/actions';
import { SessionReducerSelectors } from '../Session/selectors';
import type { RequestAction, StoreAction } from './action';
import { isNoticeDue, outlastNotice } from './lostConnection';
import { report } from './report';
import { renewAccessToken } from './tokenRefresh';

interface FailedTask {
  errorCaught: unknown;
  /** The action that started the task. */
  originalAction: RequestAction<string, object, never>;
  /** Does the work again after a token refresh. Without it, as on a second try, a refused token ends the session. */
  tryAgain?: (() => SagaGenerator<void>) | undefined;
  /** Does the work again when a lost connection is back. */
  repeat?: (() => SagaGenerator<void>) | undefined;
  /** Tells the slices, where one of them wants to know. */
  actionFailure?: StoreAction | undefined;
  /** When the work began. Without it, a missing connection reaches the caller's `onError` at once and raises no notice. */
  askedAt?: number | undefined;
}

const ALERT_DELAY_MS = 2000;

const showAlertSecureLogout = (): void =>
  SystemAlert.show({
    title: t('standard.You have been logged out'),
    message: t('standard.You have been logged out because you accessed the platform from a more recent session'),
    buttons: [{ text: t('standard.OK') }],
  });

/** Several tasks fail at once when the learner signs in elsewhere; one alert tells it. */
const requestAlertSecureLogout = debounce(showAlertSecureLogout, ALERT_DELAY_MS);

export const isMaintenance = (errorCaught: unknown) =>
  hasErrorCode(errorCaught, ErrorCodes.MAINTENANCE_MODE_ENABLED_ERROR_CODE);

function* tellSlices({ actionFailure }: FailedTask) {
  if (actionFailure) yield* put(actionFailure);
}

/** Answers whether that settles it: when no fresh token could be asked for, the session may still be good. */
function* handleRefusedToken(task: FailedTask, userId: string): SagaGenerator<boolean> {
  const isSignedInElsewhere = Number(getErrorCode(task.errorCaught)) === ErrorCodes.SECURE_LOGOUT_ERROR;
  const { tryAgain } = task;
  const outcome = tryAgain ? yield* call(renewAccessToken, task.errorCaught) : 'refused';

  if ((yield* select(SessionReducerSelectors.getLoggedUserId)) !== userId) {
    // The learner has left meanwhile; nobody else may run this action.
    yield* tellSlices(task);
    return true;
  }
  if (outcome === 'unreachable') return false;
  if (tryAgain && outcome === 'renewed') {
    // Within the same task: a newer request or a cancel still ends it, and no slice sees the request twice.
    yield* call(tryAgain);
    return true;
  }
  yield* tellSlices(task);
  yield* put(setRootScreen(Screen.LOGIN));
  const sparesCopies = yield* select(AppConfigReducerSelectors.hasRememberMeEnabled);
  yield* put(logout({ avoidLogoutApi: true, sparesCopies }));
  if (isSignedInElsewhere) requestAlertSecureLogout();
  return true;
}

/**
 * Turns a task's failure into the client's reaction: maintenance, a token refresh with a second try, the end of
 * the session, the network notice, or the failure action with the caller's `onError`.
 */
export function* handleFailure(task: FailedTask): SagaGenerator<void> {
  const { errorCaught, repeat, askedAt } = task;
  const { callbacks } = task.originalAction;
  if (isMaintenance(errorCaught)) {
    yield* put(setMaintenanceMode(true));
    yield* tellSlices(task);
    yield* report(callbacks?.onMaintenance, undefined);
    return;
  }

  const user = yield* select(SessionReducerSelectors.getLoggedUser);
  let code = getErrorStatus(errorCaught);
  // A server that never saw the learner's token has refused something else.
  if (code === ErrorCodes.ACCESS_TOKEN_ERROR && user && getRefusedToken(errorCaught) !== undefined) {
    if (yield* call(handleRefusedToken, task, user.userId)) return;
    code = ErrorCodes.CONNECTION_ERROR;
  }

  const failure = { code, errorCaught, message: getErrorMessage(errorCaught) };
  // What a list waits for in vain is no matter of the connection while others get their answers.
  const isSlow = !repeat && isTimeOut(errorCaught) && (yield* select(AppConfigReducerSelectors.isConnectionAvailable));
  const isLost = code === ErrorCodes.CONNECTION_ERROR && !isSlow;
  if (!isLost || askedAt === undefined || !(yield* call(isNoticeDue, askedAt))) {
    yield* tellSlices(task);
    yield* report(callbacks?.onError, failure);
    return;
  }

  yield* put(setNetworkError(true));
  // For the slices, what is going to be repeated is still under way.
  if (!repeat) yield* tellSlices(task);
  if (!repeat && !callbacks) return;
  const isBack = yield* call(outlastNotice);
  if (repeat && isBack) {
    yield* call(repeat);
    return;
  }
  if (repeat) yield* tellSlices(task);
  // Whoever has gone offline has left all that was open, and there is nothing to try again.
  if (yield* select(AppConfigReducerSelectors.isOfflineMode)) return;
  // The notice told of the connection, but not of what it has cost.
  if (isBack && callbacks?.onReconnect) yield* report(callbacks.onReconnect, undefined);
  else yield* report(callbacks?.onError, failure);
}
