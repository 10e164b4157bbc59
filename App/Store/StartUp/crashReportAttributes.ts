import { select, type SagaGenerator } from 'typed-redux-saga';

import { i18n } from 'App/I18n/i18n';
import { BuildSettings } from 'App/Platform/BuildSettings';
import { CrashReports } from 'App/Platform/CrashReports';

import { safeGetBootstrap, safeGetDomains } from '../core/sessionHelpers';
import { SessionReducerSelectors } from '../Session/selectors';

/** Says in crash reports on which platform they happened, and to what kind of learner. */
export function* setFirebaseCrashlytics(): SagaGenerator<void> {
  const user = yield* select(SessionReducerSelectors.getLoggedUser);
  if (!user || BuildSettings.DISABLE_FIREBASE || !CrashReports.isAvailable()) return;
  const { aliasDomain } = yield* safeGetDomains();
  const { originalDomain } = yield* safeGetBootstrap();
  CrashReports.setAttributes({
    platform_url: aliasDomain,
    original_domain: originalDomain,
    device_language: i18n.languageTagForAPI(),
    user_level: user.userLevel,
  });
}
