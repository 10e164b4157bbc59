import {
  buildUrlWithProtocol,
  fromHttpToHttps,
  getHost,
  isSecureUrl,
  removeTrailingSlashes,
  removeUrlScheme,
} from './UrlHelpers';

/** Parsers let more through, and differ on where such a request would go. */
const PLAIN_HOST = /^(?:[\w.-]+|\[[\da-f:]+\])(?::\d+)?$/i;

/**
 * The address of a platform that a stranger named, in the one form that is asked about, shown and contacted. Nothing for
 * a text that could show one host and reach another.
 */
export const parsePlatformAddress = (text: string): string | undefined => {
  const address = fromHttpToHttps(buildUrlWithProtocol(text.trim()));
  if (!isSecureUrl(address) || /[@?#]/.test(address) || !PLAIN_HOST.test(getHost(address))) return undefined;
  const { protocol, host, pathname } = new URL(address);
  return `${protocol}//${host.toLowerCase()}${removeTrailingSlashes(pathname)}`;
};

/**
 * The name under which the device keeps a platform's secrets and records. Any server can claim any domain as its own, so
 * the claim counts alone only on that very host; elsewhere it is "learn.acme.example@acme.example", and what was
 * stored through one host is out of every other's reach. `getHost` reads the claimed host from both forms.
 */
export const bindToHost = (claimedDomain: string, address: string): string => {
  const host = getHost(address);
  const claimed = removeUrlScheme(claimedDomain);
  return claimed.toLowerCase() === host ? claimedDomain : `${host}@${claimed}`;
};
