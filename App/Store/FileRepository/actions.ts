import type { FileData, FileRepositoryItem } from 'App/Mappers/FileRepository/records';
import type { ActionCallbacks } from 'App/Utils/Errors/Failure';

import { requestAction, storeAction } from '../core/action';
import * as Types from './actionTypes';

export * from './actionTypes';

/** Where a document can be read, for a while, and what it is called. */
export interface DocumentSource {
  url: string;
  originalFilename: string;
}

export const getCourseFilesTree = (courseId: string, nodeId: string, callbacks?: ActionCallbacks) =>
  requestAction(Types.GET_COURSE_FILES_TREE_REQUEST, { courseId, nodeId }, callbacks);
export const getCourseFilesTreeSuccess = (courseId: string, nodeId: string, items: FileRepositoryItem[]) =>
  storeAction(Types.GET_COURSE_FILES_TREE_SUCCESS, { courseId, nodeId, items });

interface DocumentRequest {
  courseId: string;
  nodeId: string;
  /** `getGenericFileFromUrl` follows: the document stays in progress until that ends. */
  isDownload: boolean;
}

export const getCourseFile = (request: DocumentRequest, callbacks?: ActionCallbacks<DocumentSource>) =>
  requestAction(Types.GET_COURSE_FILE_REQUEST, request, callbacks);
export const getCourseFileSuccess = (isDownload: boolean) => storeAction(Types.GET_COURSE_FILE_SUCCESS, { isDownload });
export const getCourseFileFailure = () => storeAction(Types.GET_COURSE_FILE_FAILURE);
/** Also ends the download that has followed. */
export const getCourseFileAbort = () => storeAction(Types.GET_COURSE_FILE_ABORT);

export const getCourseLink = (courseId: string, nodeId: string, callbacks?: ActionCallbacks<FileData>) =>
  requestAction(Types.GET_COURSE_LINK_REQUEST, { courseId, nodeId }, callbacks);

/** The learner has left the repository: its folders are forgotten, and whatever is under way ends. */
export const fileRepositoryReset = () => storeAction(Types.FILE_REPOSITORY_RESET);
