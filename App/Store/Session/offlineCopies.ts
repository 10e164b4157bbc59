import { all, call, put, select, type SagaGenerator } from 'typed-redux-saga';

import { withoutDemoPassword } from 'App/Mappers/Bootstrap/mappers';
import type { User } from 'App/Mappers/Session/records';
import * as DbInsert from 'App/Offline/Database/DbInsert';
import * as DbSelect from 'App/Offline/Database/DbSelect';
import { quietly } from 'App/Offline/Database/DbStore';
import { adoptEarlierProgress } from 'App/Offline/Progress/earlierProgress';

import { AppConfigReducerSelectors } from '../AppConfig/selectors';
import { safeGetBootstrap, safeGetDomains, safeGetUser } from '../core/sessionHelpers';
import { addAssetsDownloadAfterLogin, addLosDownloadAfterLogin } from '../Download/actions';

/** Keeps the platform's settings, so that the client starts and signs in without a connection. */
export function* saveBootstrapForOfflineMode(): SagaGenerator<void> {
  const { aliasDomain, originalDomain } = yield* safeGetDomains();
  const bootstrap = withoutDemoPassword(yield* safeGetBootstrap());
  const featureToggles = Object.keys(yield* select(AppConfigReducerSelectors.getFeatureToggles));
  yield* all([
    call(DbInsert.setAlias, { aliasDomain, originalDomain }),
    call(DbInsert.setLms, { originalDomain, bootstrap, featureToggles }),
  ]);
}

export function* saveUserForOfflineMode(user: User): SagaGenerator<void> {
  const { originalDomain } = yield* safeGetDomains();
  yield* call(DbInsert.setUser, { ...user, originalDomain });
}

export function* saveCurrentUserForOfflineMode(): SagaGenerator<void> {
  yield* saveUserForOfflineMode(yield* safeGetUser());
}

/** Tells the store which learning objects this learner has on the device. */
export function* mapLosDownloaded(userId: string): SagaGenerator<void> {
  const { originalDomain } = yield* safeGetDomains();
  yield* call(() => quietly(adoptEarlierProgress, undefined));
  const downloaded = yield* call(DbSelect.getCourseMetadataDownloaded, originalDomain, userId);
  yield* put(addLosDownloadAfterLogin(downloaded ?? []));
}

export function* mapAssetDownloaded(userId: string): SagaGenerator<void> {
  const { originalDomain } = yield* safeGetDomains();
  const downloaded = yield* call(DbSelect.getAssetsIdDownloadedByUserId, originalDomain, userId);
  yield* put(addAssetsDownloadAfterLogin(downloaded));
}
