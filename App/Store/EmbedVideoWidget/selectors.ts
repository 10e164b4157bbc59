import type { RootState } from '../rootReducer';

export const EmbedVideoWidgetReducerSelectors = {
  getSlice: (state: RootState) => state.embedVideoWidgetReducer,
};
