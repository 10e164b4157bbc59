import type { TermsAndConditionsResponse } from 'App/Mappers/TermsAndConditions/records';

import * as AppConfigActions from '../AppConfig/actions';
import { featureReducer, type ActionsOf } from '../core/featureReducer';
import * as Actions from './actions';

interface TermsAndConditionsState {
  /** The platform's latest version. */
  termsAndConditions?: TermsAndConditionsResponse;
}

type Action = ActionsOf<typeof Actions> | ActionsOf<typeof AppConfigActions>;

export const termsAndConditionsReducer = featureReducer<TermsAndConditionsState, Action>({}, (on) => {
  on(Actions.UPDATE_TERMS_AND_CONDITIONS, (_state, { payload: { termsAndConditions } }) => ({ termsAndConditions }));
  on([AppConfigActions.UPDATE_BOOTSTRAP, AppConfigActions.RESET_BOOTSTRAP_SUCCESS], () => ({}));
});
