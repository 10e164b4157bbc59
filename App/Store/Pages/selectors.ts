import type { RootState } from '../rootReducer';

const getSlice = (state: RootState) => state.pagesReducer;

export const PagesReducerSelectors = {
  getSlice,
  getPagesData: (state: RootState) => getSlice(state).pagesData,
};
