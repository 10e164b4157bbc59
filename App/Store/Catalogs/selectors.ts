import type { RootState } from '../rootReducer';

const getSlice = (state: RootState) => state.catalogsReducer;
const getCatalogsWidgetById = (state: RootState, uidWidget: string) => getSlice(state)[uidWidget];

export const CatalogsReducerSelectors = {
  getSlice,
  getCatalogsWidgetById,
  isSendingRequest: (state: RootState, uidWidget: string) =>
    getCatalogsWidgetById(state, uidWidget)?.sendingRequest ?? false,
  getCatalogData: (state: RootState, uidWidget: string) => getCatalogsWidgetById(state, uidWidget)?.catalogData,
  getFilters: (state: RootState, uidWidget: string) => getCatalogsWidgetById(state, uidWidget)?.filters,
  getSort: (state: RootState, uidWidget: string) => getCatalogsWidgetById(state, uidWidget)?.sort,
  getSelectedCategoryId: (state: RootState, uidWidget: string) =>
    getCatalogsWidgetById(state, uidWidget)?.filters?.categoryId,
  getCategories: (state: RootState, uidWidget: string) => getCatalogsWidgetById(state, uidWidget)?.categories,
  hasMoreData: (state: RootState, uidWidget: string) => getCatalogsWidgetById(state, uidWidget)?.hasMoreData,
};
