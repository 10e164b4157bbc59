import { createReducer } from '@reduxjs/toolkit';

export type GamificationState = Readonly<Record<string, object>>;

const initialState: GamificationState = {};

export const gamificationReducer = createReducer(initialState, () => {});
