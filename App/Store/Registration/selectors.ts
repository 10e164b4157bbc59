import type { RootState } from '../rootReducer';

const getSlice = (state: RootState) => state.registrationReducer;

export const RegistrationReducerSelectors = {
  isSendingRequest: (state: RootState) => getSlice(state).sendingRequest,
  getAdditionalFields: (state: RootState) => getSlice(state).additionalFields,
  getDropdownBranchCodeValues: (state: RootState) => getSlice(state).dropdownBranchCodeValues,
};
