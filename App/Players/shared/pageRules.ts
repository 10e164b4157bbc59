import { hasUrlScheme, isSecureUrl } from 'App/Utils/Urls/UrlHelpers';
import { CLICK_TARGET_BLANK_EVENT, CLICK_WINDOW_OPEN_WITH_BLANK_TARGET } from 'App/Utils/Urls/WebViewScripts';

export interface CdnCookies {
  /** By name. */
  cookies: Record<string, string>;
  /** Whose pages may see them. */
  hosts: readonly string[];
}

const getOrigins = ({ hosts }: CdnCookies) =>
  hosts.flatMap((host) => [`https://${host}`, `http://${host}`]).filter(isSecureUrl);

export const mayReceiveCookies = (url: string, cdn: CdnCookies): boolean =>
  URL.canParse(url) && getOrigins(cdn).includes(new URL(url).origin);

/** The script tests the page's address itself, since iOS runs it before every page. */
export const getCookieScript = (cdn: CdnCookies): string => {
  const cookies = Object.entries(cdn.cookies).map(([name, value]) => `${name}=${value};path=/`);
  return `(function () {
  if (${JSON.stringify(getOrigins(cdn))}.indexOf(location.origin) < 0) return;
  ${JSON.stringify(cookies)}.forEach(function (cookie) { document.cookie = cookie; });
})();`;
};

/** The address that a page's message wants in a window of its own; pages send all kinds of other things too. */
export const readNewWindowLink = (text: string): string | undefined => {
  try {
    const { type, payload } = JSON.parse(text) as { type?: unknown; payload: { url?: unknown; location?: unknown } };
    const { url, location } = payload;
    if (!url || typeof url !== 'string') return undefined;
    if (type === CLICK_TARGET_BLANK_EVENT) return url;
    if (type !== CLICK_WINDOW_OPEN_WITH_BLANK_TARGET || !location || typeof location !== 'string') return undefined;
    return hasUrlScheme(url) ? url : new URL(url, location).href;
  } catch {
    return undefined;
  }
};
