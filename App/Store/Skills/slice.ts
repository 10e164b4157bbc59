import { createReducer } from '@reduxjs/toolkit';

export interface SkillsState {
  sendingRequest: boolean;
}

const initialState: SkillsState = { sendingRequest: false };

export const skillsReducer = createReducer(initialState, () => {});
