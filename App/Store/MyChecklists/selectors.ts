import type { RootState } from '../rootReducer';

export const MyChecklistsReducerSelectors = {
  getEntry: (state: RootState, uidWidget: string) => state.myChecklistsReducer[uidWidget],
};
