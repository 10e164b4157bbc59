import type { RootState } from '../rootReducer';

export const MyProfileReducerSelectors = {
  getSlice: (state: RootState) => state.myProfileWidgetReducer,
};
