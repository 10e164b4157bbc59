import type {
  AssetCommentsData,
  AssetDetail,
  AssetRating,
  AssetUpdate,
  ContentExclusion,
  RelatedItem,
  UninterestingContent,
} from 'App/Mappers/Asset/records';
import type { CommentItem, CommentItemFilterType, CommentItemType, Mention } from 'App/Mappers/Comments/records';
import type { MarkOutdatedResult } from 'App/Mappers/Course/records';
import type { ActionCallbacks } from 'App/Utils/Errors/Failure';

import { requestAction, storeAction } from '../core/action';
import type { WithCallbacks } from '../core/widgetActions';
import * as Types from './actionTypes';

export * from './actionTypes';

// The asset

export const getAsset = (assetId: string, callbacks?: ActionCallbacks<AssetDetail>) =>
  requestAction(Types.FETCH_ASSET_REQUEST, { assetId }, callbacks);
export const getAssetSuccess = (asset: AssetDetail, assetId: string, continueRequest = false) =>
  storeAction(Types.FETCH_ASSET_SUCCESS, { asset, assetId, continueRequest });
export const getAssetFailure = (assetId: string) => storeAction(Types.FETCH_ASSET_FAILURE, { assetId });
export const getAssetCancel = (assetId: string) => storeAction(Types.FETCH_ASSET_CANCEL, { assetId });
export const getRelated = (assetId: string, callbacks?: ActionCallbacks<RelatedItem[]>) =>
  requestAction(Types.FETCH_RELATED_REQUEST, { assetId }, callbacks);
export const getRelatedSuccess = (related: RelatedItem[], assetId: string, continueRequest = false) =>
  storeAction(Types.FETCH_RELATED_SUCCESS, { related, assetId, continueRequest });
export const getRelatedFailure = (assetId: string) => storeAction(Types.FETCH_RELATED_FAILURE, { assetId });
export const getRelatedCancel = (assetId: string) => storeAction(Types.FETCH_RELATED_CANCEL, { assetId });
export const resetAssetDataFromReducer = (assetId: string) =>
  storeAction(Types.RESET_ASSET_DATA_FROM_REDUCER, { assetId });

export const trackAsset = (assetId: string) => storeAction(Types.TRACK_ASSET_REQUEST, { assetId });
export const trackAssetFailure = () => storeAction(Types.TRACK_ASSET_FAILURE);
export const ratingAsset = (assetId: string, stars: number) =>
  storeAction(Types.RATING_ASSET_REQUEST, { assetId, stars });
export const ratingAssetSuccess = (assetId: string, rating: AssetRating, continueRequest = false) =>
  storeAction(Types.RATING_ASSET_SUCCESS, { assetId, rating, continueRequest });
export const ratingAssetFailure = (assetId: string) => storeAction(Types.RATING_ASSET_FAILURE, { assetId });

// Comments and questions

interface CommentsRequest {
  assetId: string;
  sortDirection: string;
  type: CommentItemFilterType;
  /** Just the newest two. */
  onlyLast?: boolean;
}

interface NewComment {
  assetId: string;
  text: string;
  type: CommentItemType;
  newComment: CommentItem;
  mentions: Mention[];
  sortDirection: string;
}

interface CommentChange {
  id: string;
  assetId: string;
  text: string;
  type: CommentItemType;
  mentions: Mention[];
}

interface CommentReply {
  assetId: string;
  /** The question or comment at the head of the thread. */
  id: string;
  /** Set when the reply answers an answer. */
  answerId?: string;
  text: string;
  type: CommentItemType;
  newSubComment: CommentItem;
  mentions: Mention[];
}

export const getComments = ({ callbacks, ...payload }: WithCallbacks<CommentsRequest, AssetCommentsData>) =>
  requestAction(Types.FETCH_COMMENTS_REQUEST, payload, callbacks);
export const getCommentsSuccess = (commentsData: AssetCommentsData, assetId: string, continueRequest = false) =>
  storeAction(Types.FETCH_COMMENTS_SUCCESS, { commentsData, assetId, continueRequest });
export const getCommentsFailure = (assetId: string) => storeAction(Types.FETCH_COMMENTS_FAILURE, { assetId });
export const getCommentsCancel = (assetId: string) => storeAction(Types.FETCH_COMMENTS_CANCEL, { assetId });
export const setComment = ({ callbacks, ...payload }: WithCallbacks<NewComment>) =>
  requestAction(Types.SET_COMMENT_REQUEST, payload, callbacks);
export const setCommentSuccess = (comment: CommentItem, assetId: string, continueRequest = false) =>
  storeAction(Types.SET_COMMENT_SUCCESS, { comment, assetId, continueRequest });
export const setCommentFailure = (assetId: string) => storeAction(Types.SET_COMMENT_FAILURE, { assetId });
export const setCommentCancel = (assetId: string) => storeAction(Types.SET_COMMENT_CANCEL, { assetId });
export const editComment = (payload: CommentChange, callbacks?: ActionCallbacks) =>
  requestAction(Types.EDIT_COMMENT_REQUEST, payload, callbacks);
export const editCommentFailure = (assetId: string) => storeAction(Types.EDIT_COMMENT_FAILURE, { assetId });
export const editCommentCancel = (assetId: string) => storeAction(Types.EDIT_COMMENT_CANCEL, { assetId });
export const replyComment = (payload: CommentReply, callbacks?: ActionCallbacks) =>
  requestAction(Types.REPLY_COMMENT_REQUEST, payload, callbacks);
