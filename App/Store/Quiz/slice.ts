import { createReducer } from '@reduxjs/toolkit';

export interface QuizState {
  sendingRequest: boolean;
}

const initialState: QuizState = { sendingRequest: false };

export const quizReducer = createReducer(initialState, () => {});
