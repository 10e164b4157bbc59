import { createSelector } from '@reduxjs/toolkit';

import type { RootState } from '../rootReducer';

const getSlice = (state: RootState) => state.taskListDetailsReducer;

/** Each gives a record that the screen takes in among its properties. */
export const TaskListDetailsReducerSelectors = {
  isLoading: createSelector([(state: RootState) => getSlice(state).sendingRequest], (isLoading) => ({ isLoading })),
  getItems: createSelector([(state: RootState) => getSlice(state).items], (items) => ({ items })),
  getTotalCount: createSelector([(state: RootState) => getSlice(state).totalCount], (totalCount) => ({ totalCount })),
  getCurrentPage: createSelector([(state: RootState) => getSlice(state).currentPage], (currentPage) => ({
    currentPage,
  })),
};
