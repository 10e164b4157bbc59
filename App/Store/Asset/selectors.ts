import type { CommentItem } from 'App/Mappers/Comments/records';

import { AppConfigReducerSelectors } from '../AppConfig/selectors';
import { none } from '../core/none';
import type { RootState } from '../rootReducer';

const getSlice = (state: RootState) => state.assetReducer;
const getEntry = (state: RootState, assetId: string) => getSlice(state)[assetId];

export const AssetReducerSelectors = {
  getSlice,
  getAsset: (state: RootState, assetId: string) => getEntry(state, assetId)?.asset,
  getRelated: (state: RootState, assetId: string) => getEntry(state, assetId)?.related,
  getSendingRequest: (state: RootState, assetId: string) => getEntry(state, assetId)?.sendingRequest ?? false,
  getSendingRequestMark: (state: RootState, assetId: string) => getEntry(state, assetId)?.sendingRequestMark ?? false,
  /** None where the platform or the asset does not allow comments, even when some were loaded. */
  getComments: (state: RootState, assetId: string): readonly CommentItem[] => {
    const { asset, commentsData } = getEntry(state, assetId) ?? {};
    const areAllowed =
      asset?.enableQuestionsAnswersComments && AppConfigReducerSelectors.isInformalQuestionsAndCommentsEnabled(state);
    return (areAllowed && commentsData?.items) || none;
  },
};
