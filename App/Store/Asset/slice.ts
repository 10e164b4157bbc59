import type { AssetCommentsData, AssetDetail, RelatedItem } from 'App/Mappers/Asset/records';

import { CLEAN_UP_REDUCERS } from '../AppConfig/actions';
import { withoutChange, type ThreadChange } from '../Comments/changes';
import { featureReducer, type ActionsOf } from '../core/featureReducer';
import * as Actions from './actions';

export interface AssetEntry {
  asset?: AssetDetail;
  related?: RelatedItem[];
  commentsData?: AssetCommentsData;
  /** What the learner has done to the comments since they were fetched. */
  commentChanges: ThreadChange[];
}

/** By asset id. */
export type AssetState = Record<string, AssetEntry>;

const entryOf = (state: AssetState, { payload }: { payload: { assetId: string } }) =>
  (state[payload.assetId] ??= { commentChanges: [] });

export const assetReducer = featureReducer<AssetState, ActionsOf<typeof Actions>>({}, (on) => {
  on(Actions.FETCH_ASSET_SUCCESS, (state, action) => {
    entryOf(state, action).asset = action.payload.asset;
  });
  on(Actions.FETCH_RELATED_SUCCESS, (state, action) => {
    entryOf(state, action).related = action.payload.related;
  });
  on(Actions.RATING_ASSET_SUCCESS, (state, { payload: { assetId, rating } }) => {
    const asset = state[assetId]?.asset;
    if (asset) Object.assign(asset, { rating: rating.value, canBeRated: rating.canRate });
  });

  on(Actions.FETCH_COMMENTS_SUCCESS, (state, action) => {
    Object.assign(entryOf(state, action), { commentsData: action.payload.commentsData, commentChanges: [] });
  });
  on(Actions.CHANGE_COMMENTS_REQUEST, (state, action) => {
    entryOf(state, action).commentChanges.push(action.payload.change);
  });
  on(Actions.CHANGE_COMMENTS_FAILURE, (state, { payload }) => {
    const entry = state[payload.assetId];
    if (entry) entry.commentChanges = withoutChange(entry.commentChanges, payload.changeId);
  });

  on(
    [
      Actions.FETCH_ASSET_CANCEL,
      Actions.FETCH_RELATED_CANCEL,
      Actions.FETCH_COMMENTS_CANCEL,
      Actions.RESET_ASSET_DATA_FROM_REDUCER,
    ],
    (state, { payload }) => {
      delete state[payload.assetId];
    },
  );
  on(CLEAN_UP_REDUCERS, () => ({}));
});
