import { createReducer } from '@reduxjs/toolkit';

export interface AnswersState {
  sendingRequest: boolean;
}

const initialState: AnswersState = { sendingRequest: false };

export const answersReducer = createReducer(initialState, () => {});
