import { buffers, eventChannel } from 'redux-saga';
import { call, put, spawn, take, type SagaGenerator } from 'typed-redux-saga';

import { AppLinks } from 'App/Platform/AppLinks';
import {
  SAML_LOGIN_URL_SCHEME,
  SSO_LOGIN_WITH_IN_APP_BROWSER,
  SSO_LOGOUT_URL_SCHEME,
} from 'App/Utils/Constants/accounts';
import { isAuthOpen } from 'App/Utils/Device/InAppBrowserHelper';

import { setAppIntroShown } from '../AppConfig/actions';
import { followLink, openLink } from '../DeepLink/followLink';

const HOSTED_SIGN_IN_RETURN = /^[^:/]+\.auth0:/i;

/** The addresses on which sign-in pages end belong to the task that opened the page. */
const isReturnFromSignIn = (link: string): boolean =>
  link.startsWith(SAML_LOGIN_URL_SCHEME) ||
  link.startsWith(SSO_LOGOUT_URL_SCHEME) ||
  HOSTED_SIGN_IN_RETURN.test(link) ||
  (isAuthOpen() && link.startsWith(SSO_LOGIN_WITH_IN_APP_BROWSER));

const createLinkChannel = () =>
  eventChannel<string>(
    (emit) =>
      AppLinks.addListener((link) => {
        if (!isReturnFromSignIn(link)) emit(link);
      }),
    buffers.expanding(),
  );

let arrivingLinks: ReturnType<typeof createLinkChannel> | undefined;

/** Links that arrive during the start wait for its end. */
const getArrivingLinks = () => (arrivingLinks ??= createLinkChannel());

/** A link that leads nowhere in the app; the system names it as long as the app runs, and a start may run again. */
let declinedLink: string | undefined;

/**
 * Follows the link that opened the app; `prepare` runs first when there is one. Answers whether the link has decided
 * where the learner is: nothing else of the start follows then.
 */
export function* followLaunchLink(prepare?: () => SagaGenerator<void>): SagaGenerator<boolean> {
  getArrivingLinks();
  const link = yield* call(AppLinks.getInitialLink);
  if (!link || link === declinedLink || isReturnFromSignIn(link)) return false;
  if (prepare) yield* call(prepare);
  const hasDecided = yield* call(openLink, link);
  // Who comes for something particular is not stopped by an introduction, now or later.
  if (hasDecided) yield* put(setAppIntroShown());
  else declinedLink = link;
  return hasDecided;
}

function* followLinks(): SagaGenerator<void> {
  const links = getArrivingLinks();
  while (true) yield* spawn(followLink, yield* take(links));
}

let isListening = false;

/** Follows the links that arrive while the app runs, one after the other, as long as it runs. */
export function* registerDeepLinkListener(): SagaGenerator<void> {
  if (isListening) return;
  isListening = true;
  yield* spawn(followLinks);
}
