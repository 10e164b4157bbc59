import { createReducer } from '@reduxjs/toolkit';

export interface TaskListDetailsState {
  sendingRequest: boolean;
}

const initialState: TaskListDetailsState = { sendingRequest: false };

export const taskListDetailsReducer = createReducer(initialState, () => {});
