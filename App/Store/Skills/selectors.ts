import { AppConfigReducerSelectors } from '../AppConfig/selectors';
import type { RootState } from '../rootReducer';
import { SessionReducerSelectors } from '../Session/selectors';

const getSlice = (state: RootState) => state.skillsReducer;

export const SkillsReducerSelectors = {
  getSlice,
  getSkillsSendingRequest: (state: RootState) => getSlice(state).sendingRequest,
  getRoles: (state: RootState) => getSlice(state).roles,
  isSkillsEnabled: (state: RootState) =>
    SessionReducerSelectors.isSkillsEnabledFromKestruneSettings(state) &&
    AppConfigReducerSelectors.isSkillEnabled(state),
};
