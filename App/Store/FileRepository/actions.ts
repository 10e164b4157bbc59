import type { FileRepositoryItem } from 'App/Mappers/FileRepository/records';
import type { ActionCallbacks } from 'App/Utils/Errors/Failure';
import type { DialogFunctions } from 'App/Utils/Overlays/showNotice';

import { requestAction, storeAction } from '../core/action';
import type { WithCallbacks } from '../core/widgetActions';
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
}

export const getCourseFile = (request: DocumentRequest, callbacks?: ActionCallbacks<DocumentSource>) =>
  requestAction(Types.GET_COURSE_FILE_REQUEST, request, callbacks);
export const getCourseFileSuccess = () => storeAction(Types.GET_COURSE_FILE_SUCCESS);
export const getCourseFileFailure = () => storeAction(Types.GET_COURSE_FILE_FAILURE);
/** Finds the document and saves it, also when the learner has left its folder. `onSuccess` receives the file. */
export const downloadCourseFile = ({
  callbacks,
  ...payload
}: WithCallbacks<DocumentRequest & DialogFunctions, { uri: string }>) =>
  requestAction(Types.DOWNLOAD_COURSE_FILE_REQUEST, payload, callbacks);
/** For both. */
export const getCourseFileAbort = () => storeAction(Types.GET_COURSE_FILE_ABORT);

/** The learner has left the repository: its folders are forgotten, and whatever is under way ends. */
export const fileRepositoryReset = () => storeAction(Types.FILE_REPOSITORY_RESET);
