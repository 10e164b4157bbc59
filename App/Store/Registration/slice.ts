import { CLEAN_UP_REDUCERS } from '../AppConfig/actions';
import { featureReducer, type ActionsOf } from '../core/featureReducer';
import * as Actions from './actions';

export const EmailConfirmationStatus = { LOADING: 0, CONFIRMED: 1, ERROR: 2 } as const;

export interface RegistrationState {
  /** The form is being prepared. */
  initialSendingRequest: boolean;
  sendingRequest: boolean;
  additionalFields: Actions.AdditionalField[];
  dropdownBranchCodeValues: Actions.BranchCodeOption[];
  /** Why the platform refused the last registration. */
  message: Actions.FieldMessage[];
  success: boolean;
  /** The e-mail address has still to be confirmed. */
  confirmationNeeded: boolean;
  emailConfirmationStatus: (typeof EmailConfirmationStatus)[keyof typeof EmailConfirmationStatus];
}

const initialState: RegistrationState = {
  initialSendingRequest: false,
  sendingRequest: false,
  additionalFields: [],
  dropdownBranchCodeValues: [],
  message: [],
  success: false,
  confirmationNeeded: false,
  emailConfirmationStatus: EmailConfirmationStatus.LOADING,
};

export const registrationReducer = featureReducer<RegistrationState, ActionsOf<typeof Actions>>(initialState, (on) => {
  on(Actions.INIT_REGISTRATION_REQUEST, (state) => {
    state.initialSendingRequest = true;
  });
  on(Actions.INIT_REGISTRATION_SUCCESS, (state, { payload }) => {
    state.initialSendingRequest = false;
    state.dropdownBranchCodeValues = payload.branchCode;
    state.additionalFields = payload.additionalFields;
  });
  on(Actions.INIT_REGISTRATION_FAILURE, (state) => {
    state.initialSendingRequest = false;
  });

  // The form

  on([Actions.GET_ADDITIONAL_FIELDS_REQUEST, Actions.GET_ADDITIONAL_FIELDS_FAILURE], (state, { type }) => {
    state.sendingRequest = type === Actions.GET_ADDITIONAL_FIELDS_REQUEST;
    state.additionalFields = [];
    state.message = [];
  });
  on(Actions.GET_ADDITIONAL_FIELDS_SUCCESS, (state, { payload }) => {
    state.sendingRequest = false;
    state.additionalFields = payload.additionalFields;
    state.message = [];
  });
  on([Actions.GET_DROPDOWN_BRANCH_CODE_REQUEST, Actions.GET_DROPDOWN_BRANCH_CODE_FAILURE], (state) => {
    state.sendingRequest = false;
    state.dropdownBranchCodeValues = [];
    state.message = [];
  });
  on(Actions.GET_DROPDOWN_BRANCH_CODE_SUCCESS, (state, { payload }) => {
    state.sendingRequest = false;
    state.dropdownBranchCodeValues = payload.dropdownBranchCode;
    state.message = [];
  });
  // After a successful save the step stays busy until the sign-in has moved on.
  on([Actions.SET_ADDITIONAL_FIELDS_REQUEST, Actions.SET_ADDITIONAL_FIELDS_SUCCESS], (state) => {
    state.sendingRequest = true;
  });
  on(Actions.SET_ADDITIONAL_FIELDS_FAILURE, (state) => {
    state.sendingRequest = false;
  });
  on(Actions.RESET_REGISTRATION_ADDITIONAL_FIELDS_REDUCER, (state) => {
    state.additionalFields = [];
  });

  // The registration

  on([Actions.REGISTER_REQUEST, Actions.REGISTER_FAILURE], (state, { type }) => {
    state.sendingRequest = type === Actions.REGISTER_REQUEST;
    state.message = [];
    state.success = false;
  });
  on(Actions.REGISTER_SUCCESS, (state, { payload }) => {
    state.sendingRequest = false;
    state.message = [];
    state.success = true;
    state.confirmationNeeded = payload.registationStatus.confirmationNeeded;
  });
  on(Actions.REGISTER_ERROR_MSG, (state, { payload }) => {
    state.sendingRequest = false;
    state.message = payload.message;
    state.success = false;
  });
  on([Actions.QUICK_REGISTER_REQUEST, Actions.QUICK_REGISTER_FAILURE], (state, { type }) => {
    state.sendingRequest = type === Actions.QUICK_REGISTER_REQUEST;
    state.success = false;
  });
  on(Actions.QUICK_REGISTER_SUCCESS, (state) => {
    state.sendingRequest = false;
    state.success = true;
    state.message = [];
  });

  on(Actions.CONFIRM_EMAIL_REQUEST, (state) => {
    state.emailConfirmationStatus = EmailConfirmationStatus.LOADING;
  });
  on(Actions.CONFIRM_EMAIL_SUCCESS, (state) => {
    state.emailConfirmationStatus = EmailConfirmationStatus.CONFIRMED;
  });
  on([Actions.CONFIRM_EMAIL_FAILURE, Actions.CONFIRM_EMAIL_CANCEL], (state) => {
    state.emailConfirmationStatus = EmailConfirmationStatus.ERROR;
  });

  on([Actions.RESET_REGISTRATION_REDUCER, CLEAN_UP_REDUCERS], (state) => ({
    ...state,
    initialSendingRequest: false,
    sendingRequest: false,
    message: [],
    success: false,
    emailConfirmationStatus: EmailConfirmationStatus.LOADING,
  }));
});
