import type { PolicyResponse } from 'App/Mappers/Policy/records';

import * as AppConfigActions from '../AppConfig/actions';
import { featureReducer, type ActionsOf } from '../core/featureReducer';
import * as Actions from './actions';

interface PolicyState {
  /** The platform's latest version. */
  policy?: PolicyResponse;
}

type Action = ActionsOf<typeof Actions> | ActionsOf<typeof AppConfigActions>;

export const policyReducer = featureReducer<PolicyState, Action>({}, (on) => {
  on(Actions.UPDATE_POLICY, (_state, { payload: { policy } }) => ({ policy }));
  on([AppConfigActions.UPDATE_BOOTSTRAP, AppConfigActions.RESET_BOOTSTRAP_SUCCESS], () => ({}));
});
