import { call, put, select, type SagaGenerator } from 'typed-redux-saga';

import { t } from 'App/I18n/i18n';
import { Screen } from 'App/Navigation/Screens';
import { StartupNavigatorHelper } from 'App/Navigation/StartupNavigatorHelper';
import { SystemAlert } from 'App/Platform/SystemAlert';
import { AppEdition } from 'App/Utils/Edition/AppEdition';
import { ErrorCodes } from 'App/Utils/Errors/ErrorCodes';
import { getErrorStatus, isClientError } from 'App/Utils/Errors/ErrorHelpers';

import { closeNetworkNotice, goOffline, resumeRequests, setStarting } from '../AppConfig/actions';
import { AppConfigReducerSelectors } from '../AppConfig/selectors';
import { outlastOutage } from '../core/lostConnection';
import { SessionReducerSelectors } from '../Session/selectors';

type WayOn = 'again' | 'offline' | 'close' | 'cancel';

const labels = {
  again: () => t('standard.Try again'),
  offline: () => t('mobile.Switch Offline'),
  close: () => t('standard.OK'),
  cancel: () => t('standard.Cancel'),
} satisfies Record<WayOn, () => string>;

type FailureTexts = Record<'title' | 'message', string>;

/** What a learner reads when the platform could not be asked. */
export const getFailureTexts = (error: unknown): FailureTexts =>
  getErrorStatus(error) === ErrorCodes.CONNECTION_ERROR
    ? { title: t('mobile.No internet connection'), message: t('mobile.VERIFY_YOUR_NETWORK_STATUS_AND_RETRY') }
    : { title: t('standard.Error!'), message: t('mobile.OPS_ERROR_OCCURED_PLEASE_TRY_AGAIN') };

const ask = (texts: FailureTexts, waysOn: readonly WayOn[]): Promise<WayOn> =>
  new Promise((resolve) => {
    SystemAlert.show({
      ...texts,
      buttons: waysOn.map((wayOn) => ({ text: labels[wayOn](), onPress: () => resolve(wayOn) })),
    });
  });

/** For a sign-in that fails half-way: nobody has to type everything anew. Answers whether to try again. */
export const askToTryAgain = async (texts: FailureTexts): Promise<boolean> =>
  (await ask(texts, ['again', 'cancel'])) === 'again';

/** What a learner can do apart from trying again. Closing the alert must not lead to a screen that can do nothing without the platform. */
function* getOtherWayOn(): SagaGenerator<WayOn | undefined> {
  if (yield* select(SessionReducerSelectors.isUserLoggedIn))
    return (yield* select(AppConfigReducerSelectors.mayGoOffline)) ? 'offline' : 'close';
  const isIntroductionOpen = StartupNavigatorHelper.getInstance().isOnTop({ name: Screen.APP_INTRO });
  // The login screen of a known platform leads to what is on the device.
  const isUnknown = (yield* select(AppConfigReducerSelectors.getBootstrap)) === undefined;
  return (AppEdition.isFixedDomainRebranded() && isUnknown) || isIntroductionOpen ? undefined : 'close';
}

/** Again, behind the loader, with all that has waited for the connection. */
function* coverAgain(): SagaGenerator<void> {
  yield* put(setStarting(true));
  StartupNavigatorHelper.getInstance().startLottieAnimation();
  yield* put(resumeRequests());
}

/** Tells that the start has failed, over the screen that it reached, and answers whether to start again. */
export function* askForAnotherStart(error: unknown, failures: number): SagaGenerator<boolean> {
  const isAtWork = !(yield* select(AppConfigReducerSelectors.getSlice)).isStarting;
  const status = getErrorStatus(error);
  // A platform that restarts fails in many ways, and she has the home page of her last visit.
  const mayRecover = !isClientError(status);
  if (isAtWork && mayRecover) return yield* call(outlastOutage, status, failures);

  const otherWayOn = yield* call(getOtherWayOn);
  const wayOn = yield* call(() => ask(getFailureTexts(error), otherWayOn ? ['again', otherWayOn] : ['again']));
  if (wayOn === 'again') {
    yield* call(coverAgain);
    return true;
  }
  if (wayOn === 'offline') yield* put(goOffline());
  yield* put(closeNetworkNotice());
  const isAtHome = wayOn === 'close' && (yield* select(SessionReducerSelectors.isUserLoggedIn));
  if (!isAtHome || !mayRecover) return false;
  // The steps and the link of this start are still to come. She knows of the failure, so no notice tells of it.
  yield* put(setStarting(false));
  return yield* call(outlastOutage, status, failures + 1);
}
