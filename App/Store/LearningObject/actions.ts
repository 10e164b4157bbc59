import type { ActionCallbacks } from 'App/Utils/Errors/Failure';

import { requestAction, storeAction } from '../core/action';
import type { WithCallbacks } from '../core/widgetActions';
import * as Types from './actionTypes';

export * from './actionTypes';

// The mappers of learning objects name the fields of these records.
export type EmbeddableLo = object;
export type LaunchParams = object;
export type LoItem = object;

// What a player needs to show an object

export const fetchEmbeddableLo = (loId: string, isScorm: boolean) =>
  storeAction(Types.FETCH_EMBEDDABLE_LO_REQUEST, { loId, isScorm });
export const fetchEmbeddableSuccess = (embeddableLo: EmbeddableLo, continueRequest = false) =>
  storeAction(Types.FETCH_EMBEDDABLE_LO_SUCCESS, { embeddableLo, continueRequest });
export const fetchEmbeddableFailure = () => storeAction(Types.FETCH_EMBEDDABLE_LO_FAILURE);
export const fetchLaunchParams = (loId: string, callbacks?: ActionCallbacks) =>
  requestAction(Types.FETCH_LAUNCH_PARAMS_REQUEST, { loId }, callbacks);
export const fetchLaunchParamsSuccess = (loId: string, launchParams: LaunchParams, continueRequest = false) =>
  storeAction(Types.FETCH_LAUNCH_PARAMS_SUCCESS, { loId, launchParams, continueRequest });
export const fetchLaunchParamsFailure = () => storeAction(Types.FETCH_LAUNCH_PARAMS_FAILURE);
export const getHtml = (courseId: string, loId: string) => storeAction(Types.FETCH_HTML_REQUEST, { courseId, loId });
/** `htmlUrl` is the HTML text itself. */
export const getHtmlSuccess = (htmlUrl: string, continueRequest = false) =>
  storeAction(Types.FETCH_HTML_SUCCESS, { htmlUrl, continueRequest });
export const getHtmlFailure = () => storeAction(Types.FETCH_HTML_FAILURE);
export const getGoogleDrive = ({ loId, callbacks }: WithCallbacks<{ loId: string }, string>) =>
  requestAction(Types.FETCH_GOOGLE_DRIVE_REQUEST, { loId }, callbacks);
export const getGoogleDriveSuccess = (googleDriveUrl: string, continueRequest = false) =>
  storeAction(Types.FETCH_GOOGLE_DRIVE_SUCCESS, { googleDriveUrl, continueRequest });
export const getGoogleDriveFailure = () => storeAction(Types.FETCH_GOOGLE_DRIVE_FAILURE);

// Progress

interface Tracking {
  courseId: string;
  loId: string;
  status?: string;
  /** The body for the platform. */
  payload: object;
}

interface OfflineTracking {
  courseId: string;
  /** In the player's item list. */
  currentItemIndex: number;
  trackStatus?: string;
  bookmark?: string;
  scoId?: string;
  /** SCORM run-time data by SCO. */
  cmis?: object;
}

/** The callbacks travel in the payload. */
export const trackLo = (tracking: WithCallbacks<Tracking>) => storeAction(Types.TRACK_LO_REQUEST, tracking);
export const trackLoSuccess = (courseId: string, status: string, continueRequest = false) =>
  storeAction(Types.TRACK_LO_SUCCESS, { courseId, status, continueRequest });
export const trackLoFailure = () => storeAction(Types.TRACK_LO_FAILURE);
export const offlineTrackingLo = (tracking: OfflineTracking) =>
  storeAction(Types.OFFLINE_TRACKING_LO_REQUEST, tracking);

// The player's item list

export const setLoItems = (courseId: string, callbacks?: ActionCallbacks<{ indexes: object }>) =>
  requestAction(Types.SET_LO_ITEMS, { courseId }, callbacks);
export const setLoItemsSuccess = (loItems: LoItem[]) => storeAction(Types.SET_LO_ITEMS_SUCCESS, { loItems });
export const updateLoItems = (courseId: string) => storeAction(Types.UPDATE_LO_ITEMS, { courseId });
export const updateLoItemsSuccess = (loItems: LoItem[]) => storeAction(Types.UPDATE_LO_ITEMS_SUCCESS, { loItems });
export const removeLoItems = () => storeAction(Types.REMOVE_LO_ITEMS);
export const resetReducer = () => storeAction(Types.RESET_LO_REDUCER);

// E-signature

export const putESignatureOTP = (
  courseId: string,
  fields: { identifier: string; otp: string },
  callbacks?: ActionCallbacks,
) => requestAction(Types.ESIGNATURE_SIGN_REQUEST, { ...fields, courseId }, callbacks);
export const putESignatureOTPSuccess = () => storeAction(Types.ESIGNATURE_SIGN_SUCCESS);
export const putESignatureOTPFailure = () => storeAction(Types.ESIGNATURE_SIGN_FAILURE);
export const sendESignatureMail = () => storeAction(Types.ESIGNATURE_SEND_MAIL_REQUEST);
export const sendESignatureMailFailure = () => storeAction(Types.ESIGNATURE_SEND_MAIL_FAILURE);
/** `onSuccess` receives the new recovery code. */
export const putESignatureRecovery = (
  courseId: string,
  fields: { identifier: string; recoveryCode: string },
  callbacks?: ActionCallbacks<string>,
) => requestAction(Types.ESIGNATURE_RECOVERY_REQUEST, { ...fields, courseId }, callbacks);
export const putESignatureRecoverySuccess = () => storeAction(Types.ESIGNATURE_RECOVERY_SUCCESS);
export const putESignatureRecoveryFailure = () => storeAction(Types.ESIGNATURE_RECOVERY_FAILURE);

// Assignments and slide decks

interface LocalFile {
  name: string;
  mimeType: string;
  uri: string;
}

export const assignmentUploadFile = (payload: { fileToUpload: LocalFile }, callbacks?: ActionCallbacks<object>) =>
  requestAction(Types.ASSIGNMENT_UPLOAD_FILE_REQUEST, payload, callbacks);
export const assignmentUploadFileFailure = () => storeAction(Types.ASSIGNMENT_UPLOAD_FILE_FAILURE);
export const assignmentUploadFileAbort = (payload: { uri: string }) =>
  storeAction(Types.ASSIGNMENT_UPLOAD_FILE_ABORT, payload);
export const downloadAssignmentFileRequest = (
  url: string,
  name: string,
  callbacks?: ActionCallbacks<{ uri: string; name: string }>,
) => requestAction(Types.DOWNLOAD_ASSIGNMENT_FILE_REQUEST, { url, name }, callbacks);
export const downloadAssignmentFileSuccess = (url: string) =>
  storeAction(Types.DOWNLOAD_ASSIGNMENT_FILE_SUCCESS, { url });
export const downloadAssignmentFileFailure = (url: string) =>
  storeAction(Types.DOWNLOAD_ASSIGNMENT_FILE_FAILURE, { url });

/** `onImageReady` is called once per picture. */
export const cacheImages = (
  payload: { sources: { uri: string }[] },
  onImageReady: (image: { uri: string; uriResized: string }) => void,
  callbacks?: ActionCallbacks,
) => ({ ...requestAction(Types.CACHE_IMAGES, payload, callbacks), onImageReady });
