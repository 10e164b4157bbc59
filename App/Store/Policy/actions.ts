import type { PolicyProfileChange, PolicyResponse } from 'App/Mappers/Policy/records';
import type { ActionCallbacks } from 'App/Utils/Errors/Failure';

import { requestAction, storeAction } from '../core/action';
import * as Types from './actionTypes';

export * from './actionTypes';

/** Reads the latest version into the slice. */
export const getPolicy = (callbacks?: ActionCallbacks) => requestAction(Types.GET_POLICY_REQUEST, {}, callbacks);
export const updatePolicy = (policy: PolicyResponse) => storeAction(Types.UPDATE_POLICY, { policy });

/** Signs the learner out when the change ends their access, and answers whether it does. */
export const setTrackPolicyProfile = (change: PolicyProfileChange, callbacks?: ActionCallbacks<boolean>) =>
  requestAction(Types.SET_TRACK_POLICY_PROFILE_REQUEST, { change }, callbacks);
