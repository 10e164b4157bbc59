import { channel } from 'redux-saga';
import { call, put, race, select, take, type SagaGenerator } from 'typed-redux-saga';

import { Screen } from 'App/Navigation/Screens';
import { StartupNavigatorHelper } from 'App/Navigation/StartupNavigatorHelper';

import { AppConfigReducerSelectors } from '../AppConfig/selectors';
import { logout, LOGOUT_FAILURE } from '../Session/actions';
import { SessionReducerSelectors } from '../Session/selectors';
import { waitForScreen } from '../waitForScreen';

/** Ends the session on this device and waits until the logout has moved the learner, so that its screen comes first. */
function* endSession(): SagaGenerator<void> {
  const ended = channel<true>();
  yield* put(logout({ avoidLogoutApi: true }, { onSuccess: () => ended.put(true) }));
  const { hasFailed } = yield* race({ hasEnded: take(ended), hasFailed: take(LOGOUT_FAILURE) });
  if (!hasFailed) yield* call(waitForScreen, Screen.LOGIN);
}

/** A platform under maintenance, or closed to this device's address, lets nobody in. */
export function* checkAccessDeniedHelperSagas(): SagaGenerator<void> {
  if (!(yield* select(AppConfigReducerSelectors.isAppAccessDenied))) return;
  if (yield* select(SessionReducerSelectors.isUserLoggedIn)) yield* call(endSession);
  StartupNavigatorHelper.getInstance().navigateTo({ name: Screen.ACCESS_DENIED });
}
