import { call, put, select, type SagaGenerator } from 'typed-redux-saga';

import type { FeatureToggles } from 'App/Mappers/Bootstrap/mappers';
import type { Bootstrap } from 'App/Mappers/Bootstrap/records';
import type { TranslationRow } from 'App/Mappers/Translations/mappers';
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
import { initTranslations } from './translations';

/** A platform as the client knows it after asking; `domain` is the address that it is reached by from now on. */
export interface PlatformSetup {
  domain: string;
  bootstrap: Bootstrap;
  featureToggles: FeatureToggles;
  /** Its own texts, when it has sent them. */
  translations?: TranslationRow[] | undefined;
}

/** The pictures of the login screen are on their way while the rest is prepared; nothing waits for them. */
const preloadSignInPictures = ({ brandingElements: { signin } }: Bootstrap): void =>
  ImageCache.preload(
    [signin.logo.remote, signin.backgroundImage.remote].filter((address) => typeof address === 'string'),
  );

const startInstallAttribution = (): void => {
  const appKey = BuildSettings.ADJUST_CONFIG_KEY;
  if (AppEdition.isRebranded() && appKey) void InstallAttribution.start(appKey).catch(() => undefined);
};

function* initApplicationOnline(bootstrap: Bootstrap): SagaGenerator<void> {
  preloadSignInPictures(bootstrap);
  startInstallAttribution();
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
export function* initApplicationSaga({ domain, bootstrap, translations }: PlatformSetup): SagaGenerator<void> {
  ColorsHelper.build(bootstrap.brandingElements.colors);
  yield* call(initTranslations, domain, translations);
  if (!(yield* select(AppConfigReducerSelectors.isOfflineMode))) yield* call(initApplicationOnline, bootstrap);
  yield* endSignInElsewhere(domain);
  yield* put(setAliasDomain(domain));
  setOriginalDomain(bootstrap.originalDomain);
}
