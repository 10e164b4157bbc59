import type { RootState } from '../rootReducer';
import type { TimerEntry } from './slice';

export const TimerReducerSelectors = {
  getSlice: (state: RootState) => state.timerReducer,
  getTimer: (state: RootState, id: string): TimerEntry | undefined => state.timerReducer[id],
};
