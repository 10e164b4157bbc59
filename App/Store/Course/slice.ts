import { createReducer } from '@reduxjs/toolkit';

export interface CourseState {
  sendingRequest: boolean;
}

const initialState: CourseState = { sendingRequest: false };

export const courseReducer = createReducer(initialState, () => {});
