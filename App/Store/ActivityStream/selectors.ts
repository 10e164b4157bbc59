import type { RootState } from '../rootReducer';

export const ActivityStreamReducerSelectors = {
  getEntry: (state: RootState, uidWidget: string) => state.activityStreamReducer[uidWidget],
};
