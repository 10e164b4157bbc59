import { call, select, type SagaGenerator } from 'typed-redux-saga';

import { RemoteConfig } from 'App/Platform/RemoteConfig';
import type { CdnAccess } from 'App/Utils/Urls/CdnAccess';
import { getHost } from 'App/Utils/Urls/UrlHelpers';

import { AppConfigReducerSelectors } from '../AppConfig/selectors';
import type { Domains, SensitiveInfo } from '../core/sessionHelpers';
import { SecureStorage } from '../Session/SecureStorage';

/** The address that last granted access. It holds the signature, so it stays out of the store. */
let creationUrl = '';

export const rememberCreationUrl = (url: string): void => {
  creationUrl = url;
};

/** The hosts that may see the signed parameters. */
export const getCdnHosts = ({ aliasDomain, originalDomain }: Domains): string[] =>
  [aliasDomain, originalDomain, creationUrl].map(getHost).filter(Boolean);

/** A step for tasks whose row says `needsCdn`, which has renewed the parameters by then. */
export function* getCdnAccess(session: SensitiveInfo): SagaGenerator<CdnAccess> {
  const toggles = yield* select(AppConfigReducerSelectors.getFeatureToggles);
  const toggle = RemoteConfig.get('CDN_COOKIES_ENABLED', { toggles });
  const cdnQs = yield* call(SecureStorage.getQueryStringCdn, { ...session, toggle });
  return { cdnQs: cdnQs ?? {}, toggle, hosts: getCdnHosts(session) };
}
