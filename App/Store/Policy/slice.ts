import type { CheckPolicyResponse, PolicyProfile, PolicyResponse } from 'App/Mappers/Policy/records';

import {
  CLEAN_UP_REDUCERS,
  RESET_BOOTSTRAP_SUCCESS,
  UPDATE_BOOTSTRAP,
  type resetBootstrapSuccess,
  type updateBootstrap,
} from '../AppConfig/actions';
import { featureReducer, type ActionsOf } from '../core/featureReducer';
import { INIT_REGISTRATION_SUCCESS, type initRegistrationSuccess } from '../Registration/actions';
import * as Actions from './actions';

export interface PolicyState {
  sendingRequest: boolean;
  /** The platform's latest version. */
  policy?: PolicyResponse | undefined;
  /** What the learner has accepted. */
  policyProfile?: PolicyProfile | undefined;
  checkPolicyResponse?: CheckPolicyResponse | undefined;
  trackPolicySuccess: unknown;
  /** Why the platform refused the last acceptance. */
  messages: string[];
}

const initialState: PolicyState = { sendingRequest: false, trackPolicySuccess: false, messages: [] };

type PolicyAction =
  | ActionsOf<typeof Actions>
  | ReturnType<typeof initRegistrationSuccess | typeof updateBootstrap | typeof resetBootstrapSuccess>;

export const policyReducer = featureReducer<PolicyState, PolicyAction>(initialState, (on) => {
  on([Actions.GET_TRACK_POLICY_PROFILE_REQUEST, Actions.SET_TRACK_POLICY_PROFILE_REQUEST], (state) => {
    state.sendingRequest = true;
    state.messages = [];
  });
  on(Actions.GET_TRACK_POLICY_PROFILE_SUCCESS, (state, { payload }) => {
    state.sendingRequest = false;
    state.policyProfile = payload.getTrackPolicyProfileResponse;
    state.messages = [];
  });
  on(Actions.GET_TRACK_POLICY_PROFILE_FAILURE, (state) => {
    state.sendingRequest = false;
    state.messages = [];
  });
  on(
    [
      Actions.SET_TRACK_POLICY_PROFILE_SUCCESS,
      Actions.SET_TRACK_POLICY_PROFILE_FAILURE,
      INIT_REGISTRATION_SUCCESS,
      CLEAN_UP_REDUCERS,
    ],
    (state) => {
      state.sendingRequest = false;
    },
  );

  on(Actions.CHECK_POLICY_SUCCESS, (state, { payload }) => {
    state.checkPolicyResponse = payload.checkPolicyResponse;
    state.messages = [];
  });
  on([Actions.TRACK_POLICY_REQUEST, Actions.TRACK_POLICY_FAILURE], (state, { type }) => {
    state.sendingRequest = type === Actions.TRACK_POLICY_REQUEST;
    state.trackPolicySuccess = false;
    state.messages = [];
  });
  on(Actions.TRACK_POLICY_SUCCESS, (state, { payload }) => {
    // Busy until the screen is left, so that nothing is sent twice.
    state.sendingRequest = true;
    state.trackPolicySuccess = payload.trackPolicySuccess;
    state.messages = [];
  });
  on(Actions.TRACK_POLICY_ERROR_MSG, (state, { payload }) => {
    state.sendingRequest = false;
    state.messages = payload.messages;
  });
  on(Actions.RESET_TRACK_POLICY_REDUCER, (state) => {
    state.sendingRequest = false;
    state.checkPolicyResponse = undefined;
    state.trackPolicySuccess = false;
    state.messages = [];
  });

  on(Actions.UPDATE_POLICY, (state, { payload }) => {
    state.sendingRequest = false;
    state.policy = payload.policy;
    state.messages = [];
  });
  on([UPDATE_BOOTSTRAP, RESET_BOOTSTRAP_SUCCESS], (state) => {
    state.sendingRequest = false;
    state.policy = undefined;
    state.messages = [];
  });
});
