import { featureReducer, type ActionsOf } from '../core/featureReducer';
import * as Actions from './actions';

/** The document that is being fetched. */
export type FileRepositoryDownloadInfo =
  | { status: 'undefined' | 'error' }
  | { status: 'in_progress'; itemId: string }
  | { status: 'completed'; itemId: string; urlFile: string; originalFilename: string; fileType?: string | undefined };

export interface FileRepositoryState {
  /** By node id: every folder that was opened. */
  folders: Record<string, Actions.FileRepositoryFolder>;
  sendingRequest: boolean;
  currentDownloadInfo: FileRepositoryDownloadInfo;
  currentLink?: { url: string; title: string; sendingRequest: boolean };
}

export const initialState: FileRepositoryState = {
  folders: {},
  sendingRequest: false,
  currentDownloadInfo: { status: Actions.FileRepositoryDownloadInfoStatus.UNDEFINED },
};

const { IN_PROGRESS, COMPLETED, ERROR, UNDEFINED } = Actions.FileRepositoryDownloadInfoStatus;

export const fileRepositoryReducer = featureReducer<FileRepositoryState, ActionsOf<typeof Actions>>(
  initialState,
  (on) => {
    on(Actions.GET_COURSE_FILES_TREE_REQUEST, (state) => {
      state.sendingRequest = true;
    });
    on(Actions.GET_COURSE_FILES_TREE_SUCCESS, (state, { payload }) => {
      state.folders[payload.nodeId] = payload.folder;
      state.sendingRequest = false;
    });
    on(Actions.GET_COURSE_FILES_TREE_FAILURE, (state) => {
      state.sendingRequest = false;
    });

    on(Actions.GET_COURSE_FILE_REQUEST, (state, { payload }) => {
      state.currentDownloadInfo = { status: IN_PROGRESS, itemId: payload.fileId };
    });
    on(Actions.GET_COURSE_FILE_SUCCESS, (state, { payload: { fileId, url, originalFilename, fileType } }) => {
      state.currentDownloadInfo = { status: COMPLETED, itemId: fileId, urlFile: url, originalFilename, fileType };
    });
    on(Actions.GET_COURSE_FILE_FAILURE, (state) => {
      state.currentDownloadInfo = { status: ERROR };
    });
    on(Actions.GET_COURSE_FILE_ABORT, (state) => {
      state.currentDownloadInfo = { status: UNDEFINED };
    });

    on([Actions.GET_COURSE_LINK_REQUEST, Actions.GET_COURSE_LINK_FAILURE], (state, { type }) => {
      state.currentLink = { url: '', title: '', sendingRequest: type === Actions.GET_COURSE_LINK_REQUEST };
    });
    on(Actions.GET_COURSE_LINK_SUCCESS, (state, { payload: { url, title } }) => {
      state.currentLink = { url, title, sendingRequest: false };
    });

    on(Actions.FILE_REPOSITORY_RESET, () => initialState);
  },
);
