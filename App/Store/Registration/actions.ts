import type { LocalFile, PresignedUrl } from 'App/Mappers/Upload/records';
import type { ActionCallbacks } from 'App/Utils/Errors/Failure';

import { requestAction, storeAction } from '../core/action';
import * as Types from './actionTypes';

export * from './actionTypes';

/** The mapper of the platform's user fields names the fields. */
export type AdditionalField = object;

/** `value` holds the branch's name per language. */
export interface BranchCodeOption {
  key: string;
  value: { key: string; value: string }[];
}

/** Why the platform refused a registration, field by field. */
export interface FieldMessage {
  field: string;
  message: string;
}

export interface RegistrationResponse {
  tempPassword?: string;
  tokenData?: object;
  message: FieldMessage[];
  confirmationNeeded: boolean;
}

export interface AdditionalFieldsUpdate {
  additionalFields: { id: string; value: unknown }[];
  firstname: string;
  lastname: string;
  email: string;
}

export const initRegistration = () => storeAction(Types.INIT_REGISTRATION_REQUEST);
export const initRegistrationSuccess = (branchCode: BranchCodeOption[], additionalFields: AdditionalField[]) =>
  storeAction(Types.INIT_REGISTRATION_SUCCESS, { branchCode, additionalFields });
export const initRegistrationFailure = () => storeAction(Types.INIT_REGISTRATION_FAILURE);
export const initRegistrationCancel = () => storeAction(Types.INIT_REGISTRATION_CANCEL);

export const getAdditionalFields = (branch?: string, callbacks?: ActionCallbacks<AdditionalField[]>) =>
  requestAction(Types.GET_ADDITIONAL_FIELDS_REQUEST, { branch }, callbacks);
export const getAdditionalFieldsSuccess = (additionalFields: AdditionalField[]) =>
  storeAction(Types.GET_ADDITIONAL_FIELDS_SUCCESS, { additionalFields });
export const getAdditionalFieldsFailure = () => storeAction(Types.GET_ADDITIONAL_FIELDS_FAILURE);
export const setAdditionalFields = (additionalFields: AdditionalFieldsUpdate, callbacks?: ActionCallbacks) =>
  requestAction(Types.SET_ADDITIONAL_FIELDS_REQUEST, { additionalFields }, callbacks);
export const setAdditionalFieldsSuccess = () => storeAction(Types.SET_ADDITIONAL_FIELDS_SUCCESS);
export const setAdditionalFieldsFailure = () => storeAction(Types.SET_ADDITIONAL_FIELDS_FAILURE);
export const getDropdownBranchCode = () => storeAction(Types.GET_DROPDOWN_BRANCH_CODE_REQUEST);
export const getDropdownBranchCodeSuccess = (dropdownBranchCode: BranchCodeOption[]) =>
  storeAction(Types.GET_DROPDOWN_BRANCH_CODE_SUCCESS, { dropdownBranchCode });
export const getDropdownBranchCodeFailure = () => storeAction(Types.GET_DROPDOWN_BRANCH_CODE_FAILURE);

export const register = (request: object, callbacks?: ActionCallbacks<RegistrationResponse>) =>
  requestAction(Types.REGISTER_REQUEST, { register: request }, callbacks);
export const registerSuccess = (registationStatus: RegistrationResponse) =>
  storeAction(Types.REGISTER_SUCCESS, { registationStatus });
/** The platform refused the registration, with these messages. */
export const registerErrorMsg = (message: FieldMessage[]) => storeAction(Types.REGISTER_ERROR_MSG, { message });
export const registerFailure = () => storeAction(Types.REGISTER_FAILURE);
export const quickRegister = (request: object, callbacks?: ActionCallbacks) =>
  requestAction(Types.QUICK_REGISTER_REQUEST, { quick: request }, callbacks);
export const quickRegisterSuccess = () => storeAction(Types.QUICK_REGISTER_SUCCESS);
export const quickRegisterFailure = () => storeAction(Types.QUICK_REGISTER_FAILURE);

export const resetRegistrationAdditionalFields = () => storeAction(Types.RESET_REGISTRATION_ADDITIONAL_FIELDS_REDUCER);
export const resetRegistrationReducer = () => storeAction(Types.RESET_REGISTRATION_REDUCER);

export const uploadFileInAdditionalFieldsRequest = (
  payload: { fileToUpload: LocalFile },
  callbacks?: ActionCallbacks<PresignedUrl>,
) => requestAction(Types.UPLOAD_FILE_ADDITIONAL_FIELDS_REQUEST, payload, callbacks);
export const uploadFileInAdditionalFieldsFailure = () => storeAction(Types.UPLOAD_FILE_ADDITIONAL_FIELDS_FAILURE);
export const uploadFileInAdditionalFieldsAbort = (payload: { uri: string }) =>
  storeAction(Types.UPLOAD_FILE_ADDITIONAL_FIELDS_ABORT, payload);

export const confirmEmail = (payload: { token: string }, callbacks?: ActionCallbacks) =>
  requestAction(Types.CONFIRM_EMAIL_REQUEST, payload, callbacks);
export const confirmEmailSuccess = () => storeAction(Types.CONFIRM_EMAIL_SUCCESS);
export const confirmEmailFailure = () => storeAction(Types.CONFIRM_EMAIL_FAILURE);
export const confirmEmailCancel = () => storeAction(Types.CONFIRM_EMAIL_CANCEL);
