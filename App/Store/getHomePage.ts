import {
  getHomePageDataProps,
  type HomePageData,
  QUESTIONS_AND_ANSWERS_ROUTE_IDENTIFIER,
} from 'App/Navigation/MenuHelper';

import { AppConfigReducerSelectors } from './AppConfig/selectors';
import type { RootState } from './rootReducer';
import { SessionReducerSelectors } from './Session/selectors';

/** The page that the signed-in learner starts on; a new page at every call. */
export const getHomePage = (state: RootState): HomePageData | undefined => {
  const menu = SessionReducerSelectors.menuItemsMobile(state);
  const hasQuestions = AppConfigReducerSelectors.isInformalQuestionsAndCommentsEnabled(state);
  return getHomePageDataProps(
    hasQuestions ? menu : menu.filter(({ route }) => route !== QUESTIONS_AND_ANSWERS_ROUTE_IDENTIFIER),
    AppConfigReducerSelectors.getBootstrap(state)?.brandingElements.homePage ?? '',
    { toggles: AppConfigReducerSelectors.getFeatureToggles(state) },
  );
};
