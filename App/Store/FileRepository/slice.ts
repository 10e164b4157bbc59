import type { FileRepositoryItem } from 'App/Mappers/FileRepository/records';

import { featureReducer, type ActionsOf } from '../core/featureReducer';
import * as DownloadActions from '../Download/actions';
import * as Actions from './actions';

export interface FileRepositoryState {
  /** By `toFolderKey`: what each folder holds that was opened during this visit. */
  folders: Record<string, FileRepositoryItem[]>;
  /** Id of the document that is being fetched. */
  itemInDownload?: string;
}

const initialState: FileRepositoryState = { folders: {} };

/** All courses call their root folder "0". */
export const toFolderKey = (courseId: string, nodeId: string): string => `${courseId}/${nodeId}`;

export const fileRepositoryReducer = featureReducer<
  FileRepositoryState,
  ActionsOf<typeof Actions> | ActionsOf<typeof DownloadActions>
>(initialState, (on) => {
  on(Actions.GET_COURSE_FILES_TREE_SUCCESS, (state, { payload: { courseId, nodeId, items } }) => {
    state.folders[toFolderKey(courseId, nodeId)] = items;
  });

  on([Actions.GET_COURSE_FILE_REQUEST, Actions.DOWNLOAD_COURSE_FILE_REQUEST], (state, { payload }) => {
    state.itemInDownload = payload.nodeId;
  });
  on(
    [
      Actions.GET_COURSE_FILE_SUCCESS,
      Actions.GET_COURSE_FILE_FAILURE,
      Actions.GET_COURSE_FILE_ABORT,
      DownloadActions.GET_GENERIC_FILE_SUCCESS,
      DownloadActions.GET_GENERIC_FILE_FAILURE,
      DownloadActions.GET_GENERIC_FILE_ABORT,
    ],
    (state) => {
      delete state.itemInDownload;
    },
  );

  on(Actions.FILE_REPOSITORY_RESET, () => initialState);
});
