import type { RootState } from '../rootReducer';

export const TimerReducerSelectors = {
  getSlice: (state: RootState) => state.timerReducer,
};
