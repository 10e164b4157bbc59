import { CommonActions } from '@react-navigation/native';
import { call, put, type SagaGenerator } from 'typed-redux-saga';

import { Screen } from 'App/Navigation/Screens';
import { type RouteRequest, StartupNavigatorHelper } from 'App/Navigation/StartupNavigatorHelper';
import { AppEdition } from 'App/Utils/Edition/AppEdition';

import { setRootScreen } from '../AppConfig/actions';
import { waitForScreen } from '../core/waitForScreen';
import { ssoAutoRedirectEnabled } from '../Session/logout';
import { checkAccessDeniedHelperSagas } from '../StartUp/accessDenied';

/** Shows the last of these screens, with the way back over the others. */
function* openScreens(screens: readonly RouteRequest[]): SagaGenerator<void> {
  // An edition with its platform built in has no screen on which to name one.
  const platformEntry: readonly RouteRequest[] = AppEdition.isFixedDomainRebranded()
    ? []
    : [{ name: Screen.PRE_LOGIN, params: {} }];
  const all = [...platformEntry, ...screens];
  const routes = all.length > 0 ? all : [{ name: Screen.LOGIN, params: {} }];
  yield* put(setRootScreen(routes.at(-1)?.name ?? Screen.LOGIN));
  yield* call(waitForScreen, Screen.LOGIN);
  StartupNavigatorHelper.getInstance().dispatch(CommonActions.reset({ index: routes.length - 1, routes: [...routes] }));
}

export const openPlatformEntry = () => openScreens([]);

export const openConfirmEmail = (token: string) =>
  openScreens([
    { name: Screen.LOGIN, params: {} },
    { name: Screen.CONFIRM_EMAIL, params: { token } },
  ]);

/** Where the platform's own provider signs learners in, they start from the platform's name. */
export function* openSignIn(): SagaGenerator<void> {
  const startsFromPlatform = (yield* call(ssoAutoRedirectEnabled)) && !AppEdition.isFixedDomainRebranded();
  yield* openScreens(startsFromPlatform ? [] : [{ name: Screen.LOGIN, params: {} }]);
  yield* call(checkAccessDeniedHelperSagas);
}
