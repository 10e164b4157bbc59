import type { RootState } from '../rootReducer';

export const MyProfileReducerSelectors = {
  getEntry: (state: RootState, uidWidget: string) => state.myProfileWidgetReducer[uidWidget],
};
