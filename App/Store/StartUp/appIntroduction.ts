import { select, take, type SagaGenerator } from 'typed-redux-saga';

import { Screen } from 'App/Navigation/Screens';
import { StartupNavigatorHelper } from 'App/Navigation/StartupNavigatorHelper';
import { RemoteConfig } from 'App/Platform/RemoteConfig';

import { SET_APP_INTRO_SHOWN } from '../AppConfig/actions';
import { AppConfigReducerSelectors } from '../AppConfig/selectors';
import { SessionReducerSelectors } from '../Session/selectors';

/** Shows a newcomer what the app is for, once, and waits until the last page is left. */
export function* checkAppIntroHelperSagas(): SagaGenerator<void> {
  const isShown = yield* select(AppConfigReducerSelectors.isAppIntroShown);
  const isUserLoggedIn = yield* select(SessionReducerSelectors.isUserLoggedIn);
  if (isShown || isUserLoggedIn || RemoteConfig.get('READER_MODE_ENABLED')) return;
  const navigator = StartupNavigatorHelper.getInstance();
  navigator.stopLottieAnimation();
  // A first start begins there already.
  if (!navigator.isOnTop({ name: Screen.APP_INTRO })) navigator.navigateTo({ name: Screen.APP_INTRO });
  yield* take(SET_APP_INTRO_SHOWN);
}
