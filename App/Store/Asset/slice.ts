import type { AssetCommentsData, AssetDetail, RelatedItem } from 'App/Mappers/Asset/records';
import { COMMENT_SORTING_ASCENDING } from 'App/Utils/Constants/filters';

import { CLEAN_UP_REDUCERS } from '../AppConfig/actions';
import { addAnswer, deleteAnswer, editParamsAnswer, markBestAnswer } from '../Comments/thread';
import { featureReducer, type ActionsOf } from '../core/featureReducer';
import * as Actions from './actions';

export interface AssetEntry {
  /** The asset or its related items are being fetched. */
  sendingRequest: boolean;
  asset?: AssetDetail;
  related?: RelatedItem[];
  commentsData?: AssetCommentsData;
  /** A best answer is being marked or unmarked. */
  sendingRequestMark: boolean;
}

/** By asset id. */
export type AssetState = Record<string, AssetEntry>;

const entryOf = (state: AssetState, { payload }: { payload: { assetId: string } }) =>
  (state[payload.assetId] ??= { sendingRequest: false, sendingRequestMark: false });

export const assetReducer = featureReducer<AssetState, ActionsOf<typeof Actions>>({}, (on) => {
  on([Actions.FETCH_ASSET_REQUEST, Actions.FETCH_RELATED_REQUEST], (state, action) => {
    entryOf(state, action).sendingRequest = true;
  });
  on(Actions.FETCH_ASSET_SUCCESS, (state, action) => {
    const entry = entryOf(state, action);
    entry.asset = action.payload.asset;
    entry.sendingRequest &&= action.payload.continueRequest;
  });
  on(Actions.FETCH_RELATED_SUCCESS, (state, action) => {
    const entry = entryOf(state, action);
    entry.related = action.payload.related;
    entry.sendingRequest &&= action.payload.continueRequest;
  });
  on(Actions.FETCH_COMMENTS_SUCCESS, (state, action) => {
    const entry = entryOf(state, action);
    entry.commentsData = action.payload.commentsData;
    entry.sendingRequest &&= action.payload.continueRequest;
  });
  on(Actions.SET_COMMENT_SUCCESS, (state, action) => {
    entryOf(state, action).sendingRequest &&= action.payload.continueRequest;
  });
  on(Actions.RATING_ASSET_SUCCESS, (state, action) => {
    const entry = entryOf(state, action);
    const { value, canRate } = action.payload.rating;
    if (entry.asset) entry.asset = { ...entry.asset, rating: value, canBeRated: canRate };
    entry.sendingRequest &&= action.payload.continueRequest;
  });
  on(
    [
      Actions.FETCH_ASSET_FAILURE,
      Actions.FETCH_RELATED_FAILURE,
      Actions.FETCH_COMMENTS_FAILURE,
      Actions.SET_COMMENT_FAILURE,
      Actions.EDIT_COMMENT_FAILURE,
      Actions.DELETE_COMMENT_FAILURE,
      Actions.RATING_ASSET_FAILURE,
    ],
    (state, action) => {
      entryOf(state, action).sendingRequest = false;
    },
  );

  // What the learner writes, changes or deletes shows at once; the next fetch replaces the list.

  on(Actions.SET_COMMENT_REQUEST, (state, action) => {
    const entry = entryOf(state, action);
    const { newComment, sortDirection } = action.payload;
    const { count = 0, items = [] } = entry.commentsData ?? {};
    entry.commentsData = {
      count: count + 1,
      items: sortDirection === COMMENT_SORTING_ASCENDING ? [...items, newComment] : [newComment, ...items],
    };
  });
  on(Actions.REPLY_COMMENT_REQUEST, (state, { payload: { assetId, id, answerId, newSubComment } }) => {
    const comments = state[assetId]?.commentsData;
    if (comments)
      comments.items = addAnswer({ items: comments.items, newItem: newSubComment, parentId: answerId || id });
  });
  on(Actions.EDIT_COMMENT_REQUEST, (state, { payload: { assetId, id, type, text, mentions } }) => {
    const comments = state[assetId]?.commentsData;
    if (comments) comments.items = editParamsAnswer(comments.items, id, type, { title: text, mentions });
  });
  on(Actions.DELETE_COMMENT_REQUEST, (state, { payload: { assetId, commentId, type } }) => {
    const comments = state[assetId]?.commentsData;
    if (comments) comments.items = deleteAnswer(comments.items, commentId, type);
  });

  on([Actions.MARK_BEST_ANSWER_REQUEST, Actions.UNMARK_BEST_ANSWER_REQUEST], (state, action) => {
    const entry = entryOf(state, action);
    const { parentId, answerId } = action.payload;
    const isTheBest = action.type === Actions.MARK_BEST_ANSWER_REQUEST;
    if (entry.commentsData)
      entry.commentsData.items = markBestAnswer(entry.commentsData.items, parentId, answerId, isTheBest);
    entry.sendingRequestMark = true;
  });
  on(
    [
      Actions.MARK_BEST_ANSWER_SUCCESS,
      Actions.MARK_BEST_ANSWER_FAILURE,
      Actions.UNMARK_BEST_ANSWER_SUCCESS,
      Actions.UNMARK_BEST_ANSWER_FAILURE,
    ],
    (state, action) => {
      entryOf(state, action).sendingRequestMark = false;
    },
  );

  on(
    [
      Actions.FETCH_ASSET_CANCEL,
      Actions.FETCH_RELATED_CANCEL,
      Actions.FETCH_COMMENTS_CANCEL,
      Actions.SET_COMMENT_CANCEL,
      Actions.EDIT_COMMENT_CANCEL,
      Actions.DELETE_COMMENT_CANCEL,
      Actions.MARK_BEST_ANSWER_CANCEL,
      Actions.UNMARK_BEST_ANSWER_CANCEL,
      Actions.RESET_ASSET_DATA_FROM_REDUCER,
    ],
    (state, { payload }) => {
      delete state[payload.assetId];
    },
  );
  on(CLEAN_UP_REDUCERS, () => ({}));
});
