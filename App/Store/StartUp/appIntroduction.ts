import { put, select, take, type SagaGenerator } from 'typed-redux-saga';

import { Screen } from 'App/Navigation/Screens';
import { StartupNavigatorHelper } from 'App/Navigation/StartupNavigatorHelper';
import { RemoteConfig } from 'App/Platform/RemoteConfig';

import { SET_APP_INTRO_SHOWN, setAppIntroShown } from '../AppConfig/actions';
import { AppConfigReducerSelectors } from '../AppConfig/selectors';
import { SessionReducerSelectors } from '../Session/selectors';

export function* isAppIntroductionDue(): SagaGenerator<boolean> {
  const isShown = yield* select(AppConfigReducerSelectors.isAppIntroShown);
  const isUserLoggedIn = yield* select(SessionReducerSelectors.isUserLoggedIn);
  return !isShown && !isUserLoggedIn && !RemoteConfig.get('READER_MODE_ENABLED');
}

export function* markAppIntroAsViewed(): SagaGenerator<void> {
  yield* put(setAppIntroShown());
}

/** Shows a newcomer what the app is for, once, and waits until the last page is left. */
export function* checkAppIntroHelperSagas(): SagaGenerator<void> {
  if (!(yield* isAppIntroductionDue())) return;
  const navigator = StartupNavigatorHelper.getInstance();
  navigator.stopLottieAnimation();
  navigator.navigateTo({ name: Screen.APP_INTRO });
  yield* take(SET_APP_INTRO_SHOWN);
}
