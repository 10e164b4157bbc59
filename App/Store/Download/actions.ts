import type { ActionCallbacks } from 'App/Utils/Errors/Failure';
import type { ModalDialogFunctions, ModalDialogParams } from 'App/Utils/Overlays/Overlays.types';

import { requestAction, storeAction } from '../core/action';
import type { WithCallbacks } from '../core/widgetActions';
import * as Types from './actionTypes';

export * from './actionTypes';

/** How far the download of one learning object is. */
export interface LoDownloadStatus {
  preparing: boolean;
  error: boolean;
  /** 0 to 1. */
  progress: number;
  message?: string;
  errorMsg?: unknown;
}

/** Learning-object id to its state. */
export type LosStatus = Record<string, LoDownloadStatus>;

interface DialogFunctions {
  hideModalDialog: ModalDialogFunctions['hideModalDialog'];
  showModal: (params: ModalDialogParams) => void;
}

interface LearningObjectDownload extends DialogFunctions {
  courseId: string;
  loId: string;
  course: object;
}

interface CourseDownload extends DialogFunctions {
  courseId: string;
  loIds: string[];
  course: object;
}

interface FileDownload extends DialogFunctions {
  sourceUrl: string;
  name: string;
}

// Files of learning objects

export const downloadFileRequest = (courseId: string, loId: string, fileName: string, callbacks?: ActionCallbacks) =>
  requestAction(Types.DOWNLOAD_FILE_REQUEST, { courseId, loId, fileName }, callbacks);
export const downloadFileProgress = (loId: string, progress: number, size: number) =>
  storeAction(Types.DOWNLOAD_FILE_PROGRESS, { loId, progress, size });
export const downloadFileSuccess = (
  downloadCompleted: { loId: string; downloadPath: string; userId: string },
  continueRequest = false,
) => storeAction(Types.DOWNLOAD_FILE_SUCCESS, { downloadCompleted, continueRequest });
export const downloadFileFailure = (loId: string) => storeAction(Types.DOWNLOAD_FILE_FAILURE, { loId });

// Courses and learning objects for offline use

export const downloadLearningObjectRequest = (payload: LearningObjectDownload) =>
  storeAction(Types.DOWNLOAD_LEARNING_OBJECT_REQUEST, payload);
export const downloadLearningObjectSuccess = (
  courseId: string,
  losStatus: LosStatus,
  downloadCourse: object,
  course: object,
) => storeAction(Types.DOWNLOAD_LEARNING_OBJECT_SUCCESS, { courseId, losStatus, downloadCourse, course });
export const downloadLearningObjectFailure = () => storeAction(Types.DOWNLOAD_LEARNING_OBJECT_FAILURE);
export const downloadCourseRequest = (payload: CourseDownload) => storeAction(Types.DOWNLOAD_COURSE_REQUEST, payload);
export const downloadCourseSuccess = (downloadCourse: object, course: object, downloadableIds: string[]) =>
  storeAction(Types.DOWNLOAD_COURSE_SUCCESS, { downloadCourse, course, downloadableIds });
export const downloadCourseFailure = () => storeAction(Types.DOWNLOAD_COURSE_FAILURE);
export const updateCourseLosStatus = (courseId: string, losStatus: LosStatus) =>
  storeAction(Types.UPDATE_COURSE_LOS_STATUS, { courseId, losStatus });
export const updateProgressLo = (courseId: string, loId: string, loStatus: LosStatus) =>
  storeAction(Types.UPDATE_PROGRESS_LO, { courseId, loId, loStatus });
export const stopDownloadLoRequest = (loId: string) => storeAction(Types.STOP_DOWNLOAD_LO_REQUEST, { loId });
export const stopDownloadLoSuccess = (courseId: string, loId: string) =>
  storeAction(Types.STOP_DOWNLOAD_LO_SUCCESS, { courseId, loId });
