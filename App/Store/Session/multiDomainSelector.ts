import { call, put, take, type SagaGenerator } from 'typed-redux-saga';

import * as LoginApi from 'App/Api/LoginApi';
import { Screen } from 'App/Navigation/Screens';
import { StartupNavigatorHelper } from 'App/Navigation/StartupNavigatorHelper';

import { getSensitiveInfo, safeGetBootstrap, safeGetUser } from '../core/sessionHelpers';
import { askToTryAgain, getFailureTexts } from '../StartUp/startFailure';
import { CHANGE_MULTI_DOMAIN_SUCCESS, logout, LOGOUT_REQUEST, saveMultiDomainsInfo } from './actions';

const MAIN_DOMAIN_ID = '0';

/**
 * Opens the list of spaces that the learner may enter; answers whether it opened. Without the list nobody can go on, so
 * whoever doesn't try again is signed out.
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
  } catch (error) {
    if (yield* call(askToTryAgain, getFailureTexts(error))) return yield* goToMultiDomainSelector();
    yield* put(logout());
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
