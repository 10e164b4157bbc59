import { taskRow } from '../core/taskRow';
import * as Actions from './actions';
import * as Tasks from './actionSagas';
import { assetCommentRows } from './commentSagas';
import { markKestruneContentNotInterestingSagas, undoMarkKestruneContentNotInterestingSagas } from './curatedSagas';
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
  taskRow({ on: Actions.TRACK_ASSET_REQUEST, run: Tasks.trackAssetSagas, mode: 'every' }),
  taskRow({
    on: Actions.RATING_ASSET_REQUEST,
    run: Tasks.ratingAssetSagas,
    latestBy: ({ payload }) => payload.assetId,
    cancelOn: Actions.FETCH_ASSET_CANCEL,
  }),
  taskRow({
    on: Actions.MARK_KESTRUNE_CONTENT_NOT_INTERESTING_REQUEST,
    run: markKestruneContentNotInterestingSagas,
    mode: 'every',
  }),
  taskRow({
    on: Actions.UNDO_MARK_KESTRUNE_CONTENT_NOT_INTERESTING_REQUEST,
    run: undoMarkKestruneContentNotInterestingSagas,
    mode: 'every',
  }),
  taskRow({ on: Actions.UPDATE_ASSET_REQUEST, run: Tasks.updateAssetSagas, mode: 'every' }),
  taskRow({ on: Actions.DELETE_ASSET_REQUEST, run: Tasks.deleteAssetSagas, mode: 'every' }),
];
