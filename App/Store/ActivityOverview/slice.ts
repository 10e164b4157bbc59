import { createReducer } from '@reduxjs/toolkit';

export type ActivityOverviewState = Readonly<Record<string, object>>;

const initialState: ActivityOverviewState = {};

export const activityOverviewReducer = createReducer(initialState, () => {});
