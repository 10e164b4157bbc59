import type { RootState } from '../rootReducer';
import type { LosStatus } from './actions';

const getSlice = (state: RootState) => state.downloadReducer;

const noEntries: LosStatus = {};
const getLosStatus = (state: RootState, courseId: string) => getSlice(state).courseLosStatus[courseId] ?? noEntries;

/** Of how many objects the course's download still has to come to an end. */
const countDownloading = (state: RootState, courseId: string) =>
  Object.values(getLosStatus(state, courseId)).filter(({ error }) => !error).length;

const countObjects = (state: RootState) => getSlice(state).losCompleted.length;
const countAssets = (state: RootState) => getSlice(state).assetsDownloaded.length;

export const DownloadReducerSelectors = {
  getSlice,
  countObjects,
  countAssets,
  /** Whether there is anything to learn from without a connection. */
  hasDownloads: (state: RootState) => countObjects(state) + countAssets(state) > 0,
  getGenericFileProgress: (state: RootState) => getSlice(state).genericFileProgress,
  getLosStatus,
  countDownloading,
  isDownloading: (state: RootState, courseId: string) => countDownloading(state, courseId) > 0,
};
