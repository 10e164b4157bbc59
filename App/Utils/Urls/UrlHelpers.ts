import { DeviceInfo } from 'App/Platform/DeviceInfo';

const PROTOCOL = /^[a-z][a-z\d+.-]*:\/\//i;
/** Schemes that stand without "//". */
const OPAQUE_SCHEME = /^(?:data|blob|mailto|tel):/i;
const LOOPBACK = /^(?:http:\/\/)?(?:localhost|127\.0\.0\.1|\[::1\])(?::\d+)?(?=[/?#]|$)/i;

// Schemes

export const hasUrlProtocol = (text: string): boolean => PROTOCOL.test(text);
export const hasUrlScheme = (url: string): boolean => PROTOCOL.test(url) || OPAQUE_SCHEME.test(url);

/** A platform on the developer's own machine, which has no certificate. Builds for the stores never speak to one. */
const isOwnMachine = (url: string): boolean => LOOPBACK.test(url) && (__DEV__ || DeviceInfo.system === 'web');

/** Whether passwords and tokens may travel to this address. */
export const isSecureUrl = (url: string): boolean =>
  /^https:\/\/[^/?#]/i.test(url) || (/^http:/i.test(url) && isOwnMachine(url));

export const fromHttpToHttps = (url: string): string =>
  isOwnMachine(url) ? url : url.replace(/^http:\/\//i, 'https://');

export const removeUrlScheme = (url: string): string => url.replace(/^https?:\/\//i, '');
export const removeUrlProtocol = (url: string): string => url.replace(PROTOCOL, '');
export const removeTrailingSlashes = (text: string): string => {
  let end = text.length;
  while (text[end - 1] === '/') end -= 1;
  return text.slice(0, end);
};

/** Completes a bare host and "//host..." to an https address, or to http on the developer's own machine. */
export const buildUrlWithProtocol = (url: string): string => {
  if (!url || hasUrlScheme(url)) return url;
  const address = url.replace(/^\/\//, '');
  return `${isOwnMachine(address) ? 'http' : 'https'}://${address}`;
};

/** The path of a file on the platform's server as an address. */
export const buildUrlWithDomain = (path: string, domain: string): string =>
  `${removeTrailingSlashes(fromHttpToHttps(buildUrlWithProtocol(domain)))}/${path.replace(/^\/+/, '')}`;

// Parts of an address

/** The host with its port, or nothing when the link names none. */
export const getProperDomain = (url: string): string | undefined => {
  const authority =
    /^(?:[a-z][a-z\d+.-]*:)?\/\/([^/?#\\]*)/i.exec(url)?.[1] ?? /^[^/?#\\\s]*\.[^/?#\\\s]*/.exec(url)?.[0];
  return authority?.slice(authority.lastIndexOf('@') + 1) || undefined;
};

/** The host that a request to this address reaches, for comparing; empty when it has none. */
export const getHost = (address: string): string => {
  try {
    return new URL(buildUrlWithProtocol(address)).host.toLowerCase();
  } catch {
    return '';
  }
};

/** Whether a request to this address reaches the platform's host, or a host within its domain. */
export const isOnPlatformHost = (address: string, platform: string): boolean => {
  const host = getHost(platform);
  return host !== '' && `.${getHost(address)}`.endsWith(`.${host}`);
};

/** Everything after the host, query included. */
export const getUrlPath = (url: string): string => {
  const afterHost = url.replace(/^(?:[a-z][a-z\d+.-]*:)?\/\//i, '').replace(/^[^/?#]*/, '');
  return afterHost.startsWith('/') ? afterHost : '';
};

const splitUrl = (url: string) => {
  const [, base = '', query = '', fragment = ''] = /^([^?#]*)(\?[^#]*)?(#.*)?$/s.exec(url) ?? [];
  return { base, parameters: query.slice(1).split('&').filter(Boolean), fragment };
};

const getName = (parameter: string): string => parameter.split('=', 1)[0] ?? '';
const getValue = (parameter: string): string => parameter.slice(getName(parameter).length + 1);

export const decodeText = (text: string): string => {
  try {
    return decodeURIComponent(text);
  } catch {
    return text;
  }
};

/** The decoded value of a query key, empty when there is none. */
export const getUrlParamValue = (url: string, key: string): string => {
  const parameter = splitUrl(url).parameters.find((candidate) => getName(candidate) === key);
  return parameter ? decodeText(getValue(parameter)) : '';
};

/** The parameter as it stands in the address, with its separator: "&player=mobile". */
export const getUrlParam = (url: string, name: string): string => {
  const parameters = splitUrl(url).parameters;
  const index = parameters.findIndex((parameter) => getName(parameter) === name);
  return index < 0 ? '' : `${index === 0 ? '?' : '&'}${parameters[index]}`;
};

interface ParamUpdate {
  url: string;
  key: string;
  value: string | number;
  encode?: boolean;
}

export const updateParam = ({ url, key, value, encode = false }: ParamUpdate): string => {
  const { base, parameters, fragment } = splitUrl(url);
  const updated = `${key}=${encode ? encodeURIComponent(value) : value}`;
  const index = parameters.findIndex((parameter) => getName(parameter) === key);
  if (index < 0) parameters.push(updated);
  else parameters[index] = updated;
  return `${base}?${parameters.join('&')}${fragment}`;
};

export const removeParam = (url: string, key: string): string => {
  const { base, parameters, fragment } = splitUrl(url);
  const kept = parameters.filter((parameter) => getName(parameter) !== key);
  return `${base}${kept.length ? '?' : ''}${kept.join('&')}${fragment}`;
};

/** The query as a record. Values stay encoded: signatures must go back into an address exactly as they came. */
export const getQueryStringFromUrl = (url: string): Record<string, string> =>
  Object.fromEntries(splitUrl(url).parameters.map((parameter) => [getName(parameter), getValue(parameter)]));

interface CdnAddress {
  uri: string;
  cdnQs: Record<string, string> | null | undefined;
  toggle: boolean;
}

/** Adds the learner's access parameters for the platform's files. */
export const getUriWithCdnQs = ({ uri, cdnQs, toggle }: CdnAddress): string => {
  if (!toggle || !uri) return uri;
  return Object.entries(cdnQs ?? {}).reduce((url, [key, value]) => updateParam({ url, key, value }), uri);
};

export const matchInArray = (text: string, patterns: readonly RegExp[]): boolean =>
  patterns.some((pattern) => text.search(pattern) >= 0);

// Documents of other services

/** Turns a link to a document into the form of it that reads best on this device. */
export const sanitizedGoogleDriveLink = (url: string): string => {
  if (!['docs.google.com', 'drive.google.com'].includes(getHost(url))) return url;
  if (DeviceInfo.isTablet)
    return ['/htmlembed', '/preview', '/mobilebasic'].reduce((link, part) => link.replace(part, ''), url);
  let link = url;
  if (!['/mobilebasic', '/preview', '/htmlembed', '/pub', '/embed?'].some((part) => url.includes(part))) {
    if (url.includes('/document')) link += '/mobilebasic';
    if (url.includes('/presentation')) link += '/preview';
    if (url.includes('/spreadsheets')) link += '/htmlembed';
  }
  return link.replace('/edit?usp=sharing', '');
};

// Platforms

/**
 * The platform addresses that a typed text may mean, likeliest first. `withShorterPaths` adds the address without its
 * last path segments, for links that were copied from a page of the platform.
 */
export const sanitizeDomain = (text: string, withShorterPaths: boolean): string[] => {
  const typed = removeTrailingSlashes(text.trim().replace(/[?#].*$/s, ''));
  if (!typed || /^[a-z]+:$/i.test(typed)) return [];
  const url = fromHttpToHttps(buildUrlWithProtocol(typed));
  // What stands before an "@" would be shown as the platform's name, and is not its host.
  if (!isSecureUrl(url) || /^[^/]*@/.test(removeUrlScheme(url))) return [];
  const [scheme = '', rest = ''] = url.split('://', 2);
  const segments = rest.split('/');
  const lengths = withShorterPaths ? [segments.length, 2, 1] : [segments.length];
  return [...new Set(lengths.map((length) => `${scheme}://${segments.slice(0, length).join('/')}`))];
};
