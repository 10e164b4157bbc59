import { createSelector } from '@reduxjs/toolkit';

import type { RootState } from '../rootReducer';

const getEntry = (state: RootState, uidWidget: string) => state.taskListReducer[uidWidget];

/** Each gives a record that the widget takes in among its properties. */
export const TaskListReducerSelectors = {
  isLoading: createSelector(
    [(state: RootState, uidWidget: string) => getEntry(state, uidWidget)?.sendingRequest ?? false],
    (isLoading) => ({ isLoading }),
  ),
  getTaskList: createSelector(
    [(state: RootState, uidWidget: string) => getEntry(state, uidWidget)?.taskList],
    (taskList) => ({ taskList }),
  ),
};
