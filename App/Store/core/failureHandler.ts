import { call, put, select, type SagaGenerator } from 'typed-redux-saga';

import { t } from 'App/I18n/i18n';
import { Screen } from 'App/Navigation/Screens';
import { SystemAlert } from 'App/Platform/SystemAlert';
import { debounce } from 'App/Utils/Basics/debounce';
import { ErrorCodes } from 'App/Utils/Errors/ErrorCodes';
import { getErrorCode, getErrorStatus, getRefusedToken, hasErrorCode } from 'App/Utils/Errors/ErrorHelpers';

import { setMaintenanceMode, setNetworkError, setRootScreen } from '../AppConfig/actions';
import { AppConfigReducerSelectors } from '../AppConfig/selectors';
import { logout } from '../Session/actions';
import { SessionReducerSelectors } from '../Session/selectors';
import type { RequestAction, StoreAction } from './action';
import { isNoticeDue, outlastNotice } from './lostConnection';
import { report } from './report';
import { renewAccessToken } from './tokenRefresh';

interface TaskFailureRecord {
  errorCaught: unknown;
  /** The action that started the task. */
  originalAction?: RequestAction<string, object, never> | undefined;
  /** Does the work again after a token refresh. Without it, as on a second try, a refused token ends the session. */
  tryAgain?: (() => SagaGenerator<void>) | undefined;
  /** Does the work again when a lost connection is back. */
  repeat?: (() => SagaGenerator<void>) | undefined;
  /** Tells the slices, where one of them wants to know. */
  actionFailure?: StoreAction | undefined;
  message?: string | undefined;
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

function* tellSlices(actionFailure: StoreAction | undefined) {
  if (actionFailure) yield* put(actionFailure);
}

function* endSession(actionFailure: StoreAction | undefined, isSignedInElsewhere: boolean) {
  yield* tellSlices(actionFailure);
  yield* put(setRootScreen(Screen.LOGIN));
  yield* put(logout({ avoidLogoutApi: true }));
  if (isSignedInElsewhere) requestAlertSecureLogout();
}

/**
 * Turns a task's failure into the client's reaction: maintenance, a token refresh with a second try, the end of
 * the session, the network notice, or the failure action with the caller's `onError`.
 * With `skipNetworkError` a missing connection reaches the caller instead of raising the notice.
 */
export function* handlerErrorSagas(
  { errorCaught, originalAction, tryAgain, repeat, actionFailure, message }: TaskFailureRecord,
  skipNetworkError = false,
): SagaGenerator<void> {
  const rememberMe = yield* select(AppConfigReducerSelectors.hasRememberMeEnabled);
  const isOfflineMode = yield* select(AppConfigReducerSelectors.isOfflineMode);
  const user = yield* select(SessionReducerSelectors.getLoggedUser);
  let status = getErrorStatus(errorCaught);

  if (isMaintenance(errorCaught)) {
    yield* put(setMaintenanceMode(true));
    yield* tellSlices(actionFailure);
    yield* report(originalAction?.callbacks?.onMaintenance, undefined);
    return;
  }

  // A server that never saw the learner's token has refused something else.
  if (status === ErrorCodes.ACCESS_TOKEN_ERROR && user && getRefusedToken(errorCaught) !== undefined) {
    const isSignedInElsewhere = Number(getErrorCode(errorCaught)) === ErrorCodes.SECURE_LOGOUT_ERROR;
    const mayRetry = rememberMe && !isSignedInElsewhere && tryAgain;
    const outcome = mayRetry ? yield* call(renewAccessToken, errorCaught) : 'refused';
    if ((yield* select(SessionReducerSelectors.getLoggedUserId)) !== user.userId) {
      // The learner has left meanwhile; nobody else may run this action.
      yield* tellSlices(actionFailure);
      return;
    }
    if (mayRetry && outcome === 'renewed') {
      // Within the same task: a newer request or a cancel still ends it, and no slice sees the request twice.
      yield* call(tryAgain);
      return;
    }
    if (outcome !== 'unreachable') {
      yield* call(endSession, actionFailure, isSignedInElsewhere);
      return;
    }
    status = ErrorCodes.CONNECTION_ERROR;
  }

  const callbacks = originalAction?.callbacks;
  const failure = { code: status, errorCaught, message };
  // The notice is a screen of the signed-in learner.
  const mayRaiseNotice = status === ErrorCodes.CONNECTION_ERROR && user && !skipNetworkError && !isOfflineMode;
  if (mayRaiseNotice && (yield* call(isNoticeDue))) {
    yield* put(setNetworkError(true));
    if (!repeat) {
      yield* tellSlices(actionFailure);
      if (!callbacks) return;
      const isBack = yield* call(outlastNotice);
      // The notice told of the connection, but not of what it has cost.
      if (isBack && callbacks.onReconnect) yield* report(callbacks.onReconnect, undefined);
      else yield* report(callbacks.onError, failure);
      return;
    }
    // For the slices, what is going to be repeated is still under way.
    if (yield* call(outlastNotice)) {
      yield* call(repeat);
      return;
    }
  }

  yield* tellSlices(actionFailure);
  yield* report(callbacks?.onError, failure);
}
