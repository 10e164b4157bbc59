/*
 * Reads the contribution slice for the screens: its channels, its uploads and its assets in
 * conversion. Whether the skill step applies comes from the session and the skills slices instead,
 * and both must agree.
 */
import type { RootState } from '../rootReducer';
import { SessionReducerSelectors } from '../Session/selectors';
import { SkillsReducerSelectors } from '../Skills/selectors';

const getSlice = (state: RootState) => state.contributeReducer;

export const ContributeReducerSelectors = {
  getSlice,
  getChannelList: (state: RootState) => getSlice(state).channelList,
  getAssetsInConverting: (state: RootState) => getSlice(state).assetsInConverting,
  getAssetsInUploading: (state: RootState) => getSlice(state).uploadingAssets,
  /** The learner is asked for the skills of a new asset. */
  hasSkillStep: (state: RootState) =>
    SessionReducerSelectors.isUserProfiledWithSkills(state) && SkillsReducerSelectors.isSkillsEnabled(state),
};
