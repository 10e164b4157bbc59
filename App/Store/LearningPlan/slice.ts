import { createReducer } from '@reduxjs/toolkit';

export type LearningPlanState = Readonly<Record<string, object>>;

const initialState: LearningPlanState = {};

export const learningPlanReducer = createReducer(initialState, () => {});
