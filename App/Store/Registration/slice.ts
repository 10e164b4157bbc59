import type { AdditionalField, BranchCodeOption } from 'App/Mappers/Registration/records';

import { CLEAN_UP_REDUCERS } from '../AppConfig/actions';
import { featureReducer, type ActionsOf } from '../core/featureReducer';
import * as Actions from './actions';

interface RegistrationState {
  /** The additional fields are being read. */
  sendingRequest: boolean;
  additionalFields: AdditionalField[];
  dropdownBranchCodeValues: BranchCodeOption[];
}

const initialState: RegistrationState = { sendingRequest: false, additionalFields: [], dropdownBranchCodeValues: [] };

export const registrationReducer = featureReducer<RegistrationState, ActionsOf<typeof Actions>>(initialState, (on) => {
  on(Actions.INIT_REGISTRATION_SUCCESS, (_state, { payload }) => ({
    sendingRequest: false,
    additionalFields: payload.additionalFields,
    dropdownBranchCodeValues: payload.branchCode,
  }));
  // The fields of the last branch must not serve for the next.
  on(Actions.GET_ADDITIONAL_FIELDS_REQUEST, (state) => {
    state.sendingRequest = true;
    state.additionalFields = [];
  });
  on(Actions.GET_ADDITIONAL_FIELDS_SUCCESS, (state, { payload }) => {
    state.sendingRequest = false;
    state.additionalFields = payload.additionalFields;
  });
  on([Actions.GET_ADDITIONAL_FIELDS_FAILURE, CLEAN_UP_REDUCERS], (state) => {
    state.sendingRequest = false;
  });
});
