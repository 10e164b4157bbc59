import { call, put, type SagaGenerator } from 'typed-redux-saga';

import * as CatalogApi from 'App/Api/CatalogApi';

import { getSensitiveInfo } from '../core/sessionHelpers';
import { updateBuiltInCatalogType } from './actions';

/** Learns which catalogue the learner sees. A failed request leaves what is known; a missing learner fails. */
export function* updateBuiltInCatalogTypeSagas(): SagaGenerator<void> {
  const session = yield* getSensitiveInfo();
  try {
    yield* put(updateBuiltInCatalogType(yield* call(CatalogApi.fetchCatalogVisibility, session)));
  } catch {
    // The catalogue asks again when it opens.
  }
}
