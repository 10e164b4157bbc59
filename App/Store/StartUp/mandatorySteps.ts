import { call, put, select, take, type SagaGenerator } from 'typed-redux-saga';

import * as PolicyApi from 'App/Api/PolicyApi';
import type { Bootstrap } from 'App/Mappers/Bootstrap/records';
import type { User } from 'App/Mappers/Session/records';
import type { FieldsStep } from 'App/Navigation/RouteInputs';
import { Screen } from 'App/Navigation/Screens';
import { type RouteRequest, StartupNavigatorHelper } from 'App/Navigation/StartupNavigatorHelper';
import { getErrorStatus, isClientError } from 'App/Utils/Errors/ErrorHelpers';
import { OnBoardingError } from 'App/Utils/Errors/OnBoardingError';

import { SET_MAINTENANCE_MODE, setRootScreen } from '../AppConfig/actions';
import { AppConfigReducerSelectors } from '../AppConfig/selectors';
import { getSensitiveInfo, safeGetBootstrap, safeGetUser } from '../core/sessionHelpers';
import { waitForScreen } from '../core/waitForScreen';
import * as SessionActions from '../Session/actions';
import { SessionReducerSelectors } from '../Session/selectors';

const getFieldsStep = (user: User, { settings }: Bootstrap): FieldsStep | undefined => {
  const areNamesMandatory = settings.registrationSettings.options.fistnameLastnameMandatory ?? false;
  const step = {
    firstnameMandatory: areNamesMandatory && !user.firstname,
    lastnameMandatory: areNamesMandatory && !user.lastname,
    fieldsMandatory: settings.requestMandatoryFieldsCompletion,
  };
  const isDue = step.firstnameMandatory || step.lastnameMandatory || (step.fieldsMandatory && user.hasUnfilledFields);
  return isDue ? step : undefined;
};

/** The screens of what the platform demands before the home page, in their order. Only the policy takes a request. */
export function* checkShouldPerformUserInteraction(): SagaGenerator<RouteRequest[]> {
  const session = yield* getSensitiveInfo();
  const user = yield* safeGetUser();
  const fields = getFieldsStep(user, yield* safeGetBootstrap());
  const language = yield* select(AppConfigReducerSelectors.getDefaultPlatformLanguage);
  const policy = yield* call(PolicyApi.checkPolicy, session, { multiDomainId: user.multiDomainId, language });
  const termsAndConditions = user.needTermsAndConditionsAccept?.termsAndConditionsResponse;

  const steps: RouteRequest[] = [];
  if (user.forceChange && session.accessToken) steps.push({ name: Screen.POST_LOGIN_CHANGE_PASSWORD });
  if (fields) steps.push({ name: Screen.ADDITIONAL_USER_FIELDS, params: fields });
  if (policy) steps.push({ name: Screen.POLICY, params: { policy, isMandatoryScreen: true } });
  if (termsAndConditions)
    steps.push({ name: Screen.TERMS_AND_CONDITIONS, params: { termsAndConditions, isMandatoryScreen: true } });
  return steps;
}

/**
 * For a way in that passes the post-login flow by. True also when the platform refuses to say: the flow deals with that. While
 * it is busy, broken or out of reach, the flow of the start asks on, and whoever is in already goes where she likes.
 */
export function* mayOweSteps(): SagaGenerator<boolean> {
  if (yield* select(SessionReducerSelectors.hasPassedSteps)) return false;
  try {
    if ((yield* call(checkShouldPerformUserInteraction)).length > 0) return true;
  } catch (error) {
    return isClientError(getErrorStatus(error));
  }
  yield* put(SessionActions.setPostLoginStepsPassed());
  return false;
}

/** Ends when the screen reports its step done. Throws when the learner gives up, or maintenance begins. */
function* waitAndHandlerUserInteraction(): SagaGenerator<void> {
  const { GO_TO_NEXT_STEP, ABORT_CURRENT_STEP } = SessionActions;
  while (true) {
    const { type } = yield* take([GO_TO_NEXT_STEP, ABORT_CURRENT_STEP, SET_MAINTENANCE_MODE]);
    if (type === GO_TO_NEXT_STEP) return;
    if (type === ABORT_CURRENT_STEP || (yield* select(AppConfigReducerSelectors.isMaintenanceModeEnabled)))
      throw new OnBoardingError({ type: 'ABORT_POST_LOGIN' });
  }
}

function* walkThrough(steps: readonly RouteRequest[]): SagaGenerator<void> {
  const navigator = StartupNavigatorHelper.getInstance();
  // The mark is saved, so a restart or a link finds the session closed too until the last step is taken.
  if (yield* select(SessionReducerSelectors.isUserLoggedIn)) yield* put(SessionActions.updateIsLoggedInFlag(false));
  yield* put(setRootScreen(Screen.WELCOME));
  yield* waitForScreen(Screen.LOGIN);
  navigator.navigateTo({ name: Screen.WELCOME });
  navigator.stopLottieAnimation();
  yield* put(SessionActions.setPostLoginCurrentSteps(0));
  yield* put(SessionActions.setPostLoginTotalSteps(steps.length));
  yield* waitAndHandlerUserInteraction();

  for (const step of steps) {
    navigator.navigateTo(step);
    yield* waitAndHandlerUserInteraction();
  }

  yield* put(SessionActions.setPostLoginTotalSteps(0));
  navigator.navigateTo({ name: Screen.LOADER });
  yield* waitAndHandlerUserInteraction();
}

/** A welcome, the steps, and a sign that all is done; nothing when there are none. Each screen reports by `useStep`. */
export function* performPostLoginUserInteraction(steps: readonly RouteRequest[]): SagaGenerator<void> {
  if (steps.length > 0) yield* walkThrough(steps);
  yield* put(SessionActions.setPostLoginStepsPassed());
}
