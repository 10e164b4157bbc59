import { call, fork, put, select, spawn, type SagaGenerator } from 'typed-redux-saga';

import * as SkillsApi from 'App/Api/SkillsApi';
import { BuildSettings } from 'App/Platform/BuildSettings';
import { CrashReports } from 'App/Platform/CrashReports';
import { KeyValueStorage } from 'App/Platform/KeyValueStorage';
import { PushMessages } from 'App/Platform/PushMessages';
import { RemoteConfig } from 'App/Platform/RemoteConfig';
import { keepFlag } from 'App/Platform/shared/keepFlag';
import {
  LOGIN_WITH_SSO_PROVIDER_TYPE,
  SHOW_MODAL_AFTER_LOGIN,
  SHOW_MODAL_AFTER_REMIND_ME,
  SHOW_MODAL_REMEMBER_ME,
  SHOW_PRODUCT_DEMO_MODAL,
  SKILL_MODAL_TYPE,
} from 'App/Utils/Constants/storageKeys';
import { AppEdition } from 'App/Utils/Edition/AppEdition';

import { AppConfigReducerSelectors } from '../AppConfig/selectors';
import { ChinaReducerSelectors } from '../China/selectors';
import type { ActionOf } from '../core/action';
import { getSensitiveInfo } from '../core/sessionHelpers';
import { setFirebaseCrashlytics } from '../StartUp/crashReportAttributes';
import { handlePostLoginFlow } from '../StartUp/postLoginFlow';
import { registerNotificationListener } from '../StartUp/pushListener';
import * as Actions from './actions';
import { performChangeMultiDomain } from './multiDomainSelector';
import { SessionReducerSelectors } from './selectors';
import { checkChangeMultiDomain, SsoProvider } from './signInSteps';

type LoginSuccess = ActionOf<
  | typeof Actions.externalLoginSuccess
  | typeof Actions.googleLoginSuccess
  | typeof Actions.ssoLoginSuccess
  | typeof Actions.loginSuccess
  | typeof Actions.loginOemSuccess
  | typeof Actions.auth0LoginSuccess
  | typeof Actions.ssoSamlLoginSuccess
  | typeof Actions.biometricLoginSuccess
>;

const showProductDemoModal = (): void => keepFlag(SHOW_PRODUCT_DEMO_MODAL, true);

function* getFcmTokenSaga(): SagaGenerator<void> {
  if (yield* select(ChinaReducerSelectors.isUserInChina)) return;
  try {
    // Asking for the token registers the device; the platform learns of it through the push service.
    if (yield* call(PushMessages.requestPermission)) yield* call(PushMessages.getToken);
  } catch (error) {
    CrashReports.recordError(error);
  }
}

function* handlerPushNotification(): SagaGenerator<void> {
  const isOfflineMode = yield* select(AppConfigReducerSelectors.isOfflineMode);
  if (!isOfflineMode && !BuildSettings.DISABLE_FIREBASE && AppEdition.isRebranded()) yield* getFcmTokenSaga();
}

function* isSkillsDialogDue(): SagaGenerator<boolean> {
  const toggles = yield* select(AppConfigReducerSelectors.getFeatureToggles);
  const isOfflineMode = yield* select(AppConfigReducerSelectors.isOfflineMode);
  const settings = yield* select(SessionReducerSelectors.getKestruneSettings);
  if (isOfflineMode || !settings?.shouldBeShownModal || !RemoteConfig.get('SKILLS_ENABLED', { toggles })) return false;
  const session = yield* getSensitiveInfo();
  return yield* call(() => SkillsApi.checkSkillActivation(session).catch(() => false));
}

function* showNewFeaturesModals(): SagaGenerator<void> {
  const mayShow = KeyValueStorage.getItem(SHOW_MODAL_AFTER_LOGIN);
  if (mayShow === null) keepFlag(SHOW_MODAL_AFTER_LOGIN, true);
  if (mayShow === null || mayShow === 'true') keepFlag(SHOW_MODAL_AFTER_REMIND_ME, true);
  if (yield* isSkillsDialogDue()) yield* put(Actions.addModalToShow(SKILL_MODAL_TYPE));
}

/** Offers to stay signed in, where the client can renew the session by itself. */
function* showRememberMeModal(): SagaGenerator<void> {
  const isDemoMode = yield* select(SessionReducerSelectors.isDemoMode);
  const isOffered = yield* select(AppConfigReducerSelectors.isRememberMeSettingsEnabled);
  const provider = KeyValueStorage.getItem(LOGIN_WITH_SSO_PROVIDER_TYPE);
  const canRenew = provider === null || provider === SsoProvider.GOOGLE;
  const isDue = !isDemoMode && isOffered && canRenew && !BuildSettings.AUTOMATION_ENABLED;
  // The last learner may have left without an answer.
  if (isDue || KeyValueStorage.getItem(SHOW_MODAL_REMEMBER_ME) !== null) keepFlag(SHOW_MODAL_REMEMBER_ME, isDue);
}

/** News and offers keep nobody from the home page. */
function* offer(step: () => SagaGenerator<void>): SagaGenerator<void> {
  try {
    yield* call(step);
  } catch (error) {
    CrashReports.recordError(error);
  }
}

/** What follows every sign-in, whatever its kind. */
export function* loginSuccessSagas(action: LoginSuccess): SagaGenerator<void> {
  yield* call(setFirebaseCrashlytics);
  yield* put(Actions.setInlineNotificationPasswordSentViaEmailVisible(false));
  if ((yield* checkChangeMultiDomain()) && !(yield* performChangeMultiDomain())) return;

  if (
    action.type === Actions.LOGIN_SUCCESS &&
    'performingDemoLogin' in action.payload &&
    action.payload.performingDemoLogin
  ) {
    showProductDemoModal();
  } else {
    yield* fork(handlerPushNotification);
    yield* spawn(registerNotificationListener);
    yield* offer(showNewFeaturesModals);
    yield* offer(showRememberMeModal);
  }
  yield* call(handlePostLoginFlow);
}
