import type { RootState } from '../rootReducer';

const getSlice = (state: RootState) => state.downloadReducer;

export const DownloadReducerSelectors = {
  getSlice,
  getSendingRequest: (state: RootState) => getSlice(state).sendingRequest,
  getGenericFileProgress: (state: RootState) => getSlice(state).genericFileProgress,
};
