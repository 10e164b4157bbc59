import type { RootState } from '../rootReducer';
import type { LosStatus } from './actions';

const getSlice = (state: RootState) => state.downloadReducer;

const noEntries: LosStatus = {};
const getLosStatus = (state: RootState, courseId: string) => getSlice(state).courseLosStatus[courseId] ?? noEntries;

export const DownloadReducerSelectors = {
  getSlice,
  /** Whether there is anything to learn from without a connection. */
  hasDownloads: (state: RootState) => getSlice(state).losCompleted.length + getSlice(state).assetsDownloaded.length > 0,
  getGenericFileProgress: (state: RootState) => getSlice(state).genericFileProgress,
  getLosStatus,
  isDownloading: (state: RootState, courseId: string) =>
    Object.values(getLosStatus(state, courseId)).some(({ error }) => !error),
};
