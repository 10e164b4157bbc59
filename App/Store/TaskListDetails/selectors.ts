import type { RootState } from '../rootReducer';

export const TaskListDetailsReducerSelectors = {
  getEntry: (state: RootState, uidScreen: string) => state.taskListDetailsReducer[uidScreen],
};
