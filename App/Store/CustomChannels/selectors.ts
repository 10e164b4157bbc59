import type { RootState } from '../rootReducer';

export const CustomChannelsReducerSelectors = {
  getEntry: (state: RootState, uidWidget: string) => state.customChannelsReducer[uidWidget],
};
