import type { EmbeddableLo, LaunchParams, LoItem } from 'App/Mappers/LearningObject/records';
import type { LocalFile, PresignedUrl } from 'App/Mappers/Upload/records';
import type { OfflineReport, Reporter } from 'App/Offline/Progress/reports';
import type { ActionCallbacks } from 'App/Utils/Errors/Failure';

import { requestAction, storeAction } from '../core/action';
import * as Types from './actionTypes';

export * from './actionTypes';

// What a player needs to show an object

export const fetchEmbeddableLo = (loId: string, isScorm: boolean, callbacks?: ActionCallbacks) =>
  requestAction(Types.FETCH_EMBEDDABLE_LO_REQUEST, { loId, isScorm }, callbacks);
export const fetchEmbeddableSuccess = (embeddableLo: EmbeddableLo) =>
  storeAction(Types.FETCH_EMBEDDABLE_LO_SUCCESS, { embeddableLo });
export const fetchLaunchParams = (loId: string, callbacks?: ActionCallbacks) =>
  requestAction(Types.FETCH_LAUNCH_PARAMS_REQUEST, { loId, isRefresh: false }, callbacks);
/** After a change. Nobody has asked for this read, so only the player tells of its failure. */
export const refreshLaunchParams = (loId: string) =>
  requestAction(Types.FETCH_LAUNCH_PARAMS_REQUEST, { loId, isRefresh: true }, undefined);
export const fetchLaunchParamsSuccess = (loId: string, launchParams: LaunchParams) =>
  storeAction(Types.FETCH_LAUNCH_PARAMS_SUCCESS, { loId, launchParams });
export const fetchLaunchParamsFailure = (loId: string) => storeAction(Types.FETCH_LAUNCH_PARAMS_FAILURE, { loId });
export const getHtml = (courseId: string, loId: string, callbacks?: ActionCallbacks) =>
  requestAction(Types.FETCH_HTML_REQUEST, { courseId, loId }, callbacks);
/** `htmlUrl` is the HTML text itself. */
export const getHtmlSuccess = (htmlUrl: string) => storeAction(Types.FETCH_HTML_SUCCESS, { htmlUrl });

// Progress

export interface Report {
  /** Stays in the client: "completed" has the course fetched anew. */
  status?: string;
  /** The body for the platform; without it the report says that the object has been opened. */
  payload?: object;
}

interface SentReport extends Report {
  courseId: string;
  loId: string;
  /** Nobody waits for it, and nothing sends it again: without a connection it goes until the platform has heard of it. */
  isLasting?: boolean;
}

export const trackLo = (report: SentReport, callbacks?: ActionCallbacks) =>
  requestAction(Types.TRACK_LO_REQUEST, report, callbacks);
export const trackLoSuccess = (courseId: string, status: string) =>
  storeAction(Types.TRACK_LO_SUCCESS, { courseId, status });
/** `onSuccess` is called when the report is stored, and the item list shows it. */
export const offlineTrackingLo = (reporter: Reporter, report: OfflineReport, callbacks?: ActionCallbacks) =>
  requestAction(Types.OFFLINE_TRACKING_LO_REQUEST, { reporter, report }, callbacks);

// The player's item list

/** `indexes` are the ids of the items, in their order. */
export const setLoItems = (courseId: string, callbacks?: ActionCallbacks<{ indexes: string[] }>) =>
  requestAction(Types.SET_LO_ITEMS, { courseId }, callbacks);
export const setLoItemsSuccess = (loItems: LoItem[]) => storeAction(Types.SET_LO_ITEMS_SUCCESS, { loItems });
export const updateLoItems = (courseId: string) => storeAction(Types.UPDATE_LO_ITEMS, { courseId });
export const resetReducer = () => storeAction(Types.RESET_LO_REDUCER);

// E-signature

export const putESignatureOTP = (
  courseId: string,
  fields: { identifier: string; otp: string },
  callbacks?: ActionCallbacks,
) => requestAction(Types.ESIGNATURE_SIGN_REQUEST, { ...fields, courseId }, callbacks);
export const putESignatureOTPSuccess = () => storeAction(Types.ESIGNATURE_SIGN_SUCCESS);
export const putESignatureOTPFailure = () => storeAction(Types.ESIGNATURE_SIGN_FAILURE);
/** `onSuccess` receives the new recovery code, unless it was lost with the answer to an earlier try. */
export const putESignatureRecovery = (
  courseId: string,
  fields: { identifier: string; recoveryCode: string },
  callbacks?: ActionCallbacks<string | undefined>,
) => requestAction(Types.ESIGNATURE_RECOVERY_REQUEST, { ...fields, courseId }, callbacks);
export const putESignatureRecoverySuccess = () => storeAction(Types.ESIGNATURE_RECOVERY_SUCCESS);
export const putESignatureRecoveryFailure = () => storeAction(Types.ESIGNATURE_RECOVERY_FAILURE);

// Assignments and slide decks

export const assignmentUploadFile = (payload: { fileToUpload: LocalFile }, callbacks?: ActionCallbacks<PresignedUrl>) =>
  requestAction(Types.ASSIGNMENT_UPLOAD_FILE_REQUEST, payload, callbacks);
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
