import { createSelector } from '@reduxjs/toolkit';

import type { CommentItem } from 'App/Mappers/Comments/records';

import { AppConfigReducerSelectors } from '../AppConfig/selectors';
import { applyChanges } from '../Comments/changes';
import { none } from '../core/none';
import type { RootState } from '../rootReducer';

const getSlice = (state: RootState) => state.assetReducer;
const getEntry = (state: RootState, assetId: string) => getSlice(state)[assetId];
const areCommentsAllowed = (state: RootState, assetId: string) =>
  Boolean(getEntry(state, assetId)?.asset?.enableQuestionsAnswersComments) &&
  AppConfigReducerSelectors.isInformalQuestionsAndCommentsEnabled(state);

export const AssetReducerSelectors = {
  areCommentsAllowed,
  getAsset: (state: RootState, assetId: string) => getEntry(state, assetId)?.asset,
  getRelated: (state: RootState, assetId: string) => getEntry(state, assetId)?.related ?? none,
  /** With the learner's newest changes. None where comments are not allowed, even when some were loaded. */
  getComments: createSelector(
    [
      areCommentsAllowed,
      (state: RootState, assetId: string) => getEntry(state, assetId)?.commentsData?.items,
      (state: RootState, assetId: string) => getEntry(state, assetId)?.commentChanges,
    ],
    (areAllowed, items, changes): readonly CommentItem[] =>
      areAllowed ? applyChanges(items ?? none, changes ?? none) : none,
  ),
};
