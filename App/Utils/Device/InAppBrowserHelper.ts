import { AppLinks } from 'App/Platform/AppLinks';
import { AuthBrowser } from 'App/Platform/AuthBrowser';
import { BuildSettings } from 'App/Platform/BuildSettings';
import { CancelledByUserError } from 'App/Platform/shared/PlatformErrors';

interface AuthPage {
  url: string;
  /** The page is done when it goes to this address of the app. */
  deeplink: string;
  callbackSuccess?: () => void;
  callbackFailure?: () => void;
}

const PUBLIC_VIEWER_URL = 'https://view.officeapps.live.com';

let openPages = 0;

/** Links of the app's own scheme that arrive meanwhile belong to the sign-in page. */
export const isAuthOpen = (): boolean => openPages > 0;

/** Shows a sign-in or sign-out page and answers the address it ended on. Fails when the learner closes it. */
export const openAuth = async ({ url, deeplink, callbackSuccess, callbackFailure }: AuthPage): Promise<string> => {
  let endedOn: string | null;
  openPages += 1;
  try {
    endedOn = await AuthBrowser.authenticate(url, deeplink);
  } catch (error) {
    callbackFailure?.();
    throw error;
  } finally {
    openPages -= 1;
  }
  if (!endedOn) throw new CancelledByUserError('Sign-in', 'Login Failure');
  callbackSuccess?.();
  return endedOn;
};

const show = (url: string, fallback: string) => AuthBrowser.open(url).catch(() => AppLinks.open(fallback));

/** Shows a page in the browser over the app, or else in the device's own. Fails when neither does it. */
export const open = (url: string): Promise<void> => show(url, url);

/** Shows an office document through the online viewer, or else hands the document itself to the system. */
export const openDocument = (url: string): Promise<void> =>
  show(`${BuildSettings.OFFICE_VIEWER_URL || PUBLIC_VIEWER_URL}/op/embed.aspx?src=${encodeURIComponent(url)}`, url);