export const replyCommentFailure = () => storeAction(Types.REPLY_COMMENT_FAILURE);
export const replyCommentCancel = () => storeAction(Types.REPLY_COMMENT_CANCEL);
export const deleteAssetComment = (
  assetId: string,
  commentId: string,
  type: CommentItemType,
  callbacks?: ActionCallbacks,
) => requestAction(Types.DELETE_COMMENT_REQUEST, { assetId, commentId, type }, callbacks);
export const deleteAssetCommentFailure = (assetId: string) => storeAction(Types.DELETE_COMMENT_FAILURE, { assetId });
export const deleteAssetCommentCancel = (assetId: string) => storeAction(Types.DELETE_COMMENT_CANCEL, { assetId });

export const likeComment = (commentId: string, commentType: CommentItemType, callbacks?: ActionCallbacks) =>
  requestAction(Types.LIKE_COMMENT_REQUEST, { commentId, commentType }, callbacks);
export const likeCommentFailure = () => storeAction(Types.LIKE_COMMENT_FAILURE);
export const likeCommentCancel = () => storeAction(Types.LIKE_COMMENT_CANCEL);
export const dislikeComment = (commentId: string, commentType: CommentItemType, callbacks?: ActionCallbacks) =>
  requestAction(Types.DISLIKE_COMMENT_REQUEST, { commentId, commentType }, callbacks);
export const dislikeCommentFailure = () => storeAction(Types.DISLIKE_COMMENT_FAILURE);
export const dislikeCommentCancel = () => storeAction(Types.DISLIKE_COMMENT_CANCEL);

export const markBestAnswer = (assetId: string, answerId: string, parentId: string, callbacks?: ActionCallbacks) =>
  requestAction(Types.MARK_BEST_ANSWER_REQUEST, { assetId, answerId, parentId }, callbacks);
export const markBestAnswerSuccess = (assetId: string, answerId: string) =>
  storeAction(Types.MARK_BEST_ANSWER_SUCCESS, { assetId, answerId });
export const markBestAnswerFailure = (assetId: string) => storeAction(Types.MARK_BEST_ANSWER_FAILURE, { assetId });
export const markBestAnswerCancel = (assetId: string) => storeAction(Types.MARK_BEST_ANSWER_CANCEL, { assetId });
export const unmarkBestAnswer = (assetId: string, answerId: string, parentId: string, callbacks?: ActionCallbacks) =>
  requestAction(Types.UNMARK_BEST_ANSWER_REQUEST, { assetId, answerId, parentId }, callbacks);
export const unmarkBestAnswerSuccess = (assetId: string, answerId: string) =>
  storeAction(Types.UNMARK_BEST_ANSWER_SUCCESS, { assetId, answerId });
export const unmarkBestAnswerFailure = (assetId: string) => storeAction(Types.UNMARK_BEST_ANSWER_FAILURE, { assetId });
export const unmarkBestAnswerCancel = (assetId: string) => storeAction(Types.UNMARK_BEST_ANSWER_CANCEL, { assetId });

// Hiding and reporting, from the menu of a card

export const hideAssetOrPlaylistRequest = (id: string, callbacks?: ActionCallbacks) =>
  requestAction(Types.HIDE_ASSET_OR_PLAYLIST_REQUEST, { id }, callbacks);
export const hideAssetOrPlaylistFailure = () => storeAction(Types.HIDE_ASSET_OR_PLAYLIST_FAILURE);
export const unhideAssetOrPlaylistRequest = (id: string, callbacks?: ActionCallbacks) =>
  requestAction(Types.UNHIDE_ASSET_OR_PLAYLIST_REQUEST, { id }, callbacks);
export const unhideAssetOrPlaylistFailure = () => storeAction(Types.UNHIDE_ASSET_OR_PLAYLIST_FAILURE);
export const markAssetOutdated = (id: string, callbacks?: ActionCallbacks<MarkOutdatedResult>) =>
  requestAction(Types.MARK_ASSET_OUTDATED_REQUEST, { id }, callbacks);
export const markAssetOutdatedFailure = () => storeAction(Types.MARK_ASSET_OUTDATED_FAILURE);
export const markKestruneContentNotInteresting = ({
  callbacks,
  ...payload
}: WithCallbacks<UninterestingContent, ContentExclusion>) =>
  requestAction(Types.MARK_KESTRUNE_CONTENT_NOT_INTERESTING_REQUEST, payload, callbacks);
export const markKestruneContentNotInterestingFailure = () =>
  storeAction(Types.MARK_KESTRUNE_CONTENT_NOT_INTERESTING_FAILURE);
export const undoMarkKestruneContentNotInteresting = (
  kestruneContentDeletedId: string,
  callbacks?: ActionCallbacks<ContentExclusion>,
) => requestAction(Types.UNDO_MARK_KESTRUNE_CONTENT_NOT_INTERESTING_REQUEST, { kestruneContentDeletedId }, callbacks);
export const undoMarkKestruneContentNotInterestingFailure = () =>
  storeAction(Types.UNDO_MARK_KESTRUNE_CONTENT_NOT_INTERESTING_FAILURE);

// A contributed asset

export const updateAsset = ({ temporaryAsset, callbacks }: WithCallbacks<{ temporaryAsset: AssetUpdate }, string>) =>
  requestAction(Types.UPDATE_ASSET_REQUEST, { temporaryAsset }, callbacks);
export const updateAssetSuccess = () => storeAction(Types.UPDATE_ASSET_SUCCESS);
export const updateAssetFailure = () => storeAction(Types.UPDATE_ASSET_FAILURE);
export const deleteAsset = ({ assetId, callbacks }: WithCallbacks<{ assetId: string }>) =>
  requestAction(Types.DELETE_ASSET_REQUEST, { assetId }, callbacks);
export const deleteAssetSuccess = () => storeAction(Types.DELETE_ASSET_SUCCESS);
export const deleteAssetFailure = () => storeAction(Types.DELETE_ASSET_FAILURE);
