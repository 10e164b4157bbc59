import { call, put, select } from 'typed-redux-saga';

import * as AssetApi from 'App/Api/AssetApi';
import { markAssetOpened } from 'App/Offline/Progress/reports';

import { AppConfigReducerSelectors } from '../AppConfig/selectors';
import type { ActionOf } from '../core/action';
import { lastingTask } from '../core/lastingTask';
import { platformTask } from '../core/platformTask';
import * as Actions from './actions';

/** A view in offline mode waits on the device for the next synchronisation. */
export const trackAssetSagas = lastingTask<ActionOf<typeof Actions.trackAsset>>({
  *run({ payload: { assetId } }, session) {
    if (yield* select(AppConfigReducerSelectors.isOfflineMode)) yield* call(markAssetOpened, session, assetId);
    else yield* call(AssetApi.track, session, { id: assetId });
  },
});

export const ratingAssetSagas = platformTask<ActionOf<typeof Actions.ratingAsset>>({
  *run({ payload: { assetId, stars } }, session) {
    const rating = yield* call(AssetApi.rating, session, { id: assetId, stars });
    yield* put(Actions.ratingAssetSuccess(assetId, rating));
  },
});
