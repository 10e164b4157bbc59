import type { RootState } from '../rootReducer';
import type { TimerEntry } from './slice';

export const TimerReducerSelectors = {
  getTimer: (state: RootState, id: string): TimerEntry | undefined => state.timerReducer[id],
};
