import { createReducer } from '@reduxjs/toolkit';

export type TaskListState = Readonly<Record<string, object>>;

const initialState: TaskListState = {};

export const taskListReducer = createReducer(initialState, () => {});
