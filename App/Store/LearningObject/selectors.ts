import type { RootState } from '../rootReducer';

const getSlice = (state: RootState) => state.loReducer;

export const LOReducerSelectors = {
  getSlice,
  getItems: (state: RootState) => getSlice(state).loItems,
  getLaunchParams: (state: RootState, loId: string) => getSlice(state).launchParams[loId],
  getRefresh: (state: RootState, loId: string) => getSlice(state).refreshes[loId],
  /** Nothing while the slice still holds the object before. */
  getEmbeddableLo(state: RootState, loId: string) {
    const { embeddableLo } = getSlice(state);
    return embeddableLo?.id === loId ? embeddableLo : undefined;
  },
  getHtml: (state: RootState) => getSlice(state).htmlData.htmlUrl,
  getLoadingAssignmentFiles: (state: RootState) => getSlice(state).loadingAssignmentFiles,
  isSigning: (state: RootState) => getSlice(state).sendingRequest,
};
