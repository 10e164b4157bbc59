import { buffers, channel } from 'redux-saga';
import { call, put, select, take, type SagaGenerator } from 'typed-redux-saga';

import { t } from 'App/I18n/i18n';
import type { DeepLinkData } from 'App/Navigation/DeepLinkData';
import { createDeepLinkData } from 'App/Navigation/DeepLinks';
import { Screen } from 'App/Navigation/Screens';
import { StartupNavigatorHelper } from 'App/Navigation/StartupNavigatorHelper';
import { leaveWork } from 'App/Navigation/unfinishedWork';
import { SystemAlert } from 'App/Platform/SystemAlert';
import * as InAppBrowserHelper from 'App/Utils/Device/InAppBrowserHelper';

import { startDeepLinkProcess } from '../AppConfig/actions';
import { AppConfigReducerSelectors } from '../AppConfig/selectors';
import { getFailureTexts } from '../StartUp/startFailure';
import { mayFollow } from './question';
import { manageDeepLinksSaga } from './sagas';
import { openPlatformEntry } from './signInScreens';

/** A link that leads somewhere in the client, after the learner's consent where it needs one. The browser takes any other. */
function* acceptLink(link: string): SagaGenerator<DeepLinkData | undefined> {
  const data = createDeepLinkData(link);
  if (!data) void InAppBrowserHelper.open(link).catch(() => undefined);
  return data && (yield* call(mayFollow, data)) ? data : undefined;
}

function* leadTo(data: DeepLinkData, isLaunch = false): SagaGenerator<boolean> {
  const navigator = StartupNavigatorHelper.getInstance();
  navigator.startLottieAnimation();
  yield* put(startDeepLinkProcess(data));
  try {
    return yield* call(manageDeepLinksSaga, isLaunch);
  } catch (error) {
    // A first start begins on the introduction, from which only the start itself leads on.
    if (navigator.isOnTop({ name: Screen.APP_INTRO })) yield* call(openPlatformEntry);
    throw error;
  }
}

/**
 * Follows the link that has started the client. Answers whether it has decided where the learner is: not when it was
 * declined, or belonged to the browser. A failed request comes through.
 */
export function* openLink(link: string): SagaGenerator<boolean> {
  const data = yield* call(acceptLink, link);
  return data !== undefined && (yield* call(leadTo, data, true));
}

/** Links come from the system and from push messages, and each moves the learner: whoever takes the entry has the turn. */
const turns = channel<true>(buffers.sliding(1));
turns.put(true);

/**
 * The same for a link that arrives while the client runs: behind the loader, one at a time, with a message when it fails. A
 * learner in a running test decides first whether to leave it, and is asked only for a link that leads away.
 */
export function* followLink(link: string): SagaGenerator<void> {
  const data = yield* call(acceptLink, link);
  if (!data) return;
  const isBeingLed = (yield* select(AppConfigReducerSelectors.getDeepLinkData)) !== undefined;
  const left = leaveWork({ isBeingLed });
  if (left) yield* call(() => left);
  yield* take(turns);
  try {
    yield* call(leadTo, data);
  } catch (error) {
    SystemAlert.show({ ...getFailureTexts(error), buttons: [{ text: t('standard.OK') }] });
  } finally {
    turns.put(true);
    StartupNavigatorHelper.getInstance().stopLottieAnimation();
  }
}
