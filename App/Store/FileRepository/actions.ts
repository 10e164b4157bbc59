import type { ActionCallbacks } from 'App/Utils/Errors/Failure';

import { requestAction, storeAction } from '../core/action';
import * as Types from './actionTypes';

export * from './actionTypes';

export const FileRepositoryType = {
  POWERPOINT: 'powerpoint',
  EXCEL: 'excel',
  WORD: 'word',
  PDF: 'pdf',
  TEXT: 'text',
  VIDEO: 'video',
  IMAGE: 'image',
  ARCHIVE: 'archive',
  AUDIO: 'audio',
  /** Folders and links. */
  EMPTY: '',
  UNKNOWN: 'unknown',
} as const;

export const FileRepositoryDownloadInfoStatus = {
  UNDEFINED: 'undefined',
  IN_PROGRESS: 'in_progress',
  COMPLETED: 'completed',
  ERROR: 'error',
} as const;

export interface FileRepositoryItem {
  id: string;
  title: string;
  /** A value of `FileRepositoryType`, or another word of the platform. */
  type?: string;
  icon?: string;
}

export interface FileRepositoryFolder {
  id: string;
  title: string;
  parentId: string;
  parentTitle: string;
  isRoot: boolean;
  items: FileRepositoryItem[];
}

export const getCourseFilesTree = (courseId: string, nodeId: string, callbacks?: ActionCallbacks) =>
  requestAction(Types.GET_COURSE_FILES_TREE_REQUEST, { courseId, nodeId }, callbacks);
export const getCourseFilesTreeSuccess = (nodeId: string, folder: FileRepositoryFolder) =>
  storeAction(Types.GET_COURSE_FILES_TREE_SUCCESS, { nodeId, folder });
export const getCourseFilesTreeFailure = () => storeAction(Types.GET_COURSE_FILES_TREE_FAILURE);

export const getCourseFile = (
  fileId: string,
  courseId: string,
  fileType: string | undefined,
  callbacks?: ActionCallbacks,
) => requestAction(Types.GET_COURSE_FILE_REQUEST, { fileId, courseId, fileType }, callbacks);
export const getCourseFileSuccess = (fileId: string, url: string, originalFilename: string, fileType?: string) =>
  storeAction(Types.GET_COURSE_FILE_SUCCESS, { fileId, url, originalFilename, fileType });
export const getCourseFileFailure = () => storeAction(Types.GET_COURSE_FILE_FAILURE);
export const getCourseFileAbort = () => storeAction(Types.GET_COURSE_FILE_ABORT);

export const getCourseLink = (nodeId: string, courseId: string, callbacks?: ActionCallbacks) =>
  requestAction(Types.GET_COURSE_LINK_REQUEST, { nodeId, courseId }, callbacks);
export const getCourseLinkSuccess = (url: string, title: string) =>
  storeAction(Types.GET_COURSE_LINK_SUCCESS, { url, title });
export const getCourseLinkFailure = () => storeAction(Types.GET_COURSE_LINK_FAILURE);

export const fileRepositoryReset = () => storeAction(Types.FILE_REPOSITORY_RESET);
