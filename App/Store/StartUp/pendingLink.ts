import { call, put, select, type SagaGenerator } from 'typed-redux-saga';

import { t } from 'App/I18n/i18n';
import type { DeepLinkData } from 'App/Navigation/DeepLinkData';
import { Screen } from 'App/Navigation/Screens';
import { StartupNavigatorHelper } from 'App/Navigation/StartupNavigatorHelper';
import { SystemAlert } from 'App/Platform/SystemAlert';

import { endDeepLinkProcess, setRootScreen } from '../AppConfig/actions';
import { AppConfigReducerSelectors } from '../AppConfig/selectors';
import { waitForScreen } from '../core/waitForScreen';
import { navigateToFinalDestination, type PageDestination } from '../DeepLink/destinations';
import { updateIsLoggedInFlag } from '../Session/actions';

/** The root stack shows the home page as soon as the session counts as open. */
export function* goToHomePage(): SagaGenerator<void> {
  yield* put(updateIsLoggedInFlag(true));
}

/**
 * Makes a page the only one of the signed-in learner's stack, with whatever belongs on top of it. A stack that has just been
 * mounted shows the home page already, and loading it twice would only cost time.
 */
export function* openPage(
  { selectedPage, props, isHomePage, subNavigationAction }: PageDestination,
  isStackNew = false,
): SagaGenerator<void> {
  const navigator = StartupNavigatorHelper.getInstance();
  yield* call(waitForScreen, Screen.PAGE_SCREEN);
  const openedPage = yield* select(AppConfigReducerSelectors.getSelectedPage);
  if (!isStackNew || !isHomePage || selectedPage !== openedPage) {
    yield* put(setRootScreen(Screen.PAGE_SCREEN, selectedPage));
    navigator.navigateTo({ name: Screen.PAGE_SCREEN, params: props });
  }
  if (subNavigationAction) navigator.dispatch(subNavigationAction);
}

export const showNotAvailable = (): void =>
  SystemAlert.show({ title: t('mobile.Page not available'), buttons: [{ text: t('standard.OK') }] });

/** Opens what the learner asked for with a link before the sign-in or the start. */
export function* handlerDeepLink(link: DeepLinkData): SagaGenerator<void> {
  const destination = yield* call(navigateToFinalDestination, link);
  yield* call(goToHomePage);
  if (destination) yield* call(openPage, destination, true);
  else showNotAvailable();
  yield* put(endDeepLinkProcess());
}
