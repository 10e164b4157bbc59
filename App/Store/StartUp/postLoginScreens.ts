import { call, put, select, type SagaGenerator } from 'typed-redux-saga';

import type { CheckPolicyResponse } from 'App/Mappers/Policy/records';
import { Screen } from 'App/Navigation/Screens';
import { type RouteRequest, StartupNavigatorHelper } from 'App/Navigation/StartupNavigatorHelper';

import { setRootScreen } from '../AppConfig/actions';
import { getSensitiveInfo, safeGetUser } from '../core/sessionHelpers';
import { checkPolicySuccess } from '../Policy/actions';
import { updateIsLoggedInFlag } from '../Session/actions';
import { SessionReducerSelectors } from '../Session/selectors';

const navigateTo = (request: RouteRequest) => StartupNavigatorHelper.getInstance().navigateTo(request);

/** The root stack shows the home page as soon as the session counts as open. */
export function* goToHomePage(): SagaGenerator<void> {
  yield* put(updateIsLoggedInFlag(true));
}

// The screens of the steps that a platform may demand after the sign-in, and which of them a learner has to take

export function* goToWelcomePage(): SagaGenerator<void> {
  if (!(yield* select(SessionReducerSelectors.isUserLoggedIn))) yield* put(setRootScreen(Screen.WELCOME));
  navigateTo({ name: Screen.WELCOME });
}

export const goToChangePasswordScreen = (): void => navigateTo({ name: Screen.POST_LOGIN_CHANGE_PASSWORD });

export function* goToPolicyScreen(checkPolicyResponse: CheckPolicyResponse): SagaGenerator<void> {
  const { policyResponse: policy } = checkPolicyResponse;
  if (!policy) return;
  yield* put(checkPolicySuccess(checkPolicyResponse));
  navigateTo({ name: Screen.POLICY, params: { policy, isMandatoryScreen: true } });
}

export const goToLottieAnimationPage = (): void =>
  navigateTo({ name: Screen.LOADER, params: { hasLottieAnimation: true } });

export function* hasToChangePassword(): SagaGenerator<boolean> {
  const { forceChange } = yield* safeGetUser();
  const { accessToken } = yield* call(getSensitiveInfo);
  return forceChange && accessToken !== '';
}

export const hasToConfirmPolicy = ({ needUpdate, policyResponse }: CheckPolicyResponse): boolean =>
  needUpdate && policyResponse !== undefined;

export function* hasToConfirmTerms(): SagaGenerator<boolean> {
  const { needUpdate, termsAndConditionsResponse } = (yield* safeGetUser()).needTermsAndConditionsAccept;
  return needUpdate && termsAndConditionsResponse !== undefined;
}
