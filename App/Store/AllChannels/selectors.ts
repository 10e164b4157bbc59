import type { RootState } from '../rootReducer';

export const AllChannelsReducerSelectors = {
  getEntry: (state: RootState, uidWidget: string) => state.allChannelsReducer[uidWidget],
};
