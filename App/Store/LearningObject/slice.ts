import { createReducer } from '@reduxjs/toolkit';

export interface LearningObjectState {
  sendingRequest: boolean;
}

const initialState: LearningObjectState = { sendingRequest: false };

export const loReducer = createReducer(initialState, () => {});
