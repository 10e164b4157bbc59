import { AppConfigReducerSelectors } from '../AppConfig/selectors';
import type { RootState } from '../rootReducer';
import { SessionReducerSelectors } from '../Session/selectors';

export const SkillsReducerSelectors = {
  isSkillsEnabled: (state: RootState) =>
    SessionReducerSelectors.isSkillsEnabledFromKestruneSettings(state) &&
    AppConfigReducerSelectors.isSkillEnabled(state),
};
