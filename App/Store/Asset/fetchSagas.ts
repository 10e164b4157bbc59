import { call, put, select } from 'typed-redux-saga';

import * as AssetApi from 'App/Api/AssetApi';
import { toAsset } from 'App/Offline/Database/DbMappers';
import { getAssetByKey } from 'App/Offline/Database/DbSelect';
import { RefusedError } from 'App/Utils/Errors/ErrorHelpers';

import { AppConfigReducerSelectors } from '../AppConfig/selectors';
import { getCdnAccess } from '../Cdn/access';
import type { ActionOf } from '../core/action';
import { platformTask } from '../core/platformTask';
import * as Actions from './actions';

const getAssetFromDB = async (originalDomain: string, assetId: string) => {
  const row = await getAssetByKey(originalDomain, assetId);
  if (!row) throw new RefusedError(undefined, 'This asset has not been downloaded');
  return toAsset(row);
};

export const getAssetSagas = platformTask<ActionOf<typeof Actions.getAsset>>({
  *run({ payload: { assetId } }, session) {
    const asset = (yield* select(AppConfigReducerSelectors.isOfflineMode))
      ? yield* call(getAssetFromDB, session.originalDomain, assetId)
      : yield* call(AssetApi.getAsset, session, { id: assetId, cdn: yield* getCdnAccess(session) });
    yield* put(Actions.getAssetSuccess(asset, assetId));
    return asset;
  },
});

export const getRelatedSagas = platformTask<ActionOf<typeof Actions.getRelated>>({
  *run({ payload: { assetId } }, session) {
    const related = (yield* select(AppConfigReducerSelectors.isOfflineMode))
      ? []
      : yield* call(AssetApi.getRelateds, session, { id: assetId });
    yield* put(Actions.getRelatedSuccess(related, assetId));
    return related;
  },
  skipNetworkError: true,
});
