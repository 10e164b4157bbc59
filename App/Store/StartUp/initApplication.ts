import { call, put, select, type SagaGenerator } from 'typed-redux-saga';

import type { Bootstrap } from 'App/Mappers/Bootstrap/records';
import { AuthBrowser } from 'App/Platform/AuthBrowser';
import { BuildSettings } from 'App/Platform/BuildSettings';
import { ImageCache } from 'App/Platform/ImageCache';
import { InstallAttribution } from 'App/Platform/InstallAttribution';
import { RemoteConfig } from 'App/Platform/RemoteConfig';
import { ColorsHelper } from 'App/Theme/ColorsHelper';
import { AppEdition } from 'App/Utils/Edition/AppEdition';
import { getHost } from 'App/Utils/Urls/UrlHelpers';
import { setOriginalDomain } from 'App/Utils/Usage/UsageTracker';

import { setAliasDomain } from '../AppConfig/actions';
import { AppConfigReducerSelectors } from '../AppConfig/selectors';
import { cancelLogin } from '../Session/actions';
import { getCountryCodeFromIp } from './countryCode';
import { initTranslations, mergeStoredTranslations } from './translations';

/** The pictures of the login screen are on their way while the rest is prepared; nothing waits for them. */
const preloadSignInPictures = ({ brandingElements: { signin } }: Bootstrap): void =>
  ImageCache.preload(
    [signin.logo.remote, signin.backgroundImage.remote].filter((address) => typeof address === 'string'),
  );

const startInstallAttribution = (): void => {
  const appKey = BuildSettings.ADJUST_CONFIG_KEY;
  if (AppEdition.isRebranded() && appKey) void InstallAttribution.start(appKey).catch(() => undefined);
};

function* initApplicationOnline(domain: string, bootstrap: Bootstrap): SagaGenerator<void> {
  preloadSignInPictures(bootstrap);
  ColorsHelper.build(bootstrap.brandingElements.colors);
  startInstallAttribution();
  yield* call(initTranslations, domain);
  if (AppEdition.isRebranded() && RemoteConfig.get('CHINESE_SUPPORT_ENABLED')) yield* call(getCountryCodeFromIp);
}

/** A sign-in belongs to the host at which it began: its next step would bring the token to the new one. */
function* endSignInElsewhere(domain: string): SagaGenerator<void> {
  const previous = yield* select(AppConfigReducerSelectors.getAliasDomain);
  if (!previous || getHost(previous) === getHost(domain)) return;
  yield* put(cancelLogin());
  AuthBrowser.close();
}

/** Gives the client the platform's colours, texts and address. The store holds the previous platform's settings until the caller replaces them. */
export function* initApplicationSaga({
  domain,
  bootstrap,
}: {
  domain: string;
  bootstrap: Bootstrap;
}): SagaGenerator<void> {
  if (yield* select(AppConfigReducerSelectors.isOfflineMode)) {
    ColorsHelper.build(bootstrap.brandingElements.colors);
    yield* call(mergeStoredTranslations, domain);
  } else {
    yield* call(initApplicationOnline, domain, bootstrap);
  }
  yield* endSignInElsewhere(domain);
  yield* put(setAliasDomain(domain));
  setOriginalDomain(bootstrap.originalDomain);
}
