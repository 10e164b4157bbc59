import { buffers, eventChannel } from 'redux-saga';
import { call, put, spawn, take, type SagaGenerator } from 'typed-redux-saga';

import { AppLinks } from 'App/Platform/AppLinks';
import { CrashReports } from 'App/Platform/CrashReports';
import { SAML_LOGIN_URL_SCHEME, SSO_LOGIN_WITH_IN_APP_BROWSER, SSO_LOGOUT_URL_SCHEME } from 'App/Utils/AppConstants';
import { isAuthOpen } from 'App/Utils/InAppBrowserHelper';
import type { ModalDialogFunctions } from 'App/Utils/Overlays.types';

import { setAppIntroShown } from '../AppConfig/actions';
import { followLink } from '../DeepLink/followLink';

/** The addresses on which sign-in pages end belong to the task that opened the page. */
const isReturnFromSignIn = (link: string): boolean =>
  link.startsWith(SAML_LOGIN_URL_SCHEME) ||
  link.startsWith(SSO_LOGOUT_URL_SCHEME) ||
  (isAuthOpen() && link.startsWith(SSO_LOGIN_WITH_IN_APP_BROWSER));

/**
 * Follows the link that opened the app; `prepare` runs first when there is one. Answers whether the link has decided
 * where the learner is: nothing else of the start follows then.
 */
export function* followLaunchLink(
  modalDialogContext: ModalDialogFunctions,
  prepare?: () => SagaGenerator<void>,
): SagaGenerator<boolean> {
  const link = yield* call(AppLinks.getInitialLink);
  if (!link || isReturnFromSignIn(link)) return false;
  if (prepare) yield* call(prepare);
  const hasDecided = yield* call(followLink, link, modalDialogContext);
  // Who comes for something particular is not stopped by an introduction, now or later.
  if (hasDecided) yield* put(setAppIntroShown());
  return hasDecided;
}

const createLinkChannel = () =>
  eventChannel<string>(
    (emit) =>
      AppLinks.addListener((link) => {
        if (!isReturnFromSignIn(link)) emit(link);
      }),
    buffers.expanding(),
  );

function* followLinks(modalDialogContext: ModalDialogFunctions): SagaGenerator<void> {
  const links = createLinkChannel();
  while (true) {
    const link = yield* take(links);
    try {
      yield* call(followLink, link, modalDialogContext);
    } catch (error) {
      CrashReports.recordError(error);
    }
  }
}

let isListening = false;

/** Follows the links that arrive while the app runs, one after the other, as long as it runs. */
export function* registerDeepLinkListener(modalDialogContext: ModalDialogFunctions): SagaGenerator<void> {
  if (isListening) return;
  isListening = true;
  yield* spawn(followLinks, modalDialogContext);
}
