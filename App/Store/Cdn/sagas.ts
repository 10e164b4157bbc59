import { call, put, select, type SagaGenerator } from 'typed-redux-saga';

import * as CdnApi from 'App/Api/CdnApi';
import { RemoteConfig } from 'App/Platform/RemoteConfig';
import { getQueryStringFromUrl } from 'App/Utils/Urls/UrlHelpers';

import { AppConfigReducerSelectors } from '../AppConfig/selectors';
import type { ActionOf } from '../core/action';
import { handleFailure } from '../core/failureHandler';
import { report } from '../core/report';
import { getSensitiveInfo } from '../core/sessionHelpers';
import { taskRow } from '../core/taskRow';
import { untilLogout } from '../core/untilLogout';
import type { RootState } from '../rootReducer';
import { SecureStorage } from '../Session/SecureStorage';
import { rememberCreationUrl } from './access';
import {
  type CdnParameters,
  GET_CDN_DATA_REQUEST,
  type getCdnData,
  getCdnDataFailure,
  getCdnDataSuccess,
} from './actions';

const getCdnReducer = (state: RootState) => state.cdnReducer;

const toParameters = (url: string): CdnParameters | undefined => {
  const parameters = getQueryStringFromUrl(url);
  return Object.keys(parameters).length > 0 ? parameters : undefined;
};

function* getCurrentParameters() {
  const { stored, expires = 0, timestamp = 0 } = yield* select(getCdnReducer);
  const session = yield* call(getSensitiveInfo);
  const { originalDomain, username } = session;
  const now = Math.floor(Date.now() / 1000);

  // The device's clock may have been set back meanwhile.
  if (stored && Math.abs(now - timestamp) <= expires) {
    const parameters = yield* call(SecureStorage.getCdnUrls, originalDomain, username);
    return { parameters, expires, timestamp };
  }
  const fetched = yield* call(CdnApi.getCdnData, session);
  const parameters = toParameters(fetched.urls.creation);
  yield* call(SecureStorage.updateCdnUrls, originalDomain, username, parameters);
  rememberCreationUrl(fetched.urls.creation);
  return { parameters, expires: fetched.expires, timestamp: now };
}

function* refreshParameters(action: ActionOf<typeof getCdnData>, isSecondTry = false): SagaGenerator<void> {
  const toggles = yield* select(AppConfigReducerSelectors.getFeatureToggles);
  const isOfflineMode = yield* select(AppConfigReducerSelectors.isOfflineMode);
  if (isOfflineMode || !RemoteConfig.get('CDN_COOKIES_ENABLED', { toggles })) {
    yield* put(getCdnDataFailure());
    return;
  }

  let parameters: CdnParameters | undefined;
  try {
    const current = yield* call(getCurrentParameters);
    ({ parameters } = current);
    yield* put(getCdnDataSuccess(current.expires, current.timestamp));
  } catch (errorCaught) {
    yield* call(handleFailure, {
      errorCaught,
      originalAction: action,
      tryAgain: isSecondTry ? undefined : () => refreshParameters(action, true),
      actionFailure: getCdnDataFailure(errorCaught),
    });
    return;
  }
  if (parameters) yield* report(action.callbacks?.onSuccess, parameters);
}

/** Ends in a success or a failure action in every case: tasks wait for one of them. */
function* getCdnDataSagas(action: ActionOf<typeof getCdnData>): SagaGenerator<void> {
  if (!(yield* untilLogout(() => refreshParameters(action)))) yield* put(getCdnDataFailure());
}

export const cdnTaskRows = [taskRow({ on: GET_CDN_DATA_REQUEST, run: getCdnDataSagas, mode: 'every' })];
