import type { RootState } from '../rootReducer';

export const TaskListReducerSelectors = {
  getEntry: (state: RootState, uidWidget: string) => state.taskListReducer[uidWidget],
};
