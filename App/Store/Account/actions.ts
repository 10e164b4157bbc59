import type { AdditionalField } from 'App/Mappers/Registration/records';
import type { UserProfileFields } from 'App/Mappers/UserProfile/mappers';
import type { ActionCallbacks } from 'App/Utils/Errors/Failure';

import { requestAction, storeAction } from '../core/action';
import type { WithCallbacks } from '../core/widgetActions';

export const CHANGE_PASSWORD_REQUEST = 'CHANGE_PASSWORD_REQUEST';
export const DELETE_ACCOUNT_REQUEST = 'DELETE_ACCOUNT_REQUEST';
export const FETCH_ACCOUNT_DELETION_DATE_REQUEST = 'FETCH_ACCOUNT_DELETION_DATE_REQUEST';
export const FETCH_ACCOUNT_DELETION_DATE_SUCCESS = 'FETCH_ACCOUNT_DELETION_DATE_SUCCESS';
export const FETCH_ACCOUNT_DELETION_DATE_FAILURE = 'FETCH_ACCOUNT_DELETION_DATE_FAILURE';
export const GET_USER_PROFILE_FIELDS = 'GET_USER_PROFILE_FIELDS';
export const UPDATE_USER_PROFILE_FIELDS = 'UPDATE_USER_PROFILE_FIELDS';
export const UPDATE_USER_PROFILE_FIELDS_SUCCESS = 'UPDATE_USER_PROFILE_FIELDS_SUCCESS';
export const UPLOAD_AVATAR_REQUEST = 'UPLOAD_AVATAR_REQUEST';

// Password

export const changePassword = ({
  callbacks,
  ...payload
}: WithCallbacks<{ oldPassword: string; newPassword: string }>) =>
  requestAction(CHANGE_PASSWORD_REQUEST, payload, callbacks);

// Deletion

/** Succeeds when the platform has taken the request and its day is kept. A refusal has the code 0 and the reason. */
export const deleteAccount = (callbacks?: ActionCallbacks) => requestAction(DELETE_ACCOUNT_REQUEST, {}, callbacks);
export const getAccountDeletionRequestData = (callbacks?: ActionCallbacks) =>
  requestAction(FETCH_ACCOUNT_DELETION_DATE_REQUEST, {}, callbacks);
export const getAccountDeletionRequestDataSuccess = (resultAccountDeletionData: readonly string[]) =>
  storeAction(FETCH_ACCOUNT_DELETION_DATE_SUCCESS, { resultAccountDeletionData });
export const getAccountDeletionRequestDataFailure = () => storeAction(FETCH_ACCOUNT_DELETION_DATE_FAILURE);

// Profile fields and avatar

/** Answers the additional fields; the names and the address stand with the signed-in learner, who is read along. */
export const getUserProfileFields = (callbacks?: ActionCallbacks<readonly AdditionalField[]>) =>
  requestAction(GET_USER_PROFILE_FIELDS, {}, callbacks);
/** Answers the additional fields as they stand afterwards. */
export const updateUserProfileFields = (
  userFields: UserProfileFields,
  callbacks?: ActionCallbacks<readonly AdditionalField[]>,
) => requestAction(UPDATE_USER_PROFILE_FIELDS, { userFields }, callbacks);
export const updateUserProfileFieldsSuccess = ({ firstName, lastName, email }: UserProfileFields) =>
  storeAction(UPDATE_USER_PROFILE_FIELDS_SUCCESS, { firstname: firstName, lastname: lastName, email });
/** `uri` and MIME type of the picture. */
export const uploadAvatar = (uri: string, type: string, callbacks?: ActionCallbacks) =>
  requestAction(UPLOAD_AVATAR_REQUEST, { uri, type }, callbacks);
