import { FILE_TYPE_TO_DOWNLOAD } from 'App/Utils/Constants/content';

import { openExternalLink } from '../Device/SharingHelpers';
import { toHarmlessUrl } from './foreignLinks';
import { EMAIL_REGEX, MICRO_SERVICE_REGEX } from './Regexes';
import { getUrlPath, isOnPlatformHost, removeTrailingSlashes, removeUrlScheme } from './UrlHelpers';

interface PageRequest {
  request?: { url?: string } | null;
}

interface ExternalLinkRequest extends PageRequest {
  callback?: (fileUrl: string) => void;
}

const openOutside = (url: string): false => {
  void openExternalLink(url);
  return false;
};

const isOwnLink = (url: string) => /^mivora:/i.test(url);

/**
 * Opens the address for which a page wants a window of its own. No press of the learner's has to stand behind it, so it
 * may start no other app; the client's own links ask before they change the session or the platform.
 */
export const openNewWindow = (url: string): void => {
  const allowed = isOwnLink(url) ? url : toHarmlessUrl(url);
  if (allowed) openOutside(allowed);
};

/** Whether a web view may load the address itself; mails, calls, files and the app's own links go elsewhere. */
export const onOpenExternalLinkFromWebView = ({ request, callback }: ExternalLinkRequest): boolean => {
  const url = request?.url;
  if (!url) return true;
  const redirected = url.slice(url.indexOf('?') + 1);
  if (url.includes('/redir.html') && EMAIL_REGEX.test(redirected)) return openOutside(`mailto:${redirected}`);
  if (/^(?:mailto|tel):/i.test(url)) return openOutside(url);
  if (callback && FILE_TYPE_TO_DOWNLOAD.includes(url.slice(url.lastIndexOf('.') + 1))) {
    callback(url);
    return false;
  }
  return isOwnLink(url) ? openOutside(url) : true;
};

interface InternalLinkRequest extends PageRequest {
  aliasDomain: string;
  callback: (url: string) => void;
}

/** As above for pages that link to the platform: such links are handed to the app, which has a screen for them. */
export const onOpenInternalLinkFromWebView = ({ request, aliasDomain, callback }: InternalLinkRequest): boolean => {
  const url = request?.url;
  if (!url) return true;
  const page = removeTrailingSlashes(url.replace(/#[^/]*$/, ''));
  const platform = removeTrailingSlashes(aliasDomain);
  // The page itself stands at the platform's address, and so does a place within it.
  if (removeUrlScheme(page) === removeUrlScheme(platform)) return true;
  const isOnPlatform = isOnPlatformHost(url, platform) && getUrlPath(url).startsWith(getUrlPath(platform));
  if (!isOnPlatform && !MICRO_SERVICE_REGEX.test(url)) return true;
  callback(url);
  return false;
};
