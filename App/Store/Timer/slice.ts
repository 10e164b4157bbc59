import { createReducer } from '@reduxjs/toolkit';

export interface TimerState {
  sendingRequest: boolean;
}

const initialState: TimerState = { sendingRequest: false };

export const timerReducer = createReducer(initialState, () => {});
