import { call, put, take, type SagaGenerator } from 'typed-redux-saga';

import * as LoginApi from 'App/Api/LoginApi';
import { t } from 'App/I18n/i18n';
import { Screen } from 'App/Navigation/Screens';
import { StartupNavigatorHelper } from 'App/Navigation/StartupNavigatorHelper';
import { SystemAlert } from 'App/Platform/SystemAlert';

import { getSensitiveInfo, safeGetBootstrap, safeGetUser } from '../core/sessionHelpers';
import { CHANGE_MULTI_DOMAIN_SUCCESS, logout, LOGOUT_REQUEST, saveMultiDomainsInfo } from './actions';

const MAIN_DOMAIN_ID = '0';

/**
 * Opens the list of spaces that the learner may enter; answers whether it opened. Without the list nobody could go on,
 * so the learner is signed out.
 */
function* goToMultiDomainSelector(): SagaGenerator<boolean> {
  try {
    const session = yield* getSensitiveInfo();
    const { aliasDomain } = session;
    const { originalDomain } = yield* safeGetBootstrap();
    const { availableMultiDomainsIds } = yield* safeGetUser();
    const spaces = yield* call(LoginApi.getMultiDomainByUser, session, { clientIds: availableMultiDomainsIds });
    yield* put(
      saveMultiDomainsInfo([{ id: MAIN_DOMAIN_ID, name: originalDomain, domainUrl: originalDomain }, ...spaces]),
    );
    StartupNavigatorHelper.getInstance().navigateTo({ name: Screen.MULTI_DOMAIN_SELECTOR, params: { aliasDomain } });
    return true;
  } catch {
    yield* put(logout());
    SystemAlert.show({
      title: t('standard.Error!'),
      message: t('mobile.OPS_ERROR_OCCURED_PLEASE_TRY_AGAIN'),
      buttons: [{ text: t('standard.OK') }],
    });
    return false;
  }
}

/** Lets the learner choose another space. False when the learner signed out instead: nothing of the sign-in may follow then. */
export function* performChangeMultiDomain(): SagaGenerator<boolean> {
  StartupNavigatorHelper.getInstance().stopLottieAnimation();
  if (!(yield* goToMultiDomainSelector())) return false;
  const { type } = yield* take([CHANGE_MULTI_DOMAIN_SUCCESS, LOGOUT_REQUEST]);
  return type === CHANGE_MULTI_DOMAIN_SUCCESS;
}
