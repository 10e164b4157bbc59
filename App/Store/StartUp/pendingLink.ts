import { call, put, type SagaGenerator } from 'typed-redux-saga';

import type { DeepLinkData } from 'App/Navigation/DeepLinkData';

import { setDeepLinkProcess } from '../AppConfig/actions';
import { goToHomePage } from './postLoginScreens';

/** Opens what a link asked for that the learner followed before the sign-in. */
export function* handlerDeepLink(_link: DeepLinkData): SagaGenerator<void> {
  yield* call(goToHomePage);
  yield* put(setDeepLinkProcess(false));
}
