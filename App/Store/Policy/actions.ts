import type {
  CheckPolicyResponse,
  PolicyProfile,
  PolicyProfileChange,
  PolicyProfileChangeResponse,
  PolicyRequest,
  PolicyResponse,
  TrackPolicyResponse,
} from 'App/Mappers/Policy/records';
import type { ActionCallbacks } from 'App/Utils/Errors/Failure';

import { requestAction, storeAction } from '../core/action';
import * as Types from './actionTypes';

export * from './actionTypes';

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
