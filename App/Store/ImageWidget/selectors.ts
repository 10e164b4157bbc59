import type { RootState } from '../rootReducer';

export const ImageWidgetReducerSelectors = {
  getSlice: (state: RootState) => state.imageWidgetReducer,
};
