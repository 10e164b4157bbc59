import type { RootState } from '../rootReducer';

export const MyChannelReducerSelectors = {
  getEntry: (state: RootState, uidWidget: string) => state.myChannelReducer[uidWidget],
};
