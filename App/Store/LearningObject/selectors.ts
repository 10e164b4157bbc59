import type { RootState } from '../rootReducer';

const getSlice = (state: RootState) => state.loReducer;

export const LOReducerSelectors = {
  getSlice,
  areThereMoreThanOneLO: (state: RootState) => getSlice(state).loItems.length > 1,
};
