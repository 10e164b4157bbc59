import type { CommentItemKey } from 'App/Mappers/Comments/records';
import type { ActionCallbacks } from 'App/Utils/Errors/Failure';

import { requestAction, storeAction } from '../core/action';

// Votes on any comment or answer. No slice keeps them: the item's view counts at once, and the list is fetched again.

export const LIKE_COMMENT_REQUEST = 'LIKE_COMMENT_REQUEST';
export const DISLIKE_COMMENT_REQUEST = 'DISLIKE_COMMENT_REQUEST';

export const likeComment = (item: CommentItemKey, callbacks?: ActionCallbacks) =>
  requestAction(LIKE_COMMENT_REQUEST, item, callbacks);
export const dislikeComment = (item: CommentItemKey, callbacks?: ActionCallbacks) =>
  requestAction(DISLIKE_COMMENT_REQUEST, item, callbacks);
export const reactionFailure = () => storeAction('COMMENT_REACTION_FAILURE');
