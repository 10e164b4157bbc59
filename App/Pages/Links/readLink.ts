import { isMailOrCall, toHarmlessUrl, withoutHiddenCharacters } from 'App/Utils/Urls/foreignLinks';
import { MICRO_SERVICE_REGEX } from 'App/Utils/Urls/Regexes';
import { buildUrlWithProtocol, getUrlPath, isOnPlatformHost } from 'App/Utils/Urls/UrlHelpers';

type LinkTarget =
  | { type: 'nowhere' }
  /** A mail or a call. */
  | { type: 'app'; url: string }
  | { type: 'outside'; url: string }
  /** A path of the learner's platform. Only links that name the platform have an address that a browser could open. */
  | { type: 'platform'; path: string; url?: string };

const nowhere: LinkTarget = { type: 'nowhere' };

/** The path on the platform itself; a platform can be one of several spaces on a host. */
const getPlatformPath = (url: string, aliasDomain: string): string => {
  const path = getUrlPath(url);
  const space = getUrlPath(aliasDomain).split('/')[1];
  if (!space) return path;
  return path.split(/[/?#]/)[1] === space ? path.slice(space.length + 1) : '';
};

/** Sorts a link, written by anybody who may write on the platform, by where it leads. */
export const readLink = (text: string, aliasDomain: string): LinkTarget => {
  const link = withoutHiddenCharacters(text);
  if (MICRO_SERVICE_REGEX.test(link)) return { type: 'platform', path: link.startsWith('/') ? link : `/${link}` };
  const url = toHarmlessUrl(link);
  if (!url) return nowhere;
  if (isMailOrCall(url)) return { type: 'app', url };

  if (!isOnPlatformHost(url, aliasDomain)) return { type: 'outside', url };
  const path = getPlatformPath(url, buildUrlWithProtocol(aliasDomain));
  return { type: 'platform', path: MICRO_SERVICE_REGEX.test(path) ? path : '', url };
};
