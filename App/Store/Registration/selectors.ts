import { AppConfigReducerSelectors } from '../AppConfig/selectors';
import type { RootState } from '../rootReducer';

const getSlice = (state: RootState) => state.registrationReducer;
const isSendingRequest = (state: RootState) => getSlice(state).sendingRequest;

export const RegistrationReducerSelectors = {
  getSlice,
  isInitialSendingRequest: (state: RootState) => getSlice(state).initialSendingRequest,
  isSendingRequest,
  isSendingRequestPostLogin: (state: RootState) =>
    isSendingRequest(state) || AppConfigReducerSelectors.getSendingRequest(state),
  getAdditionalFields: (state: RootState) => getSlice(state).additionalFields,
  getMessage: (state: RootState) => getSlice(state).message,
  isSuccess: (state: RootState) => getSlice(state).success,
  isConfirmationNeeded: (state: RootState) => getSlice(state).confirmationNeeded,
  getDropdownBranchCodeValues: (state: RootState) => getSlice(state).dropdownBranchCodeValues,
  getEmailConfirmationStatus: (state: RootState) => getSlice(state).emailConfirmationStatus,
};
