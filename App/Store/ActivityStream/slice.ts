import { createReducer } from '@reduxjs/toolkit';

export type ActivityStreamState = Readonly<Record<string, object>>;

const initialState: ActivityStreamState = {};

export const activityStreamReducer = createReducer(initialState, () => {});
