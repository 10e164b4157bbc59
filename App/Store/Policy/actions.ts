import type { PolicyResponse } from 'App/Mappers/Policy/mappers';
import type { ActionCallbacks } from 'App/Utils/Errors/Failure';

import { requestAction, storeAction } from '../core/action';
import * as Types from './actionTypes';

export * from './actionTypes';

export interface CheckPolicyResponse {
  needUpdate: boolean;
  policyResponse?: PolicyResponse;
}

/** The learner's answers. */
export interface PolicyRequest {
  policyId: string;
  answer: boolean;
  subPolicies: { subPolicyId: string; answer: boolean; mandatory: boolean }[];
}

export interface TrackPolicyResponse {
  success: unknown;
  messages: string[];
}

/** What the learner has accepted, as the platform keeps it. */
export interface PolicyProfile {
  policyData: {
    trackId: string;
    answer: number;
    policyId: string;
    idPolicyVersion: string;
    message: string;
    header: string;
    body: string;
  };
  subPoliciesData: { subPolicyId: string; answer: unknown; mandatory: unknown; message: string }[];
}

export interface PolicyProfileChange {
  trackId: string;
  payload: { id_policy_version: string; track_answer: unknown; sub_policy: { id: string; answer: unknown }[] };
}

/** `logout` tells whether the change ends the learner's access. */
export interface PolicyProfileChangeResponse {
  success: unknown;
  logout: boolean;
}

export const checkPolicySuccess = (checkPolicyResponse: CheckPolicyResponse) =>
  storeAction(Types.CHECK_POLICY_SUCCESS, { checkPolicyResponse });
export const updatePolicy = (policy: PolicyResponse) => storeAction(Types.UPDATE_POLICY, { policy });

export const trackPolicy = (trackPolicyRequest: PolicyRequest, callbacks?: ActionCallbacks<TrackPolicyResponse>) =>
  requestAction(Types.TRACK_POLICY_REQUEST, { trackPolicyRequest }, callbacks);
export const trackPolicySuccess = (success: unknown) =>
  storeAction(Types.TRACK_POLICY_SUCCESS, { trackPolicySuccess: success });
/** The platform refused the answers, with these messages. */
export const trackPolicyErrorMessage = (messages: string[]) => storeAction(Types.TRACK_POLICY_ERROR_MSG, { messages });
export const trackPolicyFailure = () => storeAction(Types.TRACK_POLICY_FAILURE);
export const resetTrackPolicyReducer = () => storeAction(Types.RESET_TRACK_POLICY_REDUCER);

export const getTrackPolicyProfile = (callbacks?: ActionCallbacks) =>
  requestAction(Types.GET_TRACK_POLICY_PROFILE_REQUEST, {}, callbacks);
export const getTrackPolicyProfileSuccess = (getTrackPolicyProfileResponse?: PolicyProfile) =>
  storeAction(Types.GET_TRACK_POLICY_PROFILE_SUCCESS, { getTrackPolicyProfileResponse });
export const getTrackPolicyProfileFailure = () => storeAction(Types.GET_TRACK_POLICY_PROFILE_FAILURE);
export const setTrackPolicyProfile = (
  setTrackPolicyProfileRequest: PolicyProfileChange,
  callbacks?: ActionCallbacks<boolean>,
) => requestAction(Types.SET_TRACK_POLICY_PROFILE_REQUEST, { setTrackPolicyProfileRequest }, callbacks);
export const setTrackPolicyProfileSuccess = (
  setTrackPolicyProfileResponse: PolicyProfileChangeResponse,
  callbacks?: ActionCallbacks<boolean>,
) => requestAction(Types.SET_TRACK_POLICY_PROFILE_SUCCESS, { setTrackPolicyProfileResponse }, callbacks);
export const setTrackPolicyProfileFailure = (callbacks?: ActionCallbacks<boolean>) =>
  requestAction(Types.SET_TRACK_POLICY_PROFILE_FAILURE, {}, callbacks);
