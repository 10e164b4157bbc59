import type { RootState } from '../rootReducer';
import { toFolderKey } from './slice';

export const FileRepositoryReducerSelectors = {
  /** What a folder holds; nothing before it is loaded. */
  getItems: (state: RootState, courseId: string, nodeId: string) =>
    state.fileRepositoryReducer.folders[toFolderKey(courseId, nodeId)],
  getItemInDownload: (state: RootState) => state.fileRepositoryReducer.itemInDownload,
};
