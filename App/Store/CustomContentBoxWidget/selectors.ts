import type { RootState } from '../rootReducer';

export const CustomContentBoxReducerSelectors = {
  getSlice: (state: RootState) => state.customContentBoxWidgetReducer,
};
