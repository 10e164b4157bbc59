import { notBuiltYet } from '../core/notBuiltYet';
import { taskRow } from '../core/taskRow';
import * as Actions from './actions';
import { assetCommentRows } from './commentSagas';
import { markKestruneContentNotInterestingSagas, undoMarkKestruneContentNotInterestingSagas } from './curatedSagas';
import { getAssetSagas } from './fetchSagas';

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
    run: notBuiltYet<typeof Actions.getRelated>(({ assetId }) => Actions.getRelatedFailure(assetId)),
    cancelOn: Actions.FETCH_RELATED_CANCEL,
    needsCdn: true,
  }),
  ...assetCommentRows,
  taskRow({ on: Actions.TRACK_ASSET_REQUEST, run: notBuiltYet<typeof Actions.trackAsset>(Actions.trackAssetFailure) }),
  taskRow({
    on: Actions.RATING_ASSET_REQUEST,
    run: notBuiltYet<typeof Actions.ratingAsset>(({ assetId }) => Actions.ratingAssetFailure(assetId)),
    cancelOn: Actions.FETCH_ASSET_CANCEL,
  }),
  taskRow({
    on: Actions.HIDE_ASSET_OR_PLAYLIST_REQUEST,
    run: notBuiltYet<typeof Actions.hideAssetOrPlaylistRequest>(Actions.hideAssetOrPlaylistFailure),
  }),
  taskRow({
    on: Actions.UNHIDE_ASSET_OR_PLAYLIST_REQUEST,
    run: notBuiltYet<typeof Actions.unhideAssetOrPlaylistRequest>(Actions.unhideAssetOrPlaylistFailure),
  }),
  taskRow({
    on: Actions.MARK_ASSET_OUTDATED_REQUEST,
    run: notBuiltYet<typeof Actions.markAssetOutdated>(Actions.markAssetOutdatedFailure),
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
  taskRow({
    on: Actions.UPDATE_ASSET_REQUEST,
    run: notBuiltYet<typeof Actions.updateAsset>(Actions.updateAssetFailure),
    mode: 'every',
  }),
  taskRow({
    on: Actions.DELETE_ASSET_REQUEST,
    run: notBuiltYet<typeof Actions.deleteAsset>(Actions.deleteAssetFailure),
    mode: 'every',
  }),
];
