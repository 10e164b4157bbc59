import { call, select, type SagaGenerator, take } from 'typed-redux-saga';

import { askAhead } from 'App/Api/answersAhead';
import * as BootstrapApi from 'App/Api/BootstrapApi';
import type { Session } from 'App/Api/HttpClient';
import * as LoginApi from 'App/Api/LoginApi';
import * as PolicyApi from 'App/Api/PolicyApi';
import * as TranslationsApi from 'App/Api/TranslationsApi';
import type { User } from 'App/Mappers/Session/records';
import { CrashReports } from 'App/Platform/CrashReports';
import { SSO_PROVIDER_AUTH_0 } from 'App/Utils/Constants/accounts';

import { AppConfigReducerSelectors } from './AppConfig/selectors';
import { storeAction } from './core/action';
import { getSensitiveInfo, safeGetUser } from './core/sessionHelpers';
import { START_TASKS } from './openingActions';
import { collectActions, runTaskTable } from './rootTask';
import { rootTaskTable } from './rootTaskTable';
import { SessionReducerSelectors } from './Session/selectors';
import { requestCustomSettings } from './StartUp/customSettings';

const askForLearner = (session: Session, user: User, language: string) => [
  () => LoginApi.getUserSession(session, { defaultPlatformLanguage: language }),
  () => PolicyApi.checkPolicy(session, { multiDomainId: user.multiDomainId, language }),
];

/**
 * A later start asks the platform one thing after the other, as an answer may change the next question. It hardly ever does,
 * so here all questions of the last start go out side by side.
 */
function* askForStart(): SagaGenerator<void> {
  const { aliasDomain: baseUrl, bootstrap, offlineMode } = yield* select(AppConfigReducerSelectors.getSlice);
  if (!baseUrl || !bootstrap || offlineMode) return;
  const language = yield* select(AppConfigReducerSelectors.getDefaultPlatformLanguage);
  const isUserLoggedIn = yield* select(SessionReducerSelectors.isUserLoggedIn);
  const isHosted = bootstrap.ssoProviders.some(({ id }) => id === SSO_PROVIDER_AUTH_0);
  askAhead([
    () => BootstrapApi.getBootstrap({ baseUrl }),
    ...(isUserLoggedIn ? askForLearner(yield* getSensitiveInfo(), yield* safeGetUser(), language) : []),
    () => TranslationsApi.getTranslations({ baseUrl }),
    () => requestCustomSettings(baseUrl, bootstrap.originalDomain),
    ...(isHosted ? [() => BootstrapApi.auth0Settings({ baseUrl })] : []),
  ]);
}

export const startTasks = () => storeAction(START_TASKS);

/** Runs all tasks from `startTasks` on, which comes after the first screen. What that one has asked for is done then. */
export function* startSaga(): SagaGenerator<void> {
  const actions = yield* collectActions();
  yield* take(START_TASKS);
  try {
    // Before the tasks are loaded: the platform answers meanwhile.
    yield* call(askForStart);
  } catch (error) {
    CrashReports.recordError(error);
  }
  yield* call(runTaskTable, rootTaskTable, actions);
}
