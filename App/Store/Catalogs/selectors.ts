import type { RootState } from '../rootReducer';

const getEntry = (state: RootState, uidWidget: string) => state.catalogsReducer[uidWidget];

export const CatalogsReducerSelectors = {
  getEntry,
  getCategories: (state: RootState, uidWidget: string) => getEntry(state, uidWidget)?.categories,
  getCategoriesStatus: (state: RootState, uidWidget: string) =>
    getEntry(state, uidWidget)?.categoriesStatus ?? 'loading',
};
