import { call, select, type SagaGenerator } from 'typed-redux-saga';

import { Screen } from 'App/Navigation/Screens';
import { StartupNavigatorHelper } from 'App/Navigation/StartupNavigatorHelper';

import { AppConfigReducerSelectors } from '../AppConfig/selectors';
import { endSession } from '../Session/endSession';
import { SessionReducerSelectors } from '../Session/selectors';

/** A platform under maintenance, or closed to this device's address, lets nobody in. */
export function* checkAccessDeniedHelperSagas(): SagaGenerator<void> {
  if (!(yield* select(AppConfigReducerSelectors.isAppAccessDenied))) return;
  if (yield* select(SessionReducerSelectors.isUserLoggedIn)) yield* call(endSession, { avoidLogoutApi: true });
  StartupNavigatorHelper.getInstance().navigateTo({ name: Screen.ACCESS_DENIED });
}
