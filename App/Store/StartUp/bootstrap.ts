import { all, call, put, select, type SagaGenerator } from 'typed-redux-saga';

import * as BootstrapApi from 'App/Api/BootstrapApi';
import type { Bootstrap } from 'App/Mappers/Bootstrap/records';
import * as DbSelect from 'App/Offline/Database/DbSelect';
import { keepFlag } from 'App/Platform/shared/keepFlag';
import { keepKnown } from 'App/Utils/Basics/keepKnown';
import { SSO_PROVIDER_AUTH_0 } from 'App/Utils/Constants/accounts';
import { SHOW_CHANGED_DOMAIN_TOAST } from 'App/Utils/Constants/storageKeys';
import { OnBoardingError } from 'App/Utils/Errors/OnBoardingError';
import { removeUrlScheme } from 'App/Utils/Urls/UrlHelpers';

import { updateBootstrap, updateFeatureToggles } from '../AppConfig/actions';
import { AppConfigReducerSelectors } from '../AppConfig/selectors';
import { clearCdnData } from '../Cdn/actions';
import { SessionReducerSelectors } from '../Session/selectors';
import { getCustomSettings } from './customSettings';
import { initApplicationSaga, type PlatformSetup } from './initApplication';
import { requestTranslationsInTime } from './translations';

/** Drops the path of an address when the platform has no space of that name. The login screen tells the learner. */
const verifySubDomain = ({ multiDomainId }: Bootstrap, url: string): string => {
  const [, ...path] = removeUrlScheme(url).split('/');
  const isUnknownSpace = path.length > 0 && !multiDomainId;
  keepFlag(SHOW_CHANGED_DOMAIN_TOAST, isUnknownSpace && path[0] !== '');
  return isUnknownSpace ? url.slice(0, url.lastIndexOf('/')) : url;
};

function* getSsoProviders(domain: string, { ssoProviders }: Bootstrap): SagaGenerator<Bootstrap['ssoProviders']> {
  if (!ssoProviders.some(({ id }) => id === SSO_PROVIDER_AUTH_0)) return ssoProviders;
  const auth0Settings = yield* call(BootstrapApi.auth0Settings, { baseUrl: domain });
  return ssoProviders.map((provider) =>
    provider.id === SSO_PROVIDER_AUTH_0 ? { ...provider, auth0Settings } : provider,
  );
}

function* getBootstrapOnline(url: string): SagaGenerator<PlatformSetup> {
  const { bootstrap: answer, featureToggles } = yield* call(BootstrapApi.getBootstrap, { baseUrl: url });
  const domain = verifySubDomain(answer, url);
  // Side by side: on a slow connection each answer takes its time.
  const { ssoProviders, customSettings, translations } = yield* all({
    ssoProviders: call(getSsoProviders, domain, answer),
    customSettings: call(getCustomSettings, domain, answer),
    translations: call(requestTranslationsInTime, domain),
  });
  return {
    domain,
    featureToggles,
    translations,
    bootstrap: { ...answer, ssoProviders, settings: { ...answer.settings, customSettings } },
  };
}

/** The copy that the last sign-in on this platform left on the device. */
function* getBootstrapOffline(url: string): SagaGenerator<PlatformSetup> {
  const stored = yield* call(DbSelect.getLmsByAliasDomain, url);
  if (stored) {
    return {
      domain: url,
      bootstrap: stored.bootstrap,
      featureToggles: Object.fromEntries(stored.featureToggles.map((toggle) => [toggle, 'true'])),
    };
  }
  // Not every sign-in leaves one; whoever is still signed in goes on with what the store holds.
  const { aliasDomain, bootstrap: known, featureToggles } = yield* select(AppConfigReducerSelectors.getSlice);
  const isUserLoggedIn = yield* select(SessionReducerSelectors.isUserLoggedIn);
  if (!isUserLoggedIn || aliasDomain !== url || !known)
    throw new OnBoardingError({ type: 'MISSING_BOOSTRAP_BY_DOMAIN_OFFLINE_MODE' });
  return { domain: url, bootstrap: known, featureToggles };
}

/** What a platform says of itself. Changes nothing in the store. */
export function* getBootstrapSaga(url: string): SagaGenerator<PlatformSetup> {
  const isOfflineMode = yield* select(AppConfigReducerSelectors.isOfflineMode);
  return yield* isOfflineMode ? getBootstrapOffline(url) : getBootstrapOnline(url);
}

/** Puts a platform's settings into the store; `initApplicationSaga` has to come first. */
export function* storePlatform(platform: PlatformSetup): SagaGenerator<void> {
  const previousDomain = yield* select(AppConfigReducerSelectors.getClaimedDomain);
  const known = yield* select(AppConfigReducerSelectors.getSlice);
  yield* put(updateBootstrap(keepKnown(known.bootstrap, platform.bootstrap)));
  yield* put(updateFeatureToggles(keepKnown(known.featureToggles, platform.featureToggles)));
  // The content servers of another platform take other parameters.
  if (platform.bootstrap.originalDomain !== previousDomain) yield* put(clearCdnData());
}

/** Makes the platform at this address the current one: settings, colours, texts. Nothing happens without an address. */
export function* bootstrap(url: string): SagaGenerator<void> {
  if (!url) return;
  const platform = yield* call(getBootstrapSaga, url);
  yield* call(initApplicationSaga, platform);
  yield* call(storePlatform, platform);
}
