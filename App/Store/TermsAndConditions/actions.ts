import type { TermsAndConditionsRequest, TermsAndConditionsResponse } from 'App/Mappers/TermsAndConditions/records';
import type { ActionCallbacks } from 'App/Utils/Errors/Failure';

import { requestAction, storeAction } from '../core/action';
import * as Types from './actionTypes';

export * from './actionTypes';

/** Reads the latest version into the slice. */
export const getTermsAndConditions = (callbacks?: ActionCallbacks) =>
  requestAction(Types.GET_TERMS_AND_CONDITIONS_REQUEST, {}, callbacks);
export const updateTermsAndConditions = (termsAndConditions: TermsAndConditionsResponse) =>
  storeAction(Types.UPDATE_TERMS_AND_CONDITIONS, { termsAndConditions });

/** Succeeds when the acceptance is recorded and the learner has been read anew: that record says what is still due. */
export const trackTermsAndConditions = (request: TermsAndConditionsRequest, callbacks?: ActionCallbacks) =>
  requestAction(Types.TRACK_TERMS_AND_CONDITIONS_REQUEST, { request }, callbacks);

/** Takes the learner's acceptance back. Once the platform has recorded that, the session ends. */
export const declineTermsAndConditions = (callbacks?: ActionCallbacks) =>
  requestAction(Types.DECLINE_TERMS_AND_CONDITIONS_REQUEST, {}, callbacks);
