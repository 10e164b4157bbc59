import type { AssetCommentsData, AssetDetail, AssetRating, RelatedItem } from 'App/Mappers/Asset/records';
import type { CommentItemFilterType } from 'App/Mappers/Comments/records';
import type { ActionCallbacks } from 'App/Utils/Errors/Failure';

import type { ThreadChange } from '../Comments/changes';
import { requestAction, storeAction } from '../core/action';
import type { WithCallbacks } from '../core/widgetActions';
import * as Types from './actionTypes';

export * from './actionTypes';

// The asset

export const getAsset = (assetId: string, callbacks?: ActionCallbacks<AssetDetail>) =>
  requestAction(Types.FETCH_ASSET_REQUEST, { assetId }, callbacks);
export const getAssetSuccess = (asset: AssetDetail, assetId: string) =>
  storeAction(Types.FETCH_ASSET_SUCCESS, { asset, assetId });
export const getAssetCancel = (assetId: string) => storeAction(Types.FETCH_ASSET_CANCEL, { assetId });
export const getRelated = (assetId: string, callbacks?: ActionCallbacks<RelatedItem[]>) =>
  requestAction(Types.FETCH_RELATED_REQUEST, { assetId }, callbacks);
export const getRelatedSuccess = (related: RelatedItem[], assetId: string) =>
  storeAction(Types.FETCH_RELATED_SUCCESS, { related, assetId });
export const getRelatedCancel = (assetId: string) => storeAction(Types.FETCH_RELATED_CANCEL, { assetId });
export const resetAssetDataFromReducer = (assetId: string) =>
  storeAction(Types.RESET_ASSET_DATA_FROM_REDUCER, { assetId });

export const trackAsset = (assetId: string, callbacks?: ActionCallbacks) =>
  requestAction(Types.TRACK_ASSET_REQUEST, { assetId }, callbacks);
export const ratingAsset = (assetId: string, stars: number, callbacks?: ActionCallbacks) =>
  requestAction(Types.RATING_ASSET_REQUEST, { assetId, stars }, callbacks);
export const ratingAssetSuccess = (assetId: string, rating: AssetRating) =>
  storeAction(Types.RATING_ASSET_SUCCESS, { assetId, rating });

// Comments and questions

interface CommentsRequest {
  assetId: string;
  sortDirection: string;
  type: CommentItemFilterType;
  /** Just the newest two. */
  onlyLast?: boolean;
}

export const getComments = ({ callbacks, ...payload }: WithCallbacks<CommentsRequest>) =>
  requestAction(Types.FETCH_COMMENTS_REQUEST, payload, callbacks);
export const getCommentsSuccess = (commentsData: AssetCommentsData, assetId: string) =>
  storeAction(Types.FETCH_COMMENTS_SUCCESS, { commentsData, assetId });
export const getCommentsCancel = (assetId: string) => storeAction(Types.FETCH_COMMENTS_CANCEL, { assetId });
/** Writes, edits, deletes, or marks the best answer. */
export const changeComments = (assetId: string, change: ThreadChange, callbacks?: ActionCallbacks) =>
  requestAction(Types.CHANGE_COMMENTS_REQUEST, { assetId, change }, callbacks);
export const changeCommentsFailure = (assetId: string, changeId: string) =>
  storeAction(Types.CHANGE_COMMENTS_FAILURE, { assetId, changeId });
