import { taskRow } from '../core/taskRow';
import * as Actions from './actions';
import { ratingAssetSagas, trackAssetSagas } from './actionSagas';
import { assetCommentRows } from './commentSagas';
import { getAssetSagas, getRelatedSagas } from './fetchSagas';

export const assetTaskRows = [
  taskRow({
    on: Actions.FETCH_ASSET_REQUEST,
    run: getAssetSagas,
    latestBy: ({ payload }) => payload.assetId,
    cancelOn: Actions.FETCH_ASSET_CANCEL,
    needsCdn: true,
  }),
  taskRow({
    on: Actions.FETCH_RELATED_REQUEST,
    run: getRelatedSagas,
    latestBy: ({ payload }) => payload.assetId,
    cancelOn: Actions.FETCH_RELATED_CANCEL,
    needsCdn: true,
  }),
  ...assetCommentRows,
  taskRow({ on: Actions.TRACK_ASSET_REQUEST, run: trackAssetSagas, mode: 'every' }),
  taskRow({
    on: Actions.RATING_ASSET_REQUEST,
    run: ratingAssetSagas,
    latestBy: ({ payload }) => payload.assetId,
    cancelOn: Actions.FETCH_ASSET_CANCEL,
  }),
];
