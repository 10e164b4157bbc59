import type { CourseExtended } from 'App/Mappers/Course/records';
import type { DownloadCourse } from 'App/Mappers/Download/records';
import type { ActionCallbacks } from 'App/Utils/Errors/Failure';
import type { DialogFunctions } from 'App/Utils/Overlays/showNotice';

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
  /** Tells the learner of the error. */
  message?: string;
}

export const toRunningStatus = (progress: number): LoDownloadStatus => ({ preparing: false, error: false, progress });
export const toFailedStatus = (message: string): LoDownloadStatus => ({
  preparing: false,
  error: true,
  progress: 0,
  message,
});

/** With the time of asking, in milliseconds since 1970: progress that was sent later is not in it. */
export type Descriptor = DownloadCourse & { askedAt: number };

/** What has become of the download of a course or an object. */
export interface DownloadEnd {
  /** Up to the last object. Not when the learner has stopped that one, or removed the course meanwhile: then she knows. */
  hasArrived: boolean;
  hasFailed: boolean;
  /** The course has objects of a type that no device can keep. */
  isPartial: boolean;
}
type EndCallbacks = ActionCallbacks<DownloadEnd>;

type Messages = ActionCallbacks<{ message: string }>;

/** Learning-object id to its state. */
export type LosStatus = Record<string, LoDownloadStatus>;

interface LearningObjectDownload extends DialogFunctions {
  courseId: string;
  loId: string;
  course: CourseExtended;
}

interface CourseDownload extends DialogFunctions {
  courseId: string;
  loIds: string[];
  course: CourseExtended;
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
export const downloadFileSuccess = (downloadCompleted: { loId: string; downloadPath: string; userId: string }) =>
  storeAction(Types.DOWNLOAD_FILE_SUCCESS, { downloadCompleted });
export const downloadFileFailure = (loId: string) => storeAction(Types.DOWNLOAD_FILE_FAILURE, { loId });

// Courses and learning objects for offline use

/** `onSuccess` is called when all is over, also when some of it has failed. The same for a course. */
export const downloadLearningObjectRequest = (payload: LearningObjectDownload, callbacks?: EndCallbacks) =>
  requestAction(Types.DOWNLOAD_LEARNING_OBJECT_REQUEST, payload, callbacks);
export const downloadLearningObjectSuccess = (
  payload: { courseId: string; losStatus: LosStatus; downloadCourse: Descriptor; course: CourseExtended },
  callbacks?: EndCallbacks,
) => requestAction(Types.DOWNLOAD_LEARNING_OBJECT_SUCCESS, payload, callbacks);
export const downloadLearningObjectFailure = (courseId: string, loIds: string[], message: string) =>
  storeAction(Types.DOWNLOAD_LEARNING_OBJECT_FAILURE, { courseId, loIds, message });
export const downloadCourseRequest = (payload: CourseDownload, callbacks?: EndCallbacks) =>
  requestAction(Types.DOWNLOAD_COURSE_REQUEST, payload, callbacks);
export const downloadCourseSuccess = (
  payload: { downloadCourse: Descriptor; course: CourseExtended; downloadableIds: string[] },
  callbacks?: EndCallbacks,
) => requestAction(Types.DOWNLOAD_COURSE_SUCCESS, payload, callbacks);
export const downloadCourseFailure = (courseId: string, loIds: string[], message: string) =>
  storeAction(Types.DOWNLOAD_COURSE_FAILURE, { courseId, loIds, message });
export const updateCourseLosStatus = (courseId: string, losStatus: LosStatus) =>
  storeAction(Types.UPDATE_COURSE_LOS_STATUS, { courseId, losStatus });
export const updateProgressLo = (courseId: string, loId: string, loStatus: LosStatus) =>
  storeAction(Types.UPDATE_PROGRESS_LO, { courseId, loId, loStatus });
export const stopDownloadLoRequest = (loId: string) => storeAction(Types.STOP_DOWNLOAD_LO_REQUEST, { loId });
export const updateLosCompleted = (courseId: string, loId: string) =>
  storeAction(Types.UPDATE_LOS_COMPLETED, { courseId, loId });
export const removeErrorStatus = (courseId: string, loId: string) =>
  storeAction(Types.REMOVE_ERROR_STATUS, { courseId, loId });
export const addLosDownloadAfterLogin = (losDownloaded: string[]) =>
  storeAction(Types.MAP_LOS_DOWNLOADED, { losDownloaded });

// Assets

/** `onSuccess` is called twice: when the transfer begins, and when the asset is on the device. */
export const downloadAssetRequest = (assetId: string, callbacks?: Messages) =>
  requestAction(Types.DOWNLOAD_ASSET_REQUEST, { assetId }, callbacks);
export const downloadAssetProgress = (assetId: string, progress: number, size: number) =>
  storeAction(Types.DOWNLOAD_ASSET_PROGRESS, { assetId, progress, size });
export const downloadAssetSuccess = (assetId: string) => storeAction(Types.DOWNLOAD_ASSET_SUCCESS, { assetId });
export const downloadAssetFailure = (assetId: string) => storeAction(Types.DOWNLOAD_ASSET_FAILURE, { assetId });
export const stopDownloadAssetRequest = (assetId: string) =>
  storeAction(Types.STOP_ASSET_DOWNLOAD_REQUEST, { assetId });
export const addAssetsDownloadAfterLogin = (assetsDownloaded: string[]) =>
  storeAction(Types.MAP_ASSETS_DOWNLOADED, { assetsDownloaded });
export const removeInformalContent = (assetId: string, title: string, callbacks?: Messages) =>
  requestAction(Types.REMOVE_INFORMAL_CONTENT_REQUEST, { assetId, title }, callbacks);
export const removeInformalContentSuccess = (assetId: string) =>
  storeAction(Types.REMOVE_INFORMAL_CONTENT_SUCCESS, { assetId });

// Other files

export const getGenericFileFromUrl = ({ callbacks, ...payload }: WithCallbacks<FileDownload, { uri: string }>) =>
  requestAction(Types.GET_GENERIC_FILE_REQUEST, payload, callbacks);
export const getGenericFileFromUrlProgress = (progress: number) =>
  storeAction(Types.GET_GENERIC_FILE_PROGRESS, { progress });
export const getGenericFileFromUrlSuccess = () => storeAction(Types.GET_GENERIC_FILE_SUCCESS);
export const getGenericFileFromUrlFailure = () => storeAction(Types.GET_GENERIC_FILE_FAILURE);
export const getGenericFileFromUrlAbort = () => storeAction(Types.GET_GENERIC_FILE_ABORT);
export const getGenericTmpFileFromUrl = ({ callbacks, ...payload }: WithCallbacks<FileDownload, { uri: string }>) =>
  requestAction(Types.GET_GENERIC_TMP_FILE_REQUEST, payload, callbacks);
