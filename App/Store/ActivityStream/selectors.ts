import type { RootState } from '../rootReducer';

export const ActivityStreamReducerSelectors = {
  getSlice: (state: RootState) => state.activityStreamReducer,
};