export const updateLosCompleted = (courseId: string, loId: string) =>
  storeAction(Types.UPDATE_LOS_COMPLETED, { courseId, loId });
export const removeErrorStatus = (courseId: string, loId: string) =>
  storeAction(Types.REMOVE_ERROR_STATUS, { courseId, loId });
export const addLosDownloadAfterLogin = (losDownloaded: string[]) =>
  storeAction(Types.MAP_LOS_DOWNLOADED, { losDownloaded });

// Assets

export const downloadAssetRequest = (assetId: string, callbacks?: ActionCallbacks) =>
  requestAction(Types.DOWNLOAD_ASSET_REQUEST, { assetId }, callbacks);
export const downloadAssetProgress = (assetId: string, progress: number, size: number) =>
  storeAction(Types.DOWNLOAD_ASSET_PROGRESS, { assetId, progress, size });
export const downloadAssetSuccess = (assetId: string) => storeAction(Types.DOWNLOAD_ASSET_SUCCESS, { assetId });
export const downloadAssetFailure = (assetId: string) => storeAction(Types.DOWNLOAD_ASSET_FAILURE, { assetId });
export const stopDownloadAssetRequest = (assetId: string) =>
  storeAction(Types.STOP_ASSET_DOWNLOAD_REQUEST, { assetId });
export const stopDownloadAssetSuccess = (assetId: string) =>
  storeAction(Types.STOP_ASSET_DOWNLOAD_SUCCESS, { assetId });
export const addAssetsDownloadAfterLogin = (assetsDownloaded: string[]) =>
  storeAction(Types.MAP_ASSETS_DOWNLOADED, { assetsDownloaded });
export const removeInformalContent = (assetId: string, title: string, callbacks?: ActionCallbacks) =>
  requestAction(Types.REMOVE_INFORMAL_CONTENT_REQUEST, { assetId, title }, callbacks);
export const removeInformalContentSuccess = (assetId: string) =>
  storeAction(Types.REMOVE_INFORMAL_CONTENT_SUCCESS, { assetId });
export const removeInformalContentFailure = (assetId: string) =>
  storeAction(Types.REMOVE_INFORMAL_CONTENT_FAILURE, { assetId });

// Other files

export const getBase64FromImageUrl = (url: string, callbacks?: ActionCallbacks<string>) =>
  requestAction(Types.GET_BASE64_REQUEST, { url }, callbacks);
export const getBase64FromImageUrlSuccess = () => storeAction(Types.GET_BASE64_SUCCESS);
export const getBase64FromImageUrlFailure = () => storeAction(Types.GET_BASE64_FAILURE);
export const getGenericFileFromUrl = ({ callbacks, ...payload }: WithCallbacks<FileDownload, string>) =>
  requestAction(Types.GET_GENERIC_FILE_REQUEST, payload, callbacks);
export const getGenericFileFromUrlProgress = (progress: number) =>
  storeAction(Types.GET_GENERIC_FILE_PROGRESS, { progress });
export const getGenericFileFromUrlSuccess = () => storeAction(Types.GET_GENERIC_FILE_SUCCESS);
export const getGenericFileFromUrlFailure = () => storeAction(Types.GET_GENERIC_FILE_FAILURE);
export const getGenericFileFromUrlAbort = () => storeAction(Types.GET_GENERIC_FILE_ABORT);
export const getGenericTmpFileFromUrl = ({ callbacks, ...payload }: WithCallbacks<FileDownload, string>) =>
  requestAction(Types.GET_GENERIC_TMP_FILE_REQUEST, payload, callbacks);
export const getGenericTmpFileFromUrlSuccess = () => storeAction(Types.GET_GENERIC_TMP_FILE_SUCCESS);
export const getGenericTmpFileFromUrlFailure = () => storeAction(Types.GET_GENERIC_TMP_FILE_FAILURE);
export const getGenericTmpFileFromUrlAbort = () => storeAction(Types.GET_GENERIC_TMP_FILE_ABORT);
