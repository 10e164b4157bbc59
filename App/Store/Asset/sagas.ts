import { notBuiltYet } from '../core/notBuiltYet';
import { taskRow } from '../core/taskRow';
import * as Actions from './actions';
import { markKestruneContentNotInterestingSagas, undoMarkKestruneContentNotInterestingSagas } from './curatedSagas';

export const assetTaskRows = [
  taskRow({
    on: Actions.FETCH_ASSET_REQUEST,
    run: notBuiltYet<typeof Actions.getAsset>(({ assetId }) => Actions.getAssetFailure(assetId)),
    cancelOn: Actions.FETCH_ASSET_CANCEL,
    needsCdn: true,
  }),
  taskRow({
    on: Actions.FETCH_RELATED_REQUEST,
    run: notBuiltYet<typeof Actions.getRelated>(({ assetId }) => Actions.getRelatedFailure(assetId)),
    cancelOn: Actions.FETCH_RELATED_CANCEL,
    needsCdn: true,
  }),
  taskRow({
    on: Actions.FETCH_COMMENTS_REQUEST,
    run: notBuiltYet<typeof Actions.getComments>(({ assetId }) => Actions.getCommentsFailure(assetId)),
    cancelOn: Actions.FETCH_COMMENTS_CANCEL,
  }),
  taskRow({
    on: Actions.SET_COMMENT_REQUEST,
    run: notBuiltYet<typeof Actions.setComment>(({ assetId }) => Actions.setCommentFailure(assetId)),
    cancelOn: Actions.SET_COMMENT_CANCEL,
  }),
  taskRow({
    on: Actions.EDIT_COMMENT_REQUEST,
    run: notBuiltYet<typeof Actions.editComment>(({ assetId }) => Actions.editCommentFailure(assetId)),
    cancelOn: Actions.EDIT_COMMENT_CANCEL,
  }),
  taskRow({
    on: Actions.REPLY_COMMENT_REQUEST,
    run: notBuiltYet<typeof Actions.replyComment>(Actions.replyCommentFailure),
    cancelOn: Actions.REPLY_COMMENT_CANCEL,
  }),
  taskRow({
    on: Actions.DELETE_COMMENT_REQUEST,
    run: notBuiltYet<typeof Actions.deleteAssetComment>(({ assetId }) => Actions.deleteAssetCommentFailure(assetId)),
    cancelOn: Actions.DELETE_COMMENT_CANCEL,
  }),
  taskRow({
    on: Actions.MARK_BEST_ANSWER_REQUEST,
    run: notBuiltYet<typeof Actions.markBestAnswer>(({ assetId }) => Actions.markBestAnswerFailure(assetId)),
    cancelOn: Actions.MARK_BEST_ANSWER_CANCEL,
  }),
  taskRow({
    on: Actions.UNMARK_BEST_ANSWER_REQUEST,
    run: notBuiltYet<typeof Actions.unmarkBestAnswer>(({ assetId }) => Actions.unmarkBestAnswerFailure(assetId)),
    cancelOn: Actions.UNMARK_BEST_ANSWER_CANCEL,
  }),
  taskRow({
    on: Actions.LIKE_COMMENT_REQUEST,
    run: notBuiltYet<typeof Actions.likeComment>(Actions.likeCommentFailure),
    cancelOn: Actions.LIKE_COMMENT_CANCEL,
  }),
  taskRow({
    on: Actions.DISLIKE_COMMENT_REQUEST,
    run: notBuiltYet<typeof Actions.dislikeComment>(Actions.dislikeCommentFailure),
    cancelOn: Actions.DISLIKE_COMMENT_CANCEL,
  }),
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
