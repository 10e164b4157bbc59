import { none } from '../core/none';
import { DownloadReducerSelectors } from '../Download/selectors';
import type { RootState } from '../rootReducer';
import { FileRepositoryDownloadInfoStatus, FileRepositoryType, type FileRepositoryItem } from './actions';

const getSlice = (state: RootState) => state.fileRepositoryReducer;
const getFolderByNodeId = (state: RootState, nodeId: string) => getSlice(state).folders[nodeId];
const getDownloadInfo = (state: RootState) => getSlice(state).currentDownloadInfo;
const getDownloadInfoStatus = (state: RootState) => getDownloadInfo(state).status;

export const FileRepositoryReducerSelectors = {
  isSendingRequest: (state: RootState) => getSlice(state).sendingRequest,

  // By node id
  getFolderByNodeId,
  getItems: (state: RootState, nodeId: string): readonly FileRepositoryItem[] =>
    getFolderByNodeId(state, nodeId)?.items ?? none,
  isRoot: (state: RootState, nodeId: string) => getFolderByNodeId(state, nodeId)?.isRoot ?? false,
  isFolderLoaded: (state: RootState, nodeId: string) => getFolderByNodeId(state, nodeId) !== undefined,

  getLinkUrl: (state: RootState) => getSlice(state).currentLink?.url ?? '',
  getLinkTitle: (state: RootState) => getSlice(state).currentLink?.title ?? '',

  // The document that is being fetched. What the record does not hold is not known yet.
  getDownloadInfoStatus,
  getDownloadInfoItemId: (state: RootState) => {
    const info = getDownloadInfo(state);
    return 'itemId' in info ? info.itemId : undefined;
  },
  getUrlFile: (state: RootState) => {
    const info = getDownloadInfo(state);
    return 'urlFile' in info ? info.urlFile : '';
  },
  getOriginalFilename: (state: RootState) => {
    const info = getDownloadInfo(state);
    return 'originalFilename' in info ? info.originalFilename : '';
  },
  getFileType: (state: RootState) => {
    const info = getDownloadInfo(state);
    return 'fileType' in info ? info.fileType : FileRepositoryType.UNKNOWN;
  },
  isDownloadInProgress: (state: RootState) =>
    getDownloadInfoStatus(state) === FileRepositoryDownloadInfoStatus.IN_PROGRESS ||
    DownloadReducerSelectors.getSendingRequest(state),
};
