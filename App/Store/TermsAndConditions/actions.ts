import type {
  TermsAndConditionsProfile,
  TermsAndConditionsProfileChange,
  TermsAndConditionsRequest,
  TermsAndConditionsResponse,
  TrackTermsAndConditionsResponse,
} from 'App/Mappers/TermsAndConditions/records';
import type { ActionCallbacks } from 'App/Utils/Errors/Failure';

import { requestAction, storeAction } from '../core/action';
import * as Types from './actionTypes';

export * from './actionTypes';

export const updateTermsAndConditions = (termsAndConditions: TermsAndConditionsResponse) =>
  storeAction(Types.UPDATE_TERMS_AND_CONDITIONS, { termsAndConditions });

type AcceptanceCallbacks = ActionCallbacks<TrackTermsAndConditionsResponse | undefined>;

export const trackTermsAndConditions = (
  trackTermsAndConditionsRequest: TermsAndConditionsRequest,
  callbacks?: AcceptanceCallbacks,
) => requestAction(Types.TRACK_TERMS_AND_CONDITIONS_REQUEST, { trackTermsAndConditionsRequest }, callbacks);
/** Starts a new read of the signed-in learner, which calls the callbacks once more. */
export const trackTermsAndConditionsSuccess = (success: unknown, callbacks?: AcceptanceCallbacks) =>
  requestAction(Types.TRACK_TERMS_AND_CONDITIONS_SUCCESS, { trackTermsAndConditionsSuccess: success }, callbacks);
/** The platform refused the acceptance, with these messages. */
export const trackTermsAndConditionsErrorMessage = (messages: string[]) =>
  storeAction(Types.TRACK_TERMS_AND_CONDITIONS_ERROR_MSG, { messages });
export const trackTermsAndConditionsFailure = () => storeAction(Types.TRACK_TERMS_AND_CONDITIONS_FAILURE);
export const resetTrackTermsAndConditionsReducer = () => storeAction(Types.RESET_TRACK_TERMS_AND_CONDITIONS_REDUCER);

export const getTrackTermsAndConditionsProfile = () => storeAction(Types.TRACK_TERMS_AND_CONDITIONS_PROFILE_REQUEST);
export const getTrackTermsAndConditionsProfileSuccess = (termsAndConditionsProfile?: TermsAndConditionsProfile) =>
  storeAction(Types.TRACK_TERMS_AND_CONDITIONS_PROFILE_SUCCESS, { termsAndConditionsProfile });
export const getTrackTermsAndConditionsProfileFailure = () =>
  storeAction(Types.TRACK_TERMS_AND_CONDITIONS_PROFILE_FAILURE);
export const setTrackTermsAndConditionsProfile = (
  setTrackTermsAndConditionsProfileRequest: TermsAndConditionsProfileChange,
  callbacks?: ActionCallbacks<boolean>,
) =>
  requestAction(
    Types.SET_TRACK_TERMS_AND_CONDITIONS_PROFILE_REQUEST,
    { setTrackTermsAndConditionsProfileRequest },
    callbacks,
  );
export const setTrackTermsAndConditionsProfileSuccess = (
  setTrackTermsAndConditionsProfileResponse: { success: unknown },
  callbacks?: ActionCallbacks<boolean>,
) =>
  requestAction(
    Types.SET_TRACK_TERMS_AND_CONDITIONS_PROFILE_SUCCESS,
    { setTrackTermsAndConditionsProfileResponse },
    callbacks,
  );
export const setTrackTermsAndConditionsProfileFailure = (callbacks?: ActionCallbacks<boolean>) =>
  requestAction(Types.SET_TRACK_TERMS_AND_CONDITIONS_PROFILE_FAILURE, {}, callbacks);
