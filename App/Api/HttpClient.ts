import { AxiosError, create as createClient, isAxiosError, type AxiosInstance } from 'axios';

import { i18n } from 'App/I18n/i18n';
import { KeyValueStorage } from 'App/Platform/KeyValueStorage';
import { asciiToBase64 } from 'App/Utils/Basics/TextHelpers';
import { CN, ERROR_FIREBASE_DISABLED } from 'App/Utils/Constants/platform';
import { COUNTRY_CODE } from 'App/Utils/Constants/storageKeys';
import { getStartUpServiceHost } from 'App/Utils/Edition/ConfigurationServiceHost';
import { RefusedError } from 'App/Utils/Errors/ErrorHelpers';
import { getHost, updateParam } from 'App/Utils/Urls/UrlHelpers';

import { createAdapter } from './answersAhead';

const TIMEOUT_MS = 60_000;

/** The first argument of a call that needs nobody signed in. */
export interface Host {
  baseUrl: string;
}

/** The first argument of a call for the signed-in learner; `platformTask` hands it over. */
export interface Session extends Host {
  accessToken: string;
  userId: string;
}

interface HttpClientOptions extends Host {
  accessToken?: string | undefined;
  /** Basic authorisation; wins over `accessToken`. */
  auth?: { username: string; password: string };
}

interface PlatformDomains {
  aliasDomain?: string | null | undefined;
  originalDomain?: string | null | undefined;
}

let readPlatformDomains: () => PlatformDomains = () => ({});

/** The store hands its domains over at start-up, so that this module need not know the store. */
export const setPlatformDomainsReader = (read: () => PlatformDomains): void => {
  readPlatformDomains = read;
};

/** A request to an absolute URL may leave for anywhere; the learner's token must not go along. */
const mayCarryAuthorization = (requestUrl: string, baseUrl: string): boolean => {
  const { aliasDomain, originalDomain } = readPlatformDomains();
  const host = getHost(requestUrl);
  return host !== '' && [baseUrl, aliasDomain, originalDomain].some((domain) => getHost(domain ?? '') === host);
};

/** Whether this request would reach the configuration service from mainland China, which must not happen. */
const isUserInChina = (baseUrl: string): boolean => {
  const host = getStartUpServiceHost();
  return host !== '' && baseUrl.includes(host) && KeyValueStorage.getItem(COUNTRY_CODE) === CN;
};

const toAuthorization = ({ accessToken, auth }: HttpClientOptions): string | undefined => {
  if (auth) return `Basic ${asciiToBase64(`${auth.username}:${auth.password}`)}`;
  // A session without a token says so: the refusal ends it, as that of an old token does.
  return accessToken && `Bearer ${accessToken}`;
};

/** It may begin with a comment or a script. The platform answers in JSON. */
const isPage = (data: unknown) => typeof data === 'string' && /^\s*</.test(data);

/** A client for one request, or for one short sequence of requests; not to be kept. */
export const getHttpClient = (options: HttpClientOptions, cache = true): AxiosInstance => {
  const baseUrl = options.baseUrl.replace(/[|<">{}]/g, '');
  const authorization = toAuthorization(options);
  const client = createClient({
    baseURL: baseUrl,
    timeout: TIMEOUT_MS,
    adapter: createAdapter(),
    // Nothing here needs a cookie, and each request would first wait for the browser to look one up.
    xsrfCookieName: '',
    headers: {
      ...(cache ? {} : { 'Cache-Control': 'no-cache' }),
      ...(authorization === undefined ? {} : { Authorization: authorization }),
    },
  });

  client.interceptors.request.use((request) => {
    if (isUserInChina(baseUrl)) throw new RefusedError(undefined, ERROR_FIREBASE_DISABLED);
    if (!mayCarryAuthorization(client.getUri(request), baseUrl)) request.headers.delete('Authorization');
    request.url = updateParam({ url: request.url ?? '', key: 'lang', value: i18n.languageTagForAPI() });
    return request;
  });
  client.interceptors.response.use((response) => {
    // Of a company's proxy, a hotel's network or the platform's maintenance: as without a connection, nobody has heard the request.
    if (isPage(response.data))
      throw new AxiosError('A page came in place of an answer', 'ERR_NETWORK', response.config, response.request);
    return response;
  });
  return client;
};

/**
 * An id as one segment of a request path. Ids come from links and content too, and a crafted one
 * must not lead a request with the learner's token somewhere else.
 */
export const toPathSegment = (id: string | number): string => {
  const text = String(id);
  if (text === '.' || text === '..') throw new Error(`Not an id: "${text}"`);
  return encodeURIComponent(text).replace(/%(?:24|26|2B|2C|3A|3B|3D|40)/g, decodeURIComponent);
};

export const BAD_REQUEST = 400;
const NOT_FOUND = 404;

const accepting = (refusal: number) => ({
  validateStatus: (status: number) => (status >= 200 && status < 300) || status === refusal,
});

/** For a request whose refusal with status 400 is an answer to read, and no failure. */
export const withRefusal = accepting(BAD_REQUEST);

/** For a deletion: what isn't there may have gone with an earlier request, whose answer was lost. */
export const orGone = accepting(NOT_FOUND);

/** Whether a request failed, and not the client's own work on its answer. */
export const isRequestFailure = (error: unknown): boolean => isAxiosError(error);
