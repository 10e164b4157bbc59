import type {
  AdditionalField,
  AdditionalFieldsUpdate,
  BranchCodeOption,
  QuickRegistrationRequest,
  RegistrationResponse,
} from 'App/Mappers/Registration/records';
import type { LocalFile, PresignedUrl } from 'App/Mappers/Upload/records';
import type { ActionCallbacks } from 'App/Utils/Errors/Failure';

import { requestAction, storeAction } from '../core/action';
import * as Types from './actionTypes';

export * from './actionTypes';

/** Reads all that the form shows: policy, terms, and the branches or the additional fields. */
export const initRegistration = (callbacks?: ActionCallbacks) =>
  requestAction(Types.INIT_REGISTRATION_REQUEST, {}, callbacks);
export const initRegistrationSuccess = (branchCode: BranchCodeOption[], additionalFields: AdditionalField[]) =>
  storeAction(Types.INIT_REGISTRATION_SUCCESS, { branchCode, additionalFields });

/** Those of the signed-in learner; for a visitor, those of the branch. */
export const getAdditionalFields = (branch?: string, callbacks?: ActionCallbacks<AdditionalField[]>) =>
  requestAction(Types.GET_ADDITIONAL_FIELDS_REQUEST, { branch }, callbacks);
export const getAdditionalFieldsSuccess = (additionalFields: AdditionalField[]) =>
  storeAction(Types.GET_ADDITIONAL_FIELDS_SUCCESS, { additionalFields });
export const getAdditionalFieldsFailure = () => storeAction(Types.GET_ADDITIONAL_FIELDS_FAILURE);

export const setAdditionalFields = (update: AdditionalFieldsUpdate, callbacks?: ActionCallbacks) =>
  requestAction(Types.SET_ADDITIONAL_FIELDS_REQUEST, { update }, callbacks);
export const setAdditionalFieldsSuccess = ({ firstname, lastname }: AdditionalFieldsUpdate) =>
  storeAction(Types.SET_ADDITIONAL_FIELDS_SUCCESS, { firstname, lastname });

/**
 * `onSuccess` gets the platform's answer, which is a refusal when it has messages. A newcomer whom the platform signs in at once
 * has been led on by then.
 */
export const quickRegister = (request: QuickRegistrationRequest, callbacks?: ActionCallbacks<RegistrationResponse>) =>
  requestAction(Types.QUICK_REGISTER_REQUEST, { request }, callbacks);

export const uploadFileInAdditionalFieldsRequest = (
  payload: { fileToUpload: LocalFile },
  callbacks?: ActionCallbacks<PresignedUrl>,
) => requestAction(Types.UPLOAD_FILE_ADDITIONAL_FIELDS_REQUEST, payload, callbacks);
export const uploadFileInAdditionalFieldsAbort = (payload: { uri: string }) =>
  storeAction(Types.UPLOAD_FILE_ADDITIONAL_FIELDS_ABORT, payload);
