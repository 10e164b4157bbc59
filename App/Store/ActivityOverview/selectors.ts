import type { RootState } from '../rootReducer';

export const ActivityOverviewReducerSelectors = {
  getEntry: (state: RootState, uidWidget: string) => state.activityOverviewReducer[uidWidget],
};
