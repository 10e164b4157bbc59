import type { RootState } from '../rootReducer';

export const SearchReducerSelectors = {
  getSlice: (state: RootState) => state.searchReducer,
};
