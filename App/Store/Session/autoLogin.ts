import { AppConfigReducerSelectors } from '../AppConfig/selectors';
import type { RootState } from '../rootReducer';
import { SessionReducerSelectors } from './selectors';

/** Whether the platform's provider signs the learner in by itself, and if not, whether the login screen is next. */
export const getAutoLoginDecision = (state: RootState) => {
  const isLoginDue =
    !SessionReducerSelectors.isUserLoggedIn(state) &&
    !SessionReducerSelectors.getLoggedUser(state) &&
    !AppConfigReducerSelectors.isAppAccessDenied(state) &&
    !!AppConfigReducerSelectors.getAliasDomain(state);
  const hasProvider = AppConfigReducerSelectors.getSsoProvidersWithAutoRedirectEnabledSorted(state).length > 0;
  return { canPerformAutoLogin: isLoginDue && hasProvider, proceedToLoginScreen: isLoginDue && !hasProvider };
};
