import { RemoteConfig } from 'App/Platform/RemoteConfig';

import { AppConfigReducerSelectors } from '../AppConfig/selectors';
import type { RootState } from '../rootReducer';

/** The platform's setting counts only once it has switched to the newer profile. */
const isPasswordChangeForbidden = (state: RootState) =>
  RemoteConfig.get('WCAG_MY_PROFILE', { toggles: AppConfigReducerSelectors.getFeatureToggles(state) }) &&
  !AppConfigReducerSelectors.getAllowPasswordChangeSetting(state);

export const AccountSelectors = {
  isPasswordChangeForbidden,
  isPasswordChangeable: (state: RootState) => !RemoteConfig.get('OEM_ENABLED') && !isPasswordChangeForbidden(state),
  /** As "YYYY-MM-DD". */
  getLatestDeletionRequest: (state: RootState) => AppConfigReducerSelectors.getAccountDeletionRequests(state)[0],
};
